import { useEffect, useRef, useState, type ComponentPropsWithRef } from 'react';
import { cx, styleClass, useComponentTheme } from '@/ui-kit/style';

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

/** Whether the keyboard is inside the frame, which no focus event and no selector tells: the window has lost it to the frame. */
function useFocusInside() {
  const container = useRef<HTMLDivElement>(null);
  const [isInside, setInside] = useState(false);
  useEffect(() => {
    const onBlur = () => setInside(document.activeElement?.parentElement === container.current);
    const onFocus = () => setInside(false);
    window.addEventListener('blur', onBlur);
    window.addEventListener('focus', onFocus);
    return () => {
      window.removeEventListener('blur', onBlur);
      window.removeEventListener('focus', onFocus);
    };
  }, []);
  return [container, isInside] as const;
}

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
  const [container, isFocusInside] = useFocusInside();
  const { focusOutlineColor } = useComponentTheme('body');
  const look = styleClass({
    height,
    width,
    overflow: scrolls ? 'auto' : 'hidden',
    WebkitOverflowScrolling: 'touch',
    ...(isFocusInside && { 'outline': `${focusOutlineColor} auto 3px`, '.click-focus &': { outline: 'none' } }),
  });
  return (
    <div ref={container} id={id} className={cx('velto-iframe-container', look)}>
      <iframe
        {...frame}
        title={title}
        scrolling={scrolling ? 'yes' : 'no'}
        className={cx('velto-iframe', frameLook)}
      />
    </div>
  );
}
