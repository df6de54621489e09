import { translate } from '@/core/l10n';
import { getCompanyAttribute } from '@/core/settings';
import { compilePattern, matches } from './compilePattern';
import { securityAnswerDefaultPattern, usernameDefaultPattern } from './patterns';

export interface CredentialOptions {
  minLength?: number | null;
  maxLength?: number | null;
  pattern?: RegExp | string | null;
}

interface CredentialKind {
  settings: string;
  minLength: number;
  maxLength: number;
  /** The built-in pattern; a kind without one allows every character. */
  pattern?: RegExp;
  rangeText: string;
  patternText: string;
}

export const CREDENTIALS = {
  username: {
    settings: 'consumerAuthentication.change.username',
    minLength: 4,
    maxLength: 30,
    pattern: usernameDefaultPattern,
    rangeText: 'username.validate.range',
    patternText: 'pattern.user',
  },
  password: {
    settings: 'consumerAuthentication.password',
    minLength: 8,
    maxLength: 12,
    rangeText: 'password.validate.range',
    patternText: 'password.validate.pattern',
  },
  securityAnswer: {
    settings: 'consumerAuthentication.security.answer',
    minLength: 2,
    maxLength: 50,
    pattern: securityAnswerDefaultPattern,
    rangeText: 'pattern.security-question-answer.range',
    patternText: 'pattern.security-question-answer',
  },
} satisfies Record<string, CredentialKind>;

function lengthSetting(key: string, defaultValue: number): number {
  const value = getCompanyAttribute<unknown>(key, defaultValue);
  const length = value === '' || value === null ? NaN : Number(value);
  return Number.isNaN(length) ? defaultValue : length;
}

function patternOf(kind: CredentialKind, options: CredentialOptions): RegExp | undefined {
  const pattern =
    options.pattern === undefined
      ? getCompanyAttribute<unknown>(`${kind.settings}.pattern`, kind.pattern)
      : options.pattern;
  if (!pattern) return undefined;
  return compilePattern(pattern) ?? kind.pattern;
}

/** What is wrong with a user name, password or answer; nothing when it follows the bank's rules. */
export function checkCredential(
  kind: CredentialKind,
  value: string | null | undefined,
  options: CredentialOptions = {},
  message?: string,
): string | undefined {
  if (!value) return undefined;
  const { minLength = lengthSetting(`${kind.settings}.length.min`, kind.minLength) } = options;
  const { maxLength = lengthSetting(`${kind.settings}.length.max`, kind.maxLength) } = options;
  if (value.length < (minLength ?? 0) || value.length > (maxLength ?? Infinity)) {
    return translate(kind.rangeText, { minLength, maxLength });
  }
  const pattern = patternOf(kind, options);
  return !pattern || matches(value, pattern) ? undefined : message || translate(kind.patternText);
}
