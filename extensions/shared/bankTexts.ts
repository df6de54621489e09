import { loadTexts, translate } from '../host-contract';

/** The bank's own texts and settings: "ui-quorvan:ext.add-an-account.button". */
export const BANK_TEXTS = 'ui-quorvan';

export const ensureBankL10nBundle = (): Promise<void> => loadTexts(BANK_TEXTS);

const isJson = (text: string) => /^\s*[{[]/.test(text);

/** A text that has come through another reference has its quotation marks escaped already. */
const forJson = (text: string) => (isJson(text) ? text : text.replace(/\\?"/g, '\\"'));

/** The text of a key, with the texts of other keys in place of each "[[key]]". */
export function resolveL10nValue(key: string, defaultText = '', open: readonly string[] = []): string {
  const text = translate(key);
  // A missing text is its own key, told without the name of its bundle.
  if (text === key || key.endsWith(`:${text}`)) {
    console.warn(`Extensions: Could not find the L10N key: ${key}.  Returning "${defaultText}" instead.`);
    return defaultText;
  }
  const path = [...open, key];
  return text.replace(/\[\[([\w.:-]+)\]\]/g, (_, inner: string) =>
    // Texts that lead back to each other would never end.
    path.includes(inner) ? '' : forJson(resolveL10nValue(inner, '', path)),
  );
}

/** The settings that a text holds as JSON; nothing when there are none or they can't be read. */
export function parseL10nSettings<Settings>(key: string): Settings | undefined {
  const text = resolveL10nValue(key).replace(/\s*\n\s*/g, ' ');
  if (!text) return undefined;
  try {
    return JSON.parse(text) as Settings;
  } catch (error) {
    if (/\.(settings|filter)$/.test(key)) {
      console.warn(`Settings failed to load.  Check l10n settings for '${key}'.`, (error as Error).message, text);
    }
    return undefined;
  }
}
