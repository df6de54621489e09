/*
 * Shows an endless progress ring made of two motions of 1.4 seconds each: the span turns evenly
 * while the stroke inside it grows and shrinks.
 */
import { translate } from '@/core/l10n/translate';
import { cx, keyframes, styleClass, useAppTheme } from '@/ui-kit/style';

export interface CircularProgressProps {
  className?: string;
  /** Pixels. */
  size?: number;
}

const turn = keyframes({ to: { transform: 'rotate(360deg)' } });
/**
 * The ring is about 127 units round (2π × 20.2). The dash grows from 1 to 100 units, then its
 * start moves on to 125, so only some 2 units remain in sight and the next round can begin with 1
 * almost unnoticed.
 */
const dash = keyframes({
  '0%': { strokeDasharray: '1px, 200px', strokeDashoffset: 0 },
  '50%': { strokeDasharray: '100px, 200px', strokeDashoffset: '-15px' },
  '100%': { strokeDasharray: '100px, 200px', strokeDashoffset: '-125px' },
});
const circle = styleClass({
  strokeDasharray: '80px, 200px',
  strokeDashoffset: 0,
  animation: `${dash} 1.4s ease-in-out infinite`,
});

export function CircularProgress({ className, size = 22 }: CircularProgressProps) {
  const { palette, pxToRem } = useAppTheme();
  const look = styleClass({
    display: 'inline-block',
    width: pxToRem(size),
    height: pxToRem(size),
    color: palette.callToAction.dark,
    lineHeight: 0,
    animation: `${turn} 1.4s linear infinite`,
  });
  // The view box reaches 22 units from its centre at 44, and radius 20.2 plus half the stroke,
  // 1.8, is just 22: the ring touches the edge uncut.
  return (
    <span
      // oxlint-disable-next-line jsx-a11y/prefer-tag-over-role -- a turning circle, which that element cannot be
      role="progressbar"
      aria-label={translate('common.content-loading', 'Content Loading...')}
      aria-valuemin={0}
      aria-valuemax={1}
      aria-live="assertive"
      className={cx('circular-progress', look, className)}
    >
      <svg className="progress-svg" viewBox="22 22 44 44" aria-hidden="true">
        <circle className={cx('progress-circle', circle)} cx="44" cy="44" r="20.2" fill="none" stroke="currentColor" strokeWidth="3.6" />
      </svg>
    </span>
  );
}
