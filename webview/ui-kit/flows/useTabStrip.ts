import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { sameProps } from '@/ui-kit/forms/sameProps';
import { frameThrottle } from './frameThrottle';
import { scrollSideways } from './scrollSideways';

const notScrolled = { start: false, end: false, overflows: false };

/** Measures the strip: where the line under the selected tab stands, and whether there is more at either end. */
export function useTabStrip(selected: unknown) {
  const scrollerRef = useRef<HTMLDivElement>(null);
  const [indicator, setIndicator] = useState({ left: 0, width: 0 });
  const [scroll, setScroll] = useState(notScrolled);

  const getSelectedTab = () => scrollerRef.current?.querySelector<HTMLElement>('[role="tab"][aria-selected="true"]');

  const updateIndicator = () => {
    const scroller = scrollerRef.current;
    if (!scroller) return;
    const tab = getSelectedTab()?.getBoundingClientRect();
    const left = Math.round((tab?.left ?? 0) - scroller.getBoundingClientRect().left + scroller.scrollLeft);
    const width = Math.round(tab?.width ?? 0);
    setIndicator((last) => (last.left === left && last.width === width ? last : { left, width }));
  };

  const updateScroll = useEffectEvent(() => {
    const scroller = scrollerRef.current;
    if (!scroller) return;
    const { scrollLeft, scrollWidth, clientWidth } = scroller;
    const start = scrollLeft > 1;
    const end = scrollLeft < scrollWidth - clientWidth - 1;
    // Of the whole strip: the buttons at its ends take the room that would make them needless.
    const room = scroller.parentElement!.clientWidth;
    const tabs = [...scroller.querySelectorAll<HTMLElement>('[role="tab"]')];
    // Widths come rounded.
    const overflows = tabs.reduce((sum, tab) => sum + tab.offsetWidth, 0) > room + tabs.length;
    setScroll((last) => (sameProps(last, { start, end, overflows }) ? last : { start, end, overflows }));
  });

  const showSelectedTab = useEffectEvent(() => {
    const scroller = scrollerRef.current;
    const tab = getSelectedTab();
    if (!scroller || !tab) return;
    const frame = scroller.getBoundingClientRect();
    // Large text can make a tab wider than the strip: then its words count, and their beginning.
    const isTooWide = tab.offsetWidth > frame.width;
    const { left, right } = (isTooWide ? tab.firstElementChild! : tab).getBoundingClientRect();
    if (left < frame.left) scrollSideways(scroller, left - frame.left);
    else if (right > frame.right) scrollSideways(scroller, Math.min(left - frame.left, right - frame.right));
  });

  const handleResize = useEffectEvent(() => {
    updateIndicator();
    updateScroll();
    showSelectedTab();
  });

  // Labels arrive late and widths change with them, so every drawing is measured.
  useLayoutEffect(() => {
    updateIndicator();
    updateScroll();
  });

  const { overflows } = scroll;
  // The buttons take room away from the tabs when they appear.
  useEffect(() => {
    showSelectedTab();
  }, [selected, overflows]);

  useEffect(() => {
    const scroller = scrollerRef.current!;
    const onResize = frameThrottle(() => handleResize());
    // Tabs grow with the reader's text, too, and when the bank's letters arrive.
    const observer = new ResizeObserver(onResize);
    for (const element of [scroller, ...scroller.querySelectorAll('[role="tab"]')]) observer.observe(element);
    return () => {
      observer.disconnect();
      onResize.cancel();
    };
  }, [selected]);

  useEffect(() => {
    const scroller = scrollerRef.current!;
    const onScroll = frameThrottle(() => updateScroll());
    scroller.addEventListener('scroll', onScroll, { passive: true });
    return () => {
      scroller.removeEventListener('scroll', onScroll);
      onScroll.cancel();
    };
  }, []);

  const scrollPage = (direction: -1 | 1) => {
    const scroller = scrollerRef.current;
    if (scroller) scrollSideways(scroller, direction * scroller.clientWidth);
  };

  return { scrollerRef, indicator, scroll, overflows, scrollPage };
}
