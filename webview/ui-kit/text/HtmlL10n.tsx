import { translate as translateText } from '@/core/l10n/translate';
import { SafeHtml, type SafeHtmlProps } from './SafeHtml';

interface HtmlL10nProps extends Omit<SafeHtmlProps, 'html' | 'translate'> {
  /** The markup, or with `translate` the key of it. */
  l10n: string;
  translate?: boolean;
}

export function HtmlL10n({ l10n, translate = false, ...props }: HtmlL10nProps) {
  return <SafeHtml {...props} html={translate ? translateText(l10n) : l10n} />;
}
