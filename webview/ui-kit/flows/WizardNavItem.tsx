/*
 * Draws one step of the list as a button with a round bubble and a title. It has no state: the
 * caller decides what is current, completed and disabled, and the first two become class names
 * that the styles of both button and bubble react to. Screen readers get only the hidden label,
 * since bubble and title are marked aria-hidden.
 */
import { Check } from 'lucide-react';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { cx, makeStyles } from '@/ui-kit/style';
import type { ComponentStyles } from '@/core/theme/types';

/**
 * The bubble takes its active colours from the classes on the button around it, so current and
 * completed must stay on that outer element. The minimum height of 44 makes the area to press
 * taller than the bubble of 32.
 */
const useStyles = makeStyles((theme, look: ComponentStyles) => ({
  item: {
    position: 'relative',
    display: 'inline-flex',
    alignItems: 'center',
    gap: theme.pxToRem(12),
    minHeight: theme.pxToRem(44),
    padding: 0,
    border: 0,
    background: 'transparent',
    color: look.inactiveTextColor,
    font: 'inherit',
    textAlign: 'left',
    cursor: 'pointer',
    '&.current': { color: look.activeTextColor, fontWeight: theme.typography.fontWeightBold },
    '&:disabled': { cursor: 'default' },
    '&:not(:disabled):hover .wizard-nav-title': { textDecoration: 'underline' },
  },
  bubble: {
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 0,
    width: theme.pxToRem(32),
    height: theme.pxToRem(32),
    borderRadius: '50%',
    backgroundColor: look.inactiveBubbleColor,
    color: look.inactiveBubbleTextColor,
    fontWeight: theme.typography.fontWeightBold,
    '.current &, .completed &': { backgroundColor: look.activeBubbleColor, color: look.activeBubbleTextColor },
  },
}));

interface WizardNavItemProps {
  /**
   * The button's only accessible name, so it has to contain the title as well as the position.
   */
  label: string;
  title: string;
  /**
   * Counts from 1; a completed step shows a check mark instead.
   */
  number: number;
  current: boolean;
  completed: boolean;
  disabled: boolean;
  look: ComponentStyles;
  onClick(): void;
}

/**
 * The explicit button type keeps a press from submitting a form around the wizard.
 */
export function WizardNavItem({
  label,
  title,
  number,
  current,
  completed,
  disabled,
  look,
  onClick,
}: WizardNavItemProps) {
  const classes = useStyles(look);
  return (
    <button
      type="button"
      className={cx('wizard-nav-item', current && 'current', completed && 'completed', classes.item)}
      aria-current={current ? 'step' : undefined}
      disabled={disabled}
      onClick={onClick}
    >
      <VisuallyHiddenText>{label}</VisuallyHiddenText>
      <span aria-hidden="true" className={cx('wizard-nav-bubble', classes.bubble)}>
        {completed ? <Check size="1.125rem" /> : number}
      </span>
      <span aria-hidden="true" className="wizard-nav-title d-none d-md-inline">
        {title}
      </span>
    </button>
  );
}
