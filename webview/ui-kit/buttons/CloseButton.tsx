/*
 * Draws a round button with an X, named by the caller's `aria-label` or else by the translated
 * word for closing.
 */
import { X } from 'lucide-react';
import type { ComponentPropsWithRef } from 'react';
import { translate } from '@/core/l10n';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';

export function CloseButton({ className, 'aria-label': ariaLabel, ...props }: ComponentPropsWithRef<'button'>) {
  const { palette, pxToRem } = useAppTheme();
  // `position: relative` makes the circle the box that `::after` is measured from: 32 plus 6 on
  // either side gives a press area of 44.
  const round = styleClass({
    position: 'relative',
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 0,
    width: pxToRem(32),
    height: pxToRem(32),
    padding: 0,
    border: 0,
    borderRadius: '50%',
    background: 'transparent',
    color: palette.grey.dark,
    cursor: 'pointer',
    // The circle is small, the place for the thumb is not.
    '&::after': { content: '""', position: 'absolute', inset: pxToRem(-6) },
    '&:hover': { background: palette.grey.light },
  });
  // A caller may override `type`, which stands before the spread; the label and classes come after
  // it, so the fallback name and the round look stay.
  return (
    <button
      type="button"
      {...props}
      aria-label={ariaLabel ?? translate('common.close', 'Close')}
      className={cx('close-btn', round, className)}
    >
      <X size="1.5rem" aria-hidden />
    </button>
  );
}
