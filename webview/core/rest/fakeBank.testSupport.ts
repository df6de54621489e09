import { AxiosError } from 'axios';
import { httpClient } from './httpClient';

/** Answers by "GET /path"; a function is called with the request's body, an `Error` or a `Refusal` refuses. */
export type Answers = Record<string, unknown>;

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code = '',
  ) {
    super(code || String(status));
  }
}

export interface SentRequest {
  request: string;
  params?: Record<string, unknown>;
  body?: any;
}

/** Stands in for the server, and returns the list of what it was asked. */
export function fakeBank(answers: Answers): SentRequest[] {
  const sent: SentRequest[] = [];
  httpClient.defaults.adapter = async (config) => {
    const request = `${config.method?.toUpperCase()} ${config.url}`;
    const body = typeof config.data === 'string' ? JSON.parse(config.data) : config.data;
    sent.push({ request, params: config.params, body });
    const answer = answers[request];
    const data = await (typeof answer === 'function' ? answer(body) : answer);
    if (data instanceof Error || !(request in answers)) {
      const message = data instanceof Error ? data.message : `No answer to ${request}`;
      const reason = { message, ...(data instanceof Refusal && { code: data.code }) };
      throw new AxiosError(message, 'ERR_BAD_RESPONSE', config, undefined, {
        status: data instanceof Refusal ? data.status : 500,
        data: config.responseType === 'blob' ? new Blob([JSON.stringify(reason)]) : reason,
        statusText: '',
        headers: {},
        config,
      });
    }
    return { data, status: 200, statusText: 'OK', headers: {}, config };
  };
  return sent;
}
