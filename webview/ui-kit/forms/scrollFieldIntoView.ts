/*
 * Brings an element into view by scrolling each container around it, and the page too unless a
 * fixed panel comes first. A plan is made from one set of measurements before anything moves: if
 * the element already lies fully inside every frame the plan is empty, else each container gets a
 * start and a target. The animation then drives all of them from the same clock, so that they
 * arrive together.
 */
import { coveredTop } from '@/ui-kit/layout/coveredTop';

const DURATION = 600;

interface ScrollStep {
  container: Element;
  fromTop: number;
  fromLeft: number;
  toTop: number;
  toLeft: number;
}

interface Frame {
  top: number;
  left: number;
  height: number;
  width: number;
}

/**
 * The inner `Math.max` covers content shorter than its container: a negative `max` counts as 0.
 */
const clamp = (value: number, max: number) => Math.min(Math.max(value, 0), Math.max(max, 0));

function viewportFrame(): Frame {
  return { top: 0, left: 0, height: window.innerHeight, width: window.innerWidth };
}

/** The scrolling containers around an element, innermost first; a fixed panel hides the page behind it. */
function scrollContainers(element: Element): Element[] {
  const containers: Element[] = [];
  const page = document.scrollingElement ?? document.documentElement;
  for (let node = element.parentElement; node && node !== page; node = node.parentElement) {
    const { overflowY, overflowX, position } = getComputedStyle(node);
    if (node !== document.body && /auto|scroll/.test(overflowY + overflowX)) containers.push(node);
    // This comes after the push, so a fixed panel that scrolls is still listed itself.
    if (position === 'fixed') return containers;
  }
  return [...containers, page];
}

function frameOf(container: Element): Frame {
  if (container === (document.scrollingElement ?? document.documentElement)) {
    const frame = viewportFrame();
    const covered = coveredTop();
    return { ...frame, top: covered, height: frame.height - covered };
  }
  const { top, left } = container.getBoundingClientRect();
  return {
    top: top + container.clientTop,
    left: left + container.clientLeft,
    height: container.clientHeight,
    width: container.clientWidth,
  };
}

function planScroll(element: Element): ScrollStep[] {
  const frames = scrollContainers(element).map((container) => ({ container, frame: frameOf(container) }));
  const { height, width, ...start } = element.getBoundingClientRect().toJSON() as DOMRect;
  let { top, left } = start;
  // The viewport is added because the page's frame is missing when a fixed panel ended the search.
  const visible = [...frames.map(({ frame }) => frame), viewportFrame()].every(
    (frame) =>
      top >= frame.top &&
      left >= frame.left &&
      top + height <= frame.top + frame.height &&
      left + width <= frame.left + frame.width,
  );
  if (visible) return [];
  // Order matters: innermost first, with `top` and `left` carried on as the place the element will
  // have after the inner scrolls.
  return frames.map(({ container, frame }) => {
    const { scrollTop: fromTop, scrollLeft: fromLeft } = container;
    // With `fromTop` 100, `top` 700, `height` 40 and a frame at 60 that is 600 high, this gives
    // 460; the element then moves up by 360 to 340, its middle at 360, that of the frame.
    const centred = fromTop + top + height / 2 - frame.top - frame.height / 2;
    const toTop = clamp(centred, container.scrollHeight - container.clientHeight);
    const toLeft = clamp(fromLeft + left - frame.left, container.scrollWidth - container.clientWidth);
    top -= toTop - fromTop;
    left -= toLeft - fromLeft;
    return { container, fromTop, fromLeft, toTop, toLeft };
  });
}

/** Scrolls a field to the middle of the screen unless it is fully visible; resolves when all is at rest. */
export function scrollFieldIntoView(element: Element): Promise<void> {
  const steps = planScroll(element).filter((step) => step.toTop !== step.fromTop || step.toLeft !== step.fromLeft);
  if (steps.length === 0) return Promise.resolve();
  const duration = window.matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : DURATION;
  const start = performance.now();
  return new Promise((resolve) => {
    const draw = () => {
      // A duration of 0 skips the division and finishes in the first, synchronous `draw`.
      const elapsed = duration ? Math.min((performance.now() - start) / duration, 1) : 1;
      // Fast start, slow end: at half the time about 97% of the way is done.
      const eased = 1 + (elapsed - 1) ** 5;
      for (const { container, fromTop, fromLeft, toTop, toLeft } of steps) {
        container.scrollTop = Math.ceil(fromTop + (toTop - fromTop) * eased);
        container.scrollLeft = Math.ceil(fromLeft + (toLeft - fromLeft) * eased);
      }
      if (elapsed < 1) requestAnimationFrame(draw);
      else resolve();
    };
    draw();
  });
}
