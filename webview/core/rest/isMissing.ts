/** The bank knows no such thing: asking again is of no use. */
export const isMissing = (error: unknown): boolean =>
  (error as { response?: { status?: number } } | undefined)?.response?.status === 404;
