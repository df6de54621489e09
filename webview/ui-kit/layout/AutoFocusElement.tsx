import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { cx, quietFocus } from '@/ui-kit/style';

export interface AutoFocusElementProps {
  className?: string;
  /** Also brings the block to the top of the window. */
  scrollTo?: boolean;
  children?: ReactNode;
}

/** Moves the focus to the start of a new step or result when that is first shown. */
export function AutoFocusElement({ className, scrollTo = false, children }: AutoFocusElementProps) {
  const element = useRef<HTMLDivElement>(null);

  const scroll = useEffectEvent(() => {
    if (scrollTo) window.scrollTo({ top: element.current?.offsetTop ?? 0, behavior: 'smooth' });
  });
  useEffect(() => {
    const top = element.current?.getBoundingClientRect().top ?? 0;
    // Where its beginning is in view, the title above it stays there as well.
    element.current?.focus({ preventScroll: top >= 0 && top < window.innerHeight / 2 });
    const timer = setTimeout(() => scroll());
    return () => clearTimeout(timer);
  }, []);

  return (
    <div ref={element} tabIndex={-1} className={cx('auto-focus-element', quietFocus, className)}>
      {children}
    </div>
  );
}
