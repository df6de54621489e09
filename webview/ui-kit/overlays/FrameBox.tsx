import type { ComponentPropsWithRef } from 'react';
import { cx, styleClass } from '@/ui-kit/style';

export interface FrameBoxProps extends Omit<ComponentPropsWithRef<'iframe'>, 'scrolling'> {
  /** Id of the container. */
  id?: string;
  height?: number | string;
  width?: number | string;
  scrolling?: boolean;
  /** Keeps the container from scrolling even when the frame scrolls. */
  disableContainerScroll?: boolean;
}

const frameLook = styleClass({ display: 'block', width: '100%', height: '100%', border: 0, background: 'white' });

/** A frame in a container that gives it its size. */
export function FrameBox({
  id,
  title,
  height = '500px',
  width = '100%',
  scrolling = false,
  disableContainerScroll = false,
  ...frame
}: FrameBoxProps) {
  const scrolls = scrolling && !disableContainerScroll;
  const container = styleClass({ height, width, overflow: scrolls ? 'auto' : 'hidden', WebkitOverflowScrolling: 'touch' });
  return (
    <div id={id} className={cx('velto-iframe-container', container)}>
      <iframe
        {...frame}
        title={title}
        scrolling={scrolling ? 'yes' : 'no'}
        className={cx('velto-iframe', frameLook)}
      />
    </div>
  );
}
