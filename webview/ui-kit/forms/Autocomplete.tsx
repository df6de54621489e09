// oxlint-disable jsx-a11y/no-noninteractive-element-to-interactive-role -- lists of choices are lists
// oxlint-disable jsx-a11y/click-events-have-key-events -- the keys go to the control that has the focus
import type { ChangeEvent, KeyboardEvent, ReactNode, Ref } from 'react';
import { useEffect, useImperativeHandle, useMemo } from 'react';
import { scrollIntoViewIfNeeded } from '@/core/browser';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { cx, makeStyles } from '@/ui-kit/style';
import { useMenuStyles } from './menuStyles';
import { SearchBar } from './SearchBar';
import type { SearchBarProps } from './SearchBar';
import { useListbox } from './useListbox';

export interface AutocompleteProps {
  items: readonly string[];
  /** The text in the input, which belongs to the caller. */
  value: string;
  onChange(event: ChangeEvent<HTMLInputElement>, text: string): void;
  onSelect(text: string, item: string): void;
  /** Enter takes the first entry, until another is highlighted. */
  isFirstDefault?: boolean;
  placeholder?: string;
  /** Names the input and its suggestions where the placeholder doesn't. */
  label?: string;
  inputProps?: Partial<SearchBarProps>;
  itemRender?(item: string, isHighlighted: boolean): ReactNode;
  shouldItemRender?(item: string, text: string): unknown;
  ref?: Ref<{ inputId: string }>;
}

const useStyles = makeStyles((theme) => ({
  menu: { position: 'absolute', top: '100%', left: 0, marginTop: -2, zIndex: 3 },
  item: {
    display: 'flex',
    alignItems: 'center',
    minHeight: theme.pxToRem(44),
    // In line with the text of the search bar, past its icon.
    paddingLeft: `calc(1em + ${theme.pxToRem(32)})`,
    overflowWrap: 'anywhere',
    cursor: 'pointer',
    '&.highlighted': { backgroundColor: theme.palette.default.dark },
  },
}));

/** A search input with suggestions that the caller works out. */
export function Autocomplete(props: AutocompleteProps) {
  const { items, value, onChange, onSelect, placeholder, label = placeholder, inputProps, itemRender, shouldItemRender, ref } = props;
  const { isFirstDefault = false } = props;
  const id = useUniqueId('autocomplete');
  const inputId = inputProps?.id ?? `${id}-input`;
  const labelId = `${id}-label`;
  const classes = useStyles();
  const menuClasses = useMenuStyles();
  const rows = useMemo(
    () => (shouldItemRender ? items.filter((item) => shouldItemRender(item, value)) : items),
    [items, shouldItemRender, value],
  );
  const listbox = useListbox({ id, labels: rows, wraps: true, isOptional: true });
  const { highlighted, menuRef } = listbox;
  const isShown = listbox.isOpen && rows.length > 0;

  useEffect(() => {
    if (isShown) scrollIntoViewIfNeeded(menuRef.current);
  }, [isShown, menuRef]);

  useImperativeHandle(ref, () => ({ inputId }), [inputId]);

  const choose = (item: string) => {
    listbox.close();
    onSelect(value, item);
  };

  const handleKey = (event: KeyboardEvent<HTMLInputElement>) => {
    inputProps?.onKeyDown?.(event);
    if (event.nativeEvent.isComposing || event.defaultPrevented) return;
    const item = rows[highlighted] ?? (isFirstDefault ? rows[0] : undefined);
    if (event.key === 'Escape' && isShown) {
      event.preventDefault();
      event.stopPropagation();
      listbox.close();
    } else if (event.key === 'Enter' && isShown && item !== undefined) {
      event.preventDefault();
      choose(item);
    } else if (event.key === 'Enter') {
      // The form searches for what was typed: the suggestions would cover what it finds.
      listbox.close();
    } else if (event.key === 'ArrowDown' || event.key === 'ArrowUp') {
      event.preventDefault();
      const next = listbox.stepFrom(highlighted, event.key === 'ArrowDown' ? 1 : -1);
      if (isShown) listbox.highlight(next);
      else listbox.open(next);
    }
  };

  return (
    <div className="autocomplete-container position-relative">
      <div className="autocomplete-input-group">
        <VisuallyHiddenText>
          <label id={labelId} htmlFor={inputId}>
            {label}
          </label>
        </VisuallyHiddenText>
        <SearchBar
          block
          role="combobox"
          autoComplete="off"
          aria-autocomplete="list"
          aria-haspopup="listbox"
          aria-expanded={isShown}
          aria-controls={listbox.menuId}
          aria-activedescendant={isShown ? listbox.activeId : undefined}
          aria-label={label}
          {...inputProps}
          id={inputId}
          placeholder={placeholder}
          value={value}
          onChange={(event: ChangeEvent<HTMLInputElement>) => {
            const text = event.target.value;
            if (text) listbox.open();
            onChange(event, text);
          }}
          onKeyDown={handleKey}
          onBlur={(event) => {
            listbox.close();
            inputProps?.onBlur?.(event);
          }}
        />
      </div>
      <ul
        ref={menuRef}
        id={listbox.menuId}
        role="listbox"
        aria-labelledby={labelId}
        className={cx('autocomplete-menu', isShown && 'open', menuClasses.menu, classes.menu)}
        onMouseDown={(event) => event.preventDefault()}
      >
        {isShown &&
          rows.map((item, index) => (
            <li
              key={item}
              id={listbox.getItemId(index)}
              role="option"
              aria-selected={index === highlighted}
              className={cx('autocomplete-item px-5 py-2', index === highlighted && 'highlighted', classes.item)}
              onMouseMove={() => listbox.highlight(index)}
              onClick={() => choose(item)}
            >
              {itemRender?.(item, index === highlighted) ?? item}
            </li>
          ))}
      </ul>
      <span ref={listbox.statusRef} role="status" className={menuClasses.status} />
    </div>
  );
}
