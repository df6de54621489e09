import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { cx, styleClass } from '@/ui-kit/style';

export interface EllipsisTextProps {
  children: string;
  className?: string;
}

const RESIZE_PAUSE = 250;

const measureClass = styleClass({ height: 0, opacity: 0, overflow: 'hidden', whiteSpace: 'nowrap' });

/** Takes as much out of the middle as does not fit, so that both ends stay readable. */
export function shorten(text: string, visibleWidth: number, fullWidth: number): string {
  if (fullWidth <= visibleWidth) return text;
  const length = text.length;
  const half = (length - visibleWidth / (fullWidth / length) + 5) / 2;
  const start = text.slice(0, Math.max(Math.floor(length / 2 - half), 0)).trimEnd();
  return `${start}...${text.slice(Math.ceil(length / 2 + half)).trimStart()}`;
}

/** One line of text, shortened in the middle. */
export function EllipsisText({ children: text, className }: EllipsisTextProps) {
  const copy = useRef<HTMLDivElement>(null);
  const [shown, setShown] = useState(text);
  const [isMeasuring, setMeasuring] = useState(true);
  const [seenText, setSeenText] = useState(text);
  if (seenText !== text) {
    setSeenText(text);
    setMeasuring(true);
  }

  useLayoutEffect(() => {
    if (!isMeasuring || !copy.current) return;
    const { width } = copy.current.getBoundingClientRect();
    setShown(shorten(text, Math.ceil(width), copy.current.scrollWidth));
    setMeasuring(false);
  }, [isMeasuring, text]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const onResize = () => {
      if (timer) return;
      setMeasuring(true);
      timer = setTimeout(() => {
        timer = undefined;
        // The last size of a burst counts.
        setMeasuring(true);
      }, RESIZE_PAUSE);
    };
    window.addEventListener('resize', onResize);
    return () => {
      clearTimeout(timer);
      window.removeEventListener('resize', onResize);
    };
  }, []);

  return (
    <div className="ellipsis-text-container">
      {/* Only an element with a role may have a name of its own, and no picture file stands behind this one. */}
      {/* oxlint-disable-next-line jsx-a11y/prefer-tag-over-role */}
      <div className={cx('ellipsis-text overflow-hidden text-nowrap', className)} role="img" aria-label={text}>
        {shown}
      </div>
      {isMeasuring && (
        <div ref={copy} className={cx('original-text', measureClass)} aria-hidden>
          {text}
        </div>
      )}
    </div>
  );
}
