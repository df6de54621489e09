import { lazy, Suspense, type ComponentType } from 'react';
import { escapeMarkdown, markdownParameters, unescapeCode } from '@/core/l10n/escape';
import { l10nKeyExists, translateWithDefault } from '@/core/l10n/translate';
import { styleClass } from '@/ui-kit/style';
import { Text, type TextProps } from './Text';

type Renderer = ComponentType<{ markdown: string; plain: string }>;

/** Without the renderer, which a lost connection may keep away, the text is still there to read. */
const withoutRenderer: { default: Renderer } = { default: ({ plain }) => plain };

const Markdown = lazy<Renderer>(() => import('./Markdown').catch(() => withoutRenderer));

const unseen = styleClass({ visibility: 'hidden' });

interface L10nProps extends Omit<TextProps, 'children'> {
  /** A text key, with its bundle before a colon where it has one, or a finished text. */
  name: string;
  defaultValue?: string;
  params?: Record<string, unknown>;
}

/** Signs that only Markdown gives a meaning; most texts have none and need no renderer. */
const markdownSigns =
  /\*\S|\b_\S|`|\]\(|\\[!-/:-@[-`{-~]|<(?:https?|mailto):|&(?!#000)#?\w+;|^ {0,3}(?:#{1,6}|>|[-+*]|\d+[.)]) |\n\s*\n| {2}\n/m;

/** "*1234" is a masked account number, not the beginning of an emphasis. */
const escapeMasks = (text: string) => text.replace(/(?:^|[^\w*])\*+(?=\d{3,}(?![\d*]))/g, escapeMarkdown);

/** A text by its key, drawn as Markdown. A finished text may hold a customer's words and is shown character by character. */
export function L10n({ name, defaultValue, params, ...props }: L10nProps) {
  const plain = translateWithDefault(name, defaultValue, params);
  if (defaultValue === undefined && !l10nKeyExists(name)) return <Text {...props}>{plain}</Text>;
  const markdown = unescapeCode(escapeMasks(translateWithDefault(name, defaultValue, markdownParameters(params))));
  return (
    <Text {...props}>
      {markdownSigns.test(markdown) ? (
        <Suspense fallback={<span className={unseen}>{plain}</span>}>
          <Markdown markdown={markdown} plain={plain} />
        </Suspense>
      ) : (
        plain
      )}
    </Text>
  );
}
