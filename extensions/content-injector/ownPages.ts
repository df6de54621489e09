import { getState } from '../host-contract';

/** A text without a page, or with one that can't be read, is for no page. */
function readPage(text: string): RegExp[] {
  try {
    return [new RegExp(JSON.parse(/"page"\s*:\s*("[^"]*")/.exec(text)![1]!) as string, 'i')];
  } catch {
    return [];
  }
}

/** The pages that the bank's own contents are for, read without all that the rules need besides. */
export function readOwnPages(): RegExp[] {
  const texts = (getState().l10n as Record<string, Record<string, string>> | undefined)?.ui ?? {};
  return Object.entries(texts).flatMap(([key, text]) => (key.startsWith('ext.content.') ? readPage(text) : []));
}
