/*
 * Draws a trigger button and a menu of real buttons, and reports a press on one by its item's id.
 * The listbox hook holds the open state and the highlighted index; the trigger's clicks and arrow
 * keys open it, and a layout effect turns the highlight into DOM focus. From then on keys arrive
 * at the menu's own handler, and a blur that takes the focus out of the root closes the menu. With
 * an empty item list it is a plain button without menu attributes.
 */
import type { Placement } from '@floating-ui/react-dom';
import type { FocusEvent, KeyboardEvent, MouseEvent, ReactNode } from 'react';
import { useLayoutEffect, useMemo, useRef } from 'react';
import { Button } from '@/ui-kit/buttons/Button';
import type { ButtonProps } from '@/ui-kit/buttons/Button';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { cx, makeStyles } from '@/ui-kit/style';
import { useMenuStyles } from './menuStyles';
import { OpenIndicator } from './OpenIndicator';
import { useListbox } from './useListbox';
import { useMenuPlacement } from './useMenuPlacement';

export interface MenuItem<Id = string | number> {
  /**
   * Turned into a string it is also the React key, so 1 and '1' in one menu would clash.
   */
  id: Id;
  text: ReactNode;
  icon?: ReactNode;
  /** Every other member becomes an attribute of the entry. */
  [attribute: string]: unknown;
}

export interface DropdownMenuButtonProps<Id> extends Omit<ButtonProps, 'onClick' | 'type' | 'ref'> {
  items: readonly MenuItem<Id>[];
  onItemClick?(id: Id): void;
  onClick?(event: MouseEvent<HTMLButtonElement>): void;
  removeArrow?: boolean;
  placement?: Placement;
}

const useStyles = makeStyles((theme) => ({
  root: { position: 'relative', display: 'inline-block', '&.block': { display: 'block' } },
  button: { minWidth: 0 },
  content: {
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.pxToRem(8),
    width: '100%',
  },
  icon: { display: 'inline-flex' },
  menu: {
    'width': 'max-content',
    'minWidth': '100%',
    'maxWidth': 'min(90vw, 20rem)',
    // At the end of a page it would make the page longer.
    '&:not(.open)': { maxHeight: 0 },
  },
  item: {
    display: 'flex',
    alignItems: 'center',
    gap: theme.pxToRem(12),
    width: '100%',
    minHeight: theme.pxToRem(44),
    padding: theme.spacing(2, 3),
    border: 0,
    background: 'transparent',
    color: theme.palette.default.contrastText,
    font: 'inherit',
    textAlign: 'left',
    cursor: 'pointer',
    '&:hover, &:focus': { backgroundColor: theme.palette.callToAction.light },
    '&:disabled': { color: theme.palette.grey.main, cursor: 'not-allowed' },
  },
}));

