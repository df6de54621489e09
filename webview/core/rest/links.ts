import type { AxiosRequestConfig } from 'axios';
import { requestForProfile } from './requestForProfile';

/** How the server offers the next request: each record carries its own. */
export interface LinkRecord {
  href: string;
  /** The method; GET when absent. */
  type?: string;
  rel?: string;
}

/** Sends the link's request and returns the answer's body. */
export async function followLink<Body = any>(
  { href, type = 'GET' }: LinkRecord,
  data?: unknown,
  options?: AxiosRequestConfig,
): Promise<Body> {
  const response = await requestForProfile<Body>({ ...options, method: type, url: href, data });
  return response.data;
}
