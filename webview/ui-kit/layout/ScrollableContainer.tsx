import { useEffect, useRef, type ReactNode } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { cx, makeStyles } from '@/ui-kit/style';

export interface ScrollableContainerProps {
  /** The area's height on phones; elsewhere it fills its surroundings. */
  height?: number | string;
  /** Here nothing scrolls by itself: the content takes its place in the page. */
  inPage?: boolean;
  className?: string;
  children?: ReactNode;
}

/** How far from an end, in pixels, the area counts as scrolled. */
const EDGE = 15;

const useStyles = makeStyles({
  root: { position: 'relative', height: '100%' },
  shadow: {
    position: 'absolute',
    zIndex: 1,
    inset: 0,
    pointerEvents: 'none',
    '--above': 'inset 0 0 0 transparent',
    '--below': 'inset 0 0 0 transparent',
    boxShadow: 'var(--above), var(--below)',
    '&.top': { '--above': 'inset 0 10px 8px -8px rgba(0, 0, 0, 0.2)' },
    '&.bottom': { '--below': 'inset 0 -10px 8px -8px rgba(0, 0, 0, 0.2)' },
  },
  content: { overflowY: 'auto', WebkitOverflowScrolling: 'touch' },
});

/** A scrolling area with a shadow at each end beyond which there is more. */
export function ScrollableContainer({ height, inPage = false, className, children }: ScrollableContainerProps) {
  const styles = useStyles();
  const isMobile = useIsMobile();
  const content = useRef<HTMLDivElement>(null);
  const shadow = useRef<HTMLDivElement>(null);

  const updateShadow = () => {
    if (!content.current || !shadow.current) return;
    const { scrollTop, scrollHeight, clientHeight } = content.current;
    const { classList } = shadow.current;
    if (scrollTop !== EDGE) classList.toggle('top', scrollTop > EDGE);
    classList.toggle('bottom', scrollTop < scrollHeight - clientHeight - EDGE);
  };
  useEffect(() => {
    const timer = setTimeout(updateShadow);
    return () => clearTimeout(timer);
  }, [children]);

  if (inPage) {
    // The same elements, so that what was typed in them outlasts the change.
    return (
      <div>
        <div />
        <div>{children}</div>
      </div>
    );
  }
  return (
    <div className={cx('scrollable-container', styles.root)} style={isMobile ? undefined : { minHeight: height }}>
      <div ref={shadow} className={cx('scroll-shadow', styles.shadow)} />
      <div
        ref={content}
        // Without it the keyboard cannot scroll what holds no button or link.
        // oxlint-disable-next-line jsx-a11y/no-noninteractive-tabindex
        tabIndex={0}
        onScroll={updateShadow}
        className={cx('scrollable-content', styles.content, className)}
        style={isMobile ? { height, maxHeight: height } : { position: 'absolute', inset: '0 0 auto', maxHeight: '100%' }}
      >
        {children}
      </div>
    </div>
  );
}
