/*
 * Renders a strip of tabs and passes the selection and the change handler into each of them by
 * cloning. A press in a `Tab` calls `onChange` with its value, and the caller answers with a new
 * `selected`. `useTabStrip` gets that value and returns what depends on measuring: the indicator's
 * style, whether the tabs overflow, and which ends can still be scrolled to.
 */
import { Children, cloneElement, Fragment, isValidElement } from 'react';
import type { ReactElement, ReactNode } from 'react';
import { boxCorner } from '@/core/theme';
import { cx, makeStyles, useComponentStyles } from '@/ui-kit/style';
import type { ComponentStyles } from '@/core/theme/types';
import type { TabProps } from './Tab';
import { TabScrollButton } from './TabScrollButton';
import { useTabStrip } from './useTabStrip';

export interface TabsProps {
  /** The `Tab` elements; anything else is dropped. */
  children?: ReactNode;
  /** Value of the selected tab. */
  selected?: unknown;
  onChange?(value: any): void;
  fullWidth?: boolean;
  centered?: boolean;
  border?: boolean;
  className?: string;
}

/**
 * `minWidth: 0` lets the scroller become narrower than its tabs; without it the flex item would
 * grow with them instead of scrolling. Its relative position makes it the frame for the absolutely
 * placed indicator.
 */
const useStyles = makeStyles((theme, look: ComponentStyles) => ({
  tabs: {
    display: 'flex',
    minHeight: theme.pxToRem(48),
    backgroundColor: look.backgroundColor,
    color: look.textColor,
    borderRadius: boxCorner,
    '&.has-border': { boxShadow: theme.shadows.sm },
  },
  scroller: {
    position: 'relative',
    flex: '1 1 auto',
    minWidth: 0,
    borderRadius: 'inherit',
    overflowX: 'auto',
    overflowY: 'hidden',
    whiteSpace: 'nowrap',
    scrollbarWidth: 'none',
    '&::-webkit-scrollbar': { display: 'none' },
  },
  list: { display: 'flex', minWidth: '100%', '&.centered': { justifyContent: 'center' } },
  indicator: {
    position: 'absolute',
    bottom: 0,
    height: 2,
    backgroundColor: look.activeIndicatorColor,
    transition: 'all 300ms cubic-bezier(0.4, 0, 0.2, 1) 0ms',
    '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
  },
}));

/**
 * Tabs wrapped in a fragment are not unpacked but dropped with it.
 */
const isTab = (child: ReactNode): child is ReactElement<TabProps> => isValidElement(child) && child.type !== Fragment;

/** A strip of tabs that scrolls sideways when they do not fit. The caller keeps the selection. */
export function Tabs({
  children,
  selected,
  onChange,
  fullWidth = false,
  centered = false,
  border = false,
  className,
}: TabsProps) {
  const classes = useStyles(useComponentStyles('tabs'));
  const { scrollerRef, indicator, scroll, overflows, scrollPage } = useTabStrip(selected);

  // Filtering comes before counting, so a place is the index among the tabs and not among all
  // children. Adding a tab in front shifts the places of those after it that have no value.
  const tabs = Children.toArray(children)
    .filter(isTab)
    .map((tab, index) => {
      // `??` keeps values such as 0 or an empty string. The comparison is strict, so a `selected`
      // of "0" doesn't match place 0.
      const value: unknown = tab.props.value ?? index;
      // What is set here overrides the same props on the tab itself.
      return cloneElement(tab, { selected: value === selected, onChange, value, fullWidth: fullWidth && !overflows });
    });

  // Centring ends as soon as the tabs overflow, since centred content would stick out to the left,
  // where scrolling can't reach it.
  return (
    <div className={cx('tabs', className, border && 'has-border', classes.tabs)}>
      {overflows && <TabScrollButton direction="left" disabled={!scroll.start} onClick={() => scrollPage(-1)} />}
      <div ref={scrollerRef} className={cx('tabs-scroller', classes.scroller)}>
        <div role="tablist" className={cx('tabs-list', centered && !overflows && 'centered', classes.list)}>
          {tabs}
        </div>
        <span className={classes.indicator} style={indicator} />
      </div>
      {overflows && <TabScrollButton direction="right" disabled={!scroll.end} onClick={() => scrollPage(1)} />}
    </div>
  );
}
