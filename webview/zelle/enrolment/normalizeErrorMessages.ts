/**
 * Turns a failure of unknown shape into a list of messages. A missing error gives way to the
 * default text, a record is searched for its content, and entries that carry a `message` are
 * reduced to it: `['a', { message: 'b' }]` becomes `['a', 'b']`.
 */
const messageOf = (value: unknown, fallback: unknown): unknown => (Object(value) as { message?: unknown }).message ?? fallback;

const isRecord = (value: unknown): value is Record<string, any> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function findContent(error: Record<string, any>, defaultText: string): unknown {
  try {
    // Where there is a response, the message of the error around it is not looked at.
    const answer = error.response ?? error;
    return (
      answer.responseJSON ??
      (answer.responseText ? JSON.parse(answer.responseText) : undefined) ??
      answer.data?.message ??
      answer.message ??
      defaultText
    );
  } catch {
    // Reached when `responseText` isn't JSON, such as an HTML page.
    return defaultText;
  }
}

/** The messages in whatever form a failure brings them; what is empty comes back as it is. */
export function normalizeErrorMessages(error: unknown, defaultText = ''): unknown {
  const given = error || defaultText;
  const content = isRecord(given) ? findContent(given, defaultText) : given;
  if (!content || (Array.isArray(content) && !content.length)) return content;
  if (Array.isArray(content)) return content.map((one) => messageOf(one, one));
  return [isRecord(content) ? messageOf(content, defaultText) : content];
}
