/*
 * Draws the line as two halves that are coloured separately, or as a single line when no progress
 * is given. The line itself is a border on an otherwise empty block, on top when horizontal and on
 * the left when vertical.
 */
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';

interface StepConnectorProps {
  isActive?: boolean;
  isCompleted?: boolean;
  firstColor?: string;
  lastColor?: string;
  orientation?: 'horizontal' | 'vertical';
  /** Width of the line in pixels. */
  size?: number;
  marginTop?: number | string;
  marginLeft?: number | string;
  className?: string;
}

/** The line between two steps; its halves take colour as the step before it goes on. */
export function StepConnector(props: StepConnectorProps) {
  const { palette } = useAppTheme();
  const { isActive, isCompleted, orientation = 'horizontal', size = 1, marginTop, marginLeft, className } = props;
  const { firstColor = palette.primary.main, lastColor = palette.grey.main } = props;
  const line = (color?: string) =>
    styleClass({
      display: 'block',
      marginTop,
      marginLeft,
      ...(orientation === 'horizontal'
        ? { width: '100%', borderTop: `${size}px solid ${color ?? 'currentColor'}` }
        : { height: '100%', borderLeft: `${size}px solid ${color ?? 'currentColor'}` }),
    });

  // `false` counts as given: only when both are left out does the line take the colour of the
  // surrounding text.
  if (isActive === undefined && isCompleted === undefined) return <span className={cx('step-connector', line())} />;
  // After an active step the first half has `firstColor` and the second `lastColor`; after a
  // completed one both have `firstColor`.
  return (
    <>
      <span className={cx('step-connector', className, line(isActive || isCompleted ? firstColor : lastColor))} />
      <span className={cx('step-connector', className, line(isCompleted ? firstColor : lastColor))} />
    </>
  );
}
