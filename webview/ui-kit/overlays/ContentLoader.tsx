import { translate } from '@/core/l10n/translate';
import { fadeColor } from '@/core/theme/colors';
import { cx, keyframes, styleClass, useAppTheme } from '@/ui-kit/style';

export interface ContentLoaderProps {
  /** Pixels. */
  height?: number;
  /** A number is pixels. */
  width?: number | string;
  /** A circle with the diameter `width` in place of a line. */
  circle?: boolean;
  margin?: number | string;
  title?: string;
  align?: 'left' | 'center' | 'right';
  className?: string;
}

const places = { left: 'flex-start', center: 'center', right: 'flex-end' };

/** The first shape of a place says that it loads; nobody wants to hear it from each of them. */
function hideFurther(image: SVGSVGElement | null): void {
  const place = image?.closest('[aria-busy], [role="dialog"], main');
  if (place && place.querySelector('.content-loader > svg') !== image) image?.setAttribute('aria-hidden', 'true');
}

/** A grey shape where a text, a line or a picture will appear. */
export function ContentLoader({
  height = 16,
  width = '100%',
  circle = false,
  margin,
  title,
  align = 'left',
  className,
}: ContentLoaderProps) {
  const { palette, pxToRem } = useAppTheme();
  if (circle && typeof width !== 'number') {
    throw new Error('The "circle" prop cannot be used without a numeric width defined');
  }
  const size = circle ? Number(width) : height;
  const shimmer = keyframes({ '50%': { fill: fadeColor(palette.grey.main, 0.35) } });
  const container = styleClass({
    display: 'flex',
    alignItems: 'flex-start',
    justifyContent: places[align],
    height: pxToRem(size),
    margin: margin ?? pxToRem(4),
  });
  const shape = styleClass({ fill: palette.grey.light, animation: `${shimmer} 2s ease-in-out infinite` });
  return (
    <span className={cx('content-loader', container, align in places && `${align}-align`, className)}>
      <svg
        ref={hideFurther}
        role="img"
        aria-label={title ?? translate('common.content-loading', 'Content Loading...')}
        width={width}
        height={size}
      >
        {circle ? (
          <circle className={shape} cx={size / 2} cy={size / 2} r={size / 2} />
        ) : (
          <rect className={shape} width="100%" height="100%" rx="4" />
        )}
      </svg>
    </span>
  );
}
