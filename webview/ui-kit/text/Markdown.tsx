// oxlint-disable jsx-a11y/prefer-tag-over-role -- a text may stand in a paragraph or a heading, which hold no blocks
import type { ReactNode } from 'react';
import ReactMarkdown, { type Components } from 'react-markdown';
import { isSafeAddress } from '@/core/l10n/sanitize';
import { makeStyles } from '@/ui-kit/style';
import { MarkdownLink } from './MarkdownLink';

/**
 * The elements below are spans, so these rules give them the layout of blocks. A paragraph that is
 * the only child stays inline and flows with the text around it, and one inside a list item stays
 * beside its marker.
 */
const useStyles = makeStyles((theme) => ({
  root: {
    '.l10n-paragraph:not(:only-child), .l10n-heading': { display: 'block' },
    '.l10n-list': { display: 'block', paddingLeft: theme.pxToRem(20) },
    '.l10n-list-item': { display: 'list-item' },
    '.l10n-list-item > .l10n-paragraph': { display: 'inline' },
    '.l10n-bulleted > .l10n-list-item': { listStyleType: 'disc' },
    '.l10n-numbered > .l10n-list-item': { listStyleType: 'decimal' },
    '.l10n-heading': { fontWeight: theme.typography.fontWeightBold },
    '& > * + .l10n-paragraph, & > * + .l10n-list, & > * + .l10n-heading': { marginTop: theme.spacing(2) },
  },
}));

type Props = { children?: ReactNode };

/**
 * Called once per level when the module loads, so each heading component keeps its identity
 * between renders and React doesn't remount it. The role and level tell screen readers what the
 * span can't.
 */
const heading = (level: number) =>
  function MarkdownHeading({ children }: Props) {
    return (
      <span className="l10n-heading" role="heading" aria-level={level}>
        {children}
      </span>
    );
  };

/**
 * `kind` is the class by which the styles above choose discs or numbers for the items.
 */
const list = (kind: string) =>
  function MarkdownList({ children }: Props) {
    return (
      <span className={`l10n-list ${kind}`} role="list">
        {children}
      </span>
    );
  };

const components: Components = {
  // The address has already been through `urlTransform` below when it arrives here.
  a: ({ href, children }) => <MarkdownLink href={href}>{children}</MarkdownLink>,
  p: ({ children }) => <span className="l10n-paragraph">{children}</span>,
  ul: list('l10n-bulleted'),
  ol: list('l10n-numbered'),
  li: ({ children }) => (
    <span className="l10n-list-item" role="listitem">
      {children}
    </span>
  ),
  h1: heading(1),
  h2: heading(2),
  h3: heading(3),
  h4: heading(4),
  h5: heading(5),
  h6: heading(6),
  blockquote: ({ children }) => <span className="l10n-quote">{children}</span>,
  // Only the outer block is replaced; the `code` element inside has no entry here and is drawn as
  // usual.
  pre: ({ children }) => <span className="l10n-quote">{children}</span>,
  hr: () => <br />,
};

/** The Markdown renderer, which is large and loaded by the first text that needs it. */
export default function Markdown({ markdown }: { markdown: string; plain: string }) {
  // These styles take no props, so all texts under the same theme share one cached set of classes.
  const classes = useStyles();
  return (
    <span className={classes.root}>
      <ReactMarkdown components={components} urlTransform={(address) => (isSafeAddress(address) ? address : '')}>
        {markdown}
      </ReactMarkdown>
    </span>
  );
}
