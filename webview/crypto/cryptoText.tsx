import { translate } from '@/core/l10n';
import { htmlParameters } from '@/core/l10n/escape';
import { SafeHtml, type SafeHtmlProps } from '@/ui-kit/text/SafeHtml';
import { cryptoInvestingL10n, type CryptoTextName } from './cryptoInvestingL10n';

type Parameters = Record<string, unknown>;

/** A text of the area as it reads now; where it holds markup, with its parameters made harmless. */
export function cryptoText(name: CryptoTextName, parameters?: Parameters): string {
  const text = cryptoInvestingL10n[name];
  return translate(text, text.value, text.contentType === 'html' ? htmlParameters(parameters) : parameters);
}

/** A link that the bank hasn't named would lead to the very page it stands on. */
const withoutDeadLinks = (html: string) => html.replace(/<a href=""[^>]*>(.*?)<\/a>/g, '$1');

interface CryptoHtmlProps extends Omit<SafeHtmlProps, 'html'> {
  html: string;
}

/** Draws a text that holds links or lists. */
export const CryptoHtml = ({ html, ...props }: CryptoHtmlProps) => <SafeHtml {...props} html={withoutDeadLinks(html)} />;
