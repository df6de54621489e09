import { useEffect, useRef, useState, type ReactNode } from 'react';
import { quietFocus } from '@/ui-kit/style';

/** Whoever goes back to look at the choice made before this step finds its form as it was left. */
export function KeptStep({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const [isBegun, setBegun] = useState(isShown);
  if (isShown && !isBegun) setBegun(true);
  const frame = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (isShown && !frame.current?.contains(document.activeElement)) frame.current?.focus();
  }, [isShown]);
  return (
    isBegun && (
      <div ref={frame} tabIndex={-1} hidden={!isShown} className={quietFocus}>
        {children}
      </div>
    )
  );
}
