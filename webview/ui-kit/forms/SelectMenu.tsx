import type { CSSProperties, FocusEventHandler, KeyboardEventHandler, ReactNode } from 'react';
import { useEffect, useState } from 'react';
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
  const [isLeaving, setLeaving] = useState(false);

  useEffect(() => {
    if (!isOpen) return undefined;
    setLeaving(true);
    return () => {
      setTimeout(() => setLeaving(false), LEAVE_TIME);
    };
  }, [isOpen]);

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
        {(isOpen || isLeaving) && children}
      </ul>
      <span ref={listbox.statusRef} role="status" className={classes.status} />
    </>
  );
}
