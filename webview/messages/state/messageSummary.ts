const DEFAULT_LIMIT = 50;

/** Where a reader sees a new line, the words before and after it must not grow together. */
const lineEnds = /<br\b[^>]*>|<\/(?:p|div|li|ul|ol|tr|h\d)>/gi;

/** The beginning of a marked-up text as plain text. */
export function messageSummary(html: string, limit = DEFAULT_LIMIT): string {
  const parsed = new DOMParser().parseFromString(html.replace(lineEnds, '$& '), 'text/html');
  const text = parsed.documentElement.textContent;
  return text.length > limit ? `${text.slice(0, limit).trim()}...` : text;
}
