/*
 * Renders an AsyncButton as underlinable text that sits in a sentence, passing everything but the
 * class name straight through to it.
 */
import type { ReactNode } from 'react';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { cx, styleClass } from '@/ui-kit/style';

interface LoginActionLinkProps {
  onClick(): unknown;
  disabled?: boolean;
  className?: string;
  children?: ReactNode;
}

/**
 * Shared by hover and press. The double selector underlines the button and its direct children,
 * since an underline on the button alone may not reach inner boxes.
 */
const plain = { 'background': 'transparent', '& > *, &': { textDecoration: 'underline' } };

/**
 * Hover styles apply only where the device can hover, so a tap on a touch screen leaves no
 * underline stuck behind.
 */
const linkClass = styleClass({
  'position': 'relative',
  'minHeight': 0,
  'padding': 0,
  'fontSize': 'inherit',
  'fontWeight': 'inherit',
  '@media (hover: hover)': { '&:not(:disabled):hover': plain },
  '&:not(:disabled):active': plain,
  // Room for a thumb around the words.
  '&::after': { content: '""', position: 'absolute', inset: '-12px -8px' },
});

/** A button that reads like a link within its sentence. */
export function LoginActionLink({ className, ...props }: LoginActionLinkProps) {
  return <AsyncButton text color="callToAction" {...props} className={cx(linkClass, className)} />;
}
