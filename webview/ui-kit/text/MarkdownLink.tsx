import type { ReactNode } from 'react';
import { styled } from '@/ui-kit/style';

const Anchor = styled('a')(({ theme }) => ({
  '&, &:hover': { color: theme.palette.callToAction.main, textDecoration: 'underline' },
  '&:hover': { fontWeight: theme.typography.fontWeightBold },
}));

/** A link inside a Markdown text; web addresses open in a window of their own. */
export function MarkdownLink({ href, children }: { href?: string; children?: ReactNode }) {
  const isExternal = /^https?:/i.test(href ?? '');
  return (
    <Anchor className="l10n-link" href={href} {...(isExternal && { target: '_blank', rel: 'noopener noreferrer' })}>
      {children}
    </Anchor>
  );
}
