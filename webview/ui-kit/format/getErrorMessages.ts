const isObject = (value: unknown): value is Record<string, any> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What the failed request says, wherever it says it. */
function findMessage(failure: Record<string, any>, defaultText: string): unknown {
  const source = failure.response ?? failure;
  if (source.responseJSON) return source.responseJSON;
  if (source.responseText && typeof source.responseText === 'string') {
    try {
      return JSON.parse(source.responseText);
    } catch {
      return defaultText;
    }
  }
  return source.data?.message ?? source.message ?? defaultText;
}

/**
 * The messages of a failed request, an answer or a plain message, for a toast or
 * a dialog. The list is empty when there is nothing to say.
 */
export function getErrorMessages(failure: unknown, defaultText = ''): string[] {
  const subject = failure || defaultText;
  const found = isObject(subject) ? findMessage(subject, defaultText) : subject;
  if (Array.isArray(found)) return found.map((entry) => entry?.message ?? entry);
  if (isObject(found)) return [found.message ?? defaultText];
  return typeof found === 'string' && found ? [found] : [];
}
