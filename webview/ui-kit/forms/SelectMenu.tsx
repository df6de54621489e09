// oxlint-disable jsx-a11y/no-noninteractive-element-to-interactive-role -- lists of choices are lists
// oxlint-disable jsx-a11y/click-events-have-key-events -- the keys go to the control that has the focus
import type { CSSProperties, FocusEventHandler, KeyboardEventHandler, ReactNode } from 'react';
import { useTransitionState } from '@/ui-kit/layout/useTransitionState';
import { useMenuStyles } from './menuStyles';
import type { Listbox } from './useListbox';
import { cx } from '@/ui-kit/style';

const LEAVE_TIME = 100;

interface SelectMenuProps {
  listbox: Listbox;
  labelId?: string;
  setMenu(element: HTMLElement | null): void;
  style: CSSProperties;
  children: ReactNode;
  onKeyDown?: KeyboardEventHandler;
  onBlur?: FocusEventHandler;
}

/** The list box below a select or combobox. Its items exist only while it shows. */
export function SelectMenu({ listbox, labelId, setMenu, style, children, onKeyDown, onBlur }: SelectMenuProps) {
  const classes = useMenuStyles();
  const { isOpen, menuRef } = listbox;
  const hasItems = useTransitionState(isOpen, LEAVE_TIME) !== 'exited';

  return (
    <>
      <ul
        ref={(element) => {
          menuRef.current = element;
          setMenu(element);
        }}
        id={listbox.menuId}
        role="listbox"
        aria-labelledby={labelId}
        aria-activedescendant={listbox.activeId}
        tabIndex={-1}
        className={cx('menu', isOpen && 'open', classes.menu)}
        style={style}
        onKeyDown={onKeyDown}
        onBlur={onBlur}
        // The focus stays where it is while something in the list is pressed.
        onMouseDown={(event) => event.preventDefault()}
        onMouseLeave={() => listbox.highlight(-1)}
      >
        {hasItems && children}
      </ul>
      <span ref={listbox.statusRef} role="status" className={classes.status} />
    </>
  );
}
