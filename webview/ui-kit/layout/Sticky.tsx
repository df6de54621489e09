import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentPropsWithoutRef,
  type ReactNode,
  type RefCallback,
} from 'react';
import { isDesktop, isIOS } from '@/core/bridge';
import { eventService } from '@/core/events';
import { roomToStick, roomToStickCondition } from '@/core/theme';
import { styleClass } from '@/ui-kit/style';
import { mainHeaderSelector, setCovered } from './coveredTop';

export { mainHeaderSelector };

type BlockProps = ComponentPropsWithoutRef<'div'>;

export interface StickyProps extends BlockProps {
  /** Pixels from the top of the window. */
  offset?: number;
  /** Elements whose heights are added; the main header always counts with them. */
  offsetSelector?: string | string[];
  /** Attaches the reference to the element that is to stick. */
  render?: (stickyRef: RefCallback<HTMLElement>, props: BlockProps) => ReactNode;
}

const renderBlock: NonNullable<StickyProps['render']> = (stickyRef, props) => <div {...props} ref={stickyRef} />;

function heightsOf(selectors: string | string[] | undefined): number {
  if (selectors === undefined) return 0;
  const list = [selectors].flat().filter(Boolean);
  const counted = list.includes(mainHeaderSelector) ? list : [mainHeaderSelector, ...list];
  return counted.reduce((sum, selector) => sum + (document.querySelector(selector)?.clientHeight ?? 0), 0);
}

/** Keeps an element at the top of the window, below the headers that stay there. */
export function Sticky({ offset = 0, offsetSelector, render = renderBlock, ...props }: StickyProps) {
  const [element, stickyRef] = useState<HTMLElement | null>(null);
  const stickyClass = useRef('');
  const lastWidth = useRef(0);

  const addStickyClass = (top: number) => {
    const next = styleClass({ [roomToStick]: { position: 'sticky', top: `${top}px` } });
    const classes = element?.classList;
    if (stickyClass.current && stickyClass.current !== next) classes?.remove(stickyClass.current);
    classes?.add('sticky', next);
    stickyClass.current = next;
    const sticks = window.matchMedia(roomToStickCondition).matches;
    if (element) setCovered(element, sticks ? top + element.offsetHeight : undefined);
  };

  const makeSticky = () => addStickyClass(offset + heightsOf(offsetSelector));

  const resizeSticky = () => {
    // On these devices the keyboard and the browser's own bars change the height all the time.
    if (isIOS() && !isDesktop() && window.innerWidth === lastWidth.current) return;
    lastWidth.current = window.innerWidth;
    makeSticky();
  };

  // After every drawing, which may have written the element's classes anew.
  useLayoutEffect(makeSticky);

  useEffect(() => {
    if (!element) return undefined;
    return () => setCovered(element);
  }, [element]);

  const onResize = useEffectEvent(resizeSticky);
  const onUpdate = useEffectEvent(makeSticky);
  useEffect(() => {
    const resize = () => onResize();
    const update = () => onUpdate();
    lastWidth.current = window.innerWidth;
    window.addEventListener('resize', resize);
    eventService.addEventListener('updateSticky', update);
    return () => {
      window.removeEventListener('resize', resize);
      eventService.removeEventListener('updateSticky', update);
    };
  }, []);

  return render(stickyRef, props);
}
