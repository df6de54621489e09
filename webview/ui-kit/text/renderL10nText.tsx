/*
 * Turns a text definition into a node: a plain string, sanitised HTML or Markdown, by its content
 * type. While translation is switched off, the key comes back before any lookup.
 */
import type { ReactNode } from 'react';
import { L10nContentType, type L10nText } from '@/core/l10n/bundles';
import { htmlParameters } from '@/core/l10n/escape';
import { isTranslateEnabled, lookUp, type TextOptions } from '@/core/l10n/translator';
import { L10n } from './L10n';
import { SafeHtml } from './SafeHtml';

/** A definition's text, drawn the way it is written. */
export function renderL10nText({ name, value, bundle, contentType }: L10nText, options?: TextOptions): ReactNode {
  const key = bundle === 'ui' ? name : `${bundle}:${name}`;
  if (!isTranslateEnabled()) return key;
  // Options come last, so a `defaultValue` among them wins over the definition's.
  const withDefault = { defaultValue: value, ...options };
  if (contentType === L10nContentType.Html) return <SafeHtml html={lookUp(key, htmlParameters(withDefault))} />;
  if (contentType === L10nContentType.Markdown) {
    // `L10n` takes the default text as a prop of its own, so it is kept out of the parameters.
    const { defaultValue, ...params } = withDefault;
    return <L10n name={key} defaultValue={defaultValue} params={params} size="inherit" weight="inherit" color="inherit" />;
  }
  return lookUp(key, withDefault);
}