/** A button with a menu of actions, each reported by its id. */
export function DropdownMenuButton<Id = string | number>(props: DropdownMenuButtonProps<Id>) {
  const {
    items,
    onItemClick,
    onClick,
    children,
    removeArrow,
    placement = 'bottom-end',
    block,
    className,
    ...rest
  } = props;
  // A caller's element or type would turn the trigger into something else.
  const { as: _as, type: _type, ...buttonProps } = rest as typeof rest & { as?: unknown; type?: unknown };
  const id = useUniqueId('menu-button');
  const classes = useStyles();
  const menuClasses = useMenuStyles();
  // An entry whose text isn't a string gets an empty label instead of being left out, so that
  // label indexes stay equal to item indexes.
  const labels = useMemo(() => items.map(({ text }) => (typeof text === 'string' ? text : '')), [items]);
  // The disabled flag comes from the item's free attributes, the same member that is spread onto
  // its button, so the keys and the browser agree on which entries are off.
  const listbox = useListbox({ id, labels, wraps: true, isDisabled: (index) => Boolean(items[index]?.disabled) });
  const { isOpen, highlighted } = listbox;
  const { setAnchor, setMenu, menuStyle } = useMenuPlacement(isOpen, placement);
  const buttonRef = useRef<HTMLButtonElement>(null);
  const hasMenu = items.length > 0;

  // Focus follows the highlight, whether a key or the pointer moved it. The id built here must
  // match what listbox.getItemId gives the entries, or nothing gets the focus. A highlight of -1
  // leaves the focus alone.
  useLayoutEffect(() => {
    if (isOpen && highlighted >= 0)
      document.getElementById(`${id}-item-${highlighted}`)?.focus({ preventScroll: true });
  }, [isOpen, highlighted, id]);

  // Focus goes back to the trigger because it would otherwise stay on an entry of a closed menu.
  // The trigger lies inside the root, so handleBlur doesn't take this move for leaving.
  const close = () => {
    listbox.close();
    buttonRef.current?.focus({ preventScroll: true });
  };

  const handleButtonKey = (event: KeyboardEvent) => {
    if (!hasMenu || (event.key !== 'ArrowDown' && event.key !== 'ArrowUp')) return;
    event.preventDefault();
    // -1 stands for no current entry: ArrowDown comes in from the start of the items and ArrowUp
    // from their end.
    listbox.open(listbox.stepFrom(-1, event.key === 'ArrowDown' ? 1 : -1));
  };

  // Enter and Space have no branch, since the focused entry is a real button that the browser
  // presses itself. Tab isn't prevented: close puts the focus on the trigger first, and the
  // browser then moves on from there, not from inside the menu.
  const handleMenuKey = (event: KeyboardEvent) => {
    if (listbox.handleMoveKey(event)) return;
    if (event.key === 'Escape') {
      event.preventDefault();
      // Keeps a dialog or drawer around the menu from closing on the same key press.
      event.stopPropagation();
      close();
    } else if (event.key === 'Tab') close();
    else if (event.key.length === 1 && event.key !== ' ' && !event.ctrlKey && !event.metaKey) {
      const found = listbox.findTyped(event.key, highlighted);
      if (found >= 0) listbox.highlight(found);
    }
  };

  const handleBlur = (event: FocusEvent<HTMLElement>) => {
    // relatedTarget is null when nothing else takes the focus, and contains(null) is false, so
    // that closes the menu too. It calls listbox.close and not close, which would pull the focus
    // back from where the user has just put it.
    if (isOpen && !event.currentTarget.contains(event.relatedTarget)) listbox.close();
  };

  return (
    <div ref={setAnchor} className={cx('dropdown-menu-button', block && 'block', classes.root)} onBlur={handleBlur}>
      <Button
        {...buttonProps}
        ref={buttonRef}
        block={block}
        className={cx('menu-button', classes.button, className)}
        aria-haspopup={hasMenu ? 'menu' : undefined}
        aria-expanded={hasMenu ? isOpen : undefined}
        onMouseDown={isOpen ? (event) => event.preventDefault() : undefined}
        onKeyDown={handleButtonKey}
        onClick={(event) => {
          // The caller's handler runs before the menu opens or closes, and also when there are no
          // items.
          onClick?.(event);
          if (!hasMenu) return;
          if (isOpen) close();
          else listbox.open(listbox.stepFrom(-1, 1));
        }}
      >
        <span className={cx('menu-button-text', classes.content)}>
          {children}
          {hasMenu && !removeArrow && (
            <span className={cx('menu-button-icon', classes.icon)}>
              <OpenIndicator isOpen={isOpen} />
            </span>
          )}
        </span>
      </Button>
      {hasMenu && (
        <div
          ref={setMenu}
          role="menu"
          tabIndex={-1}
          aria-labelledby={buttonProps.id}
          className={cx('menu-list', isOpen && 'open', menuClasses.menu, classes.menu)}
          style={menuStyle}
          onKeyDown={handleMenuKey}
        >
          {/* In the page also while the menu is closed: the bank's extensions press them there. */}
          {items.map(({ id: itemId, text, icon, className: itemClass, ...attributes }, index) => (
            <button
              key={String(itemId)}
              {...attributes}
              id={listbox.getItemId(index)}
              type="button"
              role="menuitem"
              tabIndex={-1}
              className={cx('menu-list-item', classes.item, itemClass as string | undefined)}
              onMouseMove={() => listbox.highlight(index)}
              onClick={() => {
                // Closing comes first so that the focus is already back on the trigger when the
                // action runs. If the action moves the focus itself, for example into a dialog,
                // nothing takes it away again.
                close();
                onItemClick?.(itemId);
              }}
            >
              {icon as ReactNode}
              {text}
            </button>
          ))}
        </div>
      )}
    </div>
  );
}
