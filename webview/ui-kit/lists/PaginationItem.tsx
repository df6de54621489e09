/*
 * Draws one entry of the pagination, a list item around a native button. What is seen and what is
 * read aloud are kept apart: the number or icon is hidden from screen readers, and the label is
 * hidden from view. The parent decides the state and passes the colours in, from which the styles
 * are made.
 */
import type { ReactNode } from 'react';
import type { ComponentStyles } from '@/core/theme/types';
import { cx, makeStyles } from '@/ui-kit/style';

interface PaginationItemProps {
  /** Read aloud in place of the number or icon. */
  label: string;
  colors: ComponentStyles;
  /**
   * Marks the button but leaves it enabled, so it can still be focused and pressed; the parent has
   * to ignore that press.
   */
  active?: boolean;
  /**
   * Set on the native button, so the browser neither focuses it nor sends clicks.
   */
  disabled?: boolean;
  onSelect: () => void;
  children: ReactNode;
}

const useStyles = makeStyles((theme, colors: ComponentStyles) => ({
  // Narrower than a thumb only on the smallest phones.
  item: { flex: '1 1 1.9em', maxWidth: theme.pxToRem(44) },
  glyph: { display: 'inline-flex' },
  button: {
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    minHeight: theme.pxToRem(44),
    padding: 0,
    border: `1px solid ${colors.borderColor}`,
    borderRadius: theme.typography.input.borderRadius,
    backgroundColor: colors.backgroundColor,
    color: colors.textColor,
    fontVariantNumeric: 'tabular-nums',
    '&:hover': { backgroundColor: colors.hover?.backgroundColor },
    '&.active, &.active:hover': {
      borderColor: colors.active?.backgroundColor,
      backgroundColor: colors.active?.backgroundColor,
      color: colors.active?.textColor,
    },
    '&:disabled, &:disabled:hover': { backgroundColor: 'transparent', color: colors.disabled?.textColor, opacity: 0.6 },
  },
}));

export function PaginationItem({ label, colors, active, disabled, onSelect, children }: PaginationItemProps) {
  const classes = useStyles(colors);
  return (
    <li className={cx('pagination-item', classes.item, active && 'active', disabled && 'disabled')}>
      <button
        type="button"
        className={cx(classes.button, active && 'active')}
        aria-current={active ? 'page' : undefined}
        disabled={disabled}
        onClick={onSelect}
      >
        <span className={classes.glyph} aria-hidden="true">{children}</span>
        <span className="sr-only">{label}</span>
      </button>
    </li>
  );
}
