import { translate } from '@/core/l10n/translate';

const isObject = (value: unknown): value is Record<string, any> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What the failed request says, wherever it says it. */
function findMessage(failure: Record<string, any>): unknown {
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
