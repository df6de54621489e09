/*
 * Draws one dot, as plain decoration or as a button, depending on whether a handler is given.
 * `look` doubles as the class name that the styles select on, so its values and the selectors must
 * stay the same.
 */
import { Circle } from 'lucide-react';
import type { MouseEventHandler } from 'react';
import { translateWithDefault } from '@/core/l10n';
import { cx, makeStyles } from '@/ui-kit/style';

/**
 * With `content-box`, padding and border add to the size of the icon. The circle is filled with
 * the text colour, so a pending dot is white inside a grey border.
 */
const useStyles = makeStyles(({ palette, pxToRem }) => ({
  bubble: {
    position: 'relative',
    display: 'inline-flex',
    boxSizing: 'content-box',
    padding: 0,
    borderRadius: '50%',
    background: 'transparent',
    border: 0,
    color: palette.primary.main,
    '&.pending': { color: palette.common.white, border: `2px solid ${palette.grey.main}` },
    '&.active': { padding: pxToRem(3), border: `2px solid ${palette.primary.main}` },
  },
  button: {
    cursor: 'pointer',
    // The dot is small, the place for the thumb is not.
    '&::after': { content: '""', position: 'absolute', inset: pxToRem(-14) },
  },
}));

interface StepBubbleProps {
  look: 'pending' | 'active' | 'completed';
  /** From 1, for the name of the button. */
  number: number;
  className?: string;
  onClick?: MouseEventHandler;
}

/** One step of a `HorizontalStepper`; with `onClick` it is a button. */
export function StepBubble({ look, number, className, onClick }: StepBubbleProps) {
  const classes = useStyles();
  const icon = <Circle aria-hidden="true" size={look === 'active' ? '1.5rem' : '1rem'} fill="currentColor" />;
  // The icon is hidden from screen readers, so this form tells them nothing; the button gets its
  // name from `aria-label`.
  if (!onClick) return <span className={cx(className, look, classes.bubble)}>{icon}</span>;
  // A completed dot of 16px gains 14px on each side through `::after`, which makes about 44px to
  // press.
  return (
    <button
      type="button"
      className={cx(className, look, classes.bubble, classes.button)}
      aria-label={translateWithDefault('common.stepper.go-to-step', 'Back to step {{number}}', { number })}
      onClick={onClick}
    >
      {icon}
    </button>
  );
}
