import { translate } from '@/core/l10n/translate';

const isObject = (value: unknown): value is Record<string, any> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Faults of the program itself, whose words are for its makers. Errors made to be read are plain ones. */
const faults = [TypeError, ReferenceError, RangeError, SyntaxError, URIError];

/** What the failed request says, wherever it says it. */
function findMessage(failure: Record<string, any>): unknown {
  if (faults.some((kind) => failure instanceof kind)) return undefined;
  // Only the request library's own words are left then, in its own language.
  if (failure.isAxiosError && !failure.response) return translate('common.no-connection.text');
  const source = failure.response ?? failure;
  if (source.responseJSON) return source.responseJSON;
  if (source.responseText && typeof source.responseText === 'string') {
    try {
      return JSON.parse(source.responseText);
    } catch {
      return undefined;
    }
  }
  const { data } = source;
  return (Array.isArray(data) && data.length > 0 ? data : data?.message) || source.message;
}

/**
 * The messages of a failed request, an answer or a plain message, for a toast or
 * a dialog. The list is empty when there is nothing to say.
 */
export function getErrorMessages(failure: unknown, defaultText = ''): string[] {
  const found = isObject(failure) ? findMessage(failure) : failure;
  const messages = [found].flat().map((entry) => (isObject(entry) ? entry.message : entry));
  const texts = messages.filter((message) => typeof message === 'string' && message !== '');
  return texts.length > 0 || !defaultText ? texts : [defaultText];
}
