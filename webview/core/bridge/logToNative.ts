import { requestNative } from './requestNative';

/** An error as window events and screen boundaries report it. */
export interface ErrorReport {
  message?: string;
  filename?: string;
  lineno?: number;
  colno?: number;
  error?: unknown;
  type?: string;
}

export function logToNative({ message, filename, lineno, colno, error, type }: ErrorReport): void {
  // An error object has no members of its own to write.
  const cause = error instanceof Error ? (error.stack ?? error.message) : error;
  const report = JSON.stringify({ message, filename, lineno, colno, error: cause, type });
  void requestNative('log', { message: report });
}
