/*
 * Draws the placeholder for a text that is still loading: one taller bar, then a thin bar for each
 * entry of a fixed list of widths, whose index can therefore serve as key.
 */
import { belowUnknown } from '@/ui-kit/layout/unsettled';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { cx, styleClass } from '@/ui-kit/style';

const lineWidths = [300, 275, 300, 300, 275, 275, 300, 300];

// Nobody knows how long the text will be.
const look = styleClass(belowUnknown('*'));

export function DisclosureLoader() {
  return (
    <div className={cx('disclosure-loader', look)}>
      <ContentLoader height={25} width={250} className="mb-3" />
      {lineWidths.map((width, line) => (
        <ContentLoader key={line} height={12} width={width} />
      ))}
    </div>
  );
}
