import { getCompanyAttribute } from '@/core/settings';
import { compilePattern } from './compilePattern';
import { textFieldDefaultPattern, textFieldSlashPattern } from './patterns';

/** Takes the first slash out of a pattern's source, with the backslash that escapes it. */
function allowSlashIn(source: string): string {
  return source.replace(/((?:^|[^\\])(?:\\\\)*)\\?\//, '$1');
}

/** The bank's own pattern for free texts, or the built-in one when there is none that works. */
export function getTextFieldPattern(allowSlash: boolean): RegExp {
  const source = getCompanyAttribute<unknown>('system.regular.expression.text.field', '');
  const text = typeof source === 'string' && allowSlash ? allowSlashIn(source) : source;
  return compilePattern(text) ?? (allowSlash ? textFieldSlashPattern : textFieldDefaultPattern);
}
