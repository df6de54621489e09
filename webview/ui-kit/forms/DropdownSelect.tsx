/*
 * Shows the chosen option in a button and lets the user pick another from a list that takes the
 * focus while it is open. Options are grouped and flattened once, and the labels, the listbox hook
 * and the drawn list all share the indexes of that flat order. The button's keys open the list or
 * choose directly; the list's keys move the highlight, choose or close. Both ways end in one
 * function that reports only real changes, and the value itself stays with the caller.
 */
import type { FocusEvent, KeyboardEvent } from 'react';
import { useLayoutEffect, useMemo, useRef } from 'react';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { classNameBuilder, cx } from '@/ui-kit/style';
import { ClearSelectionButton } from './ClearSelectionButton';
import { useControlStyles } from './useControlStyles';
import { DropdownControls } from './DropdownControls';
import { FieldLabel } from './FieldLabel';
import { OpenIndicator } from './OpenIndicator';
import { SelectMenu } from './SelectMenu';
import { SelectOptions } from './SelectOptions';
import {
  getPageValue,
  useGroupedOptions,
  useOptionDisabled,
  useOptionLabel,
  useOptionValue,
  useSelectedOption,
} from './optionReaders';
import type { SelectProps } from './selectProps';
import { useListbox } from './useListbox';
import { useMenuPlacement } from './useMenuPlacement';

/**
 * One shared array, so that a select without options doesn't hand its hooks a new list on each
 * render.
 */
const none: readonly never[] = [];

/**
 * Space is left out because it presses the button or chooses in the list. Letters held with Ctrl,
 * Meta or Alt are shortcuts, not typing.
 */
const isPrintable = (event: KeyboardEvent) =>
  event.key.length === 1 && event.key !== ' ' && !event.ctrlKey && !event.metaKey && !event.altKey;

/** A button that looks like an input and opens a list of options below it. */
export function DropdownSelect<T>(props: SelectProps<T>) {
  const {
    label,
    hideLabel,
    labelProps,
    placeholder,
    options = none,
    value,
    disabled,
    color,
    valid = true,
    loading,
  } = props;
  const id = useUniqueId('select', props.id);
  const labelId = `${id}-label`;
  const buttonId = `${id}-toggle-button`;
  const valueId = `${id}-value`;

  const getLabel = useOptionLabel(props.optionLabel);
  const getValue = useOptionValue(props.fieldValue);
  const isDisabled = useOptionDisabled(props.optionDisabled);
  // Indexes in this component count in flat, not in options: grouping may put the options in
  // another order.
  const { groups, flat } = useGroupedOptions(options, props.groupBy, props.sortGroups);
  const labels = useMemo(() => flat.map(getLabel), [flat, getLabel]);
  const selected = useSelectedOption(options, value);
  // The lookup is by identity, and -1 means that nothing is chosen or that the chosen option isn't
  // in the list.
  const selectedIndex = selected === undefined ? -1 : flat.indexOf(selected);

  const listbox = useListbox({ id, labels, isDisabled: (index) => isDisabled(flat[index] as T) });
  const { isOpen, highlighted, menuRef } = listbox;
  const { setAnchor, setMenu, menuStyle } = useMenuPlacement(isOpen);
  const buttonRef = useRef<HTMLButtonElement>(null);
  const classes = useControlStyles({ color, valid, hasClear: props.allowClear });

  // The list as a whole gets the focus, not an option, and from then on its key handler takes over
  // from the button's.
  useLayoutEffect(() => {
    if (isOpen) menuRef.current?.focus({ preventScroll: true });
  }, [isOpen, menuRef]);

  const close = () => {
    listbox.close();
    buttonRef.current?.focus({ preventScroll: true });
  };
  const choose = (index: number) => {
    const option = flat[index];
    // A search without a match gives -1, and so finds no option here. The option already in use is
    // not reported again.
    if (option === undefined || option === selected) return;
    listbox.announceChoice(labels[index] ?? '');
    props.onChange?.(option);
  };
  // Closes even if there is nothing to choose. The focus is back on the button before the caller
  // hears of the choice, so a caller that moves it on has the last word.
  const chooseAndClose = (index: number) => {
    close();
    choose(index);
  };

  // Enter and Space are missing because the browser turns them into a click, which opens the list
  // at the chosen option. Arrows open it one step further: with Alaska chosen and Arizona
  // disabled, ArrowDown highlights California. A typed letter chooses at once and leaves the list
  // closed.
  const handleButtonKey = (event: KeyboardEvent) => {
    if (event.key === 'ArrowDown' || event.key === 'ArrowUp') {
      event.preventDefault();
      listbox.open(listbox.stepFrom(selectedIndex, event.key === 'ArrowDown' ? 1 : -1));
    } else if (isPrintable(event)) {
      choose(listbox.findTyped(event.key, selectedIndex));
    }
  };

  const handleListKey = (event: KeyboardEvent) => {
    // True means that the key has moved the highlight and is dealt with.
    if (listbox.handleMoveKey(event)) return;
    if (event.key === 'Escape') {
      // The dialog or drawer around the list stays as it is.
      event.preventDefault();
      event.stopPropagation();
      close();
    } else if (event.key === 'Enter' || event.key === ' ') {
      // close moves the focus to the button during this key press. Unprevented, the same key could
      // then press that button and open the list again.
      event.preventDefault();
      chooseAndClose(highlighted);
    } else if (isPrintable(event)) {
      const found = listbox.findTyped(event.key, highlighted);
      // Without a match the highlight stays where it was.
      if (found >= 0) listbox.highlight(found);
    }
  };

  const handleBlur = (event: FocusEvent<HTMLElement>) => {
    // Going back from the list to its button closes the list but is not leaving the control.
    const stays = event.currentTarget.contains(event.relatedTarget);
    // Calls listbox.close and not close, which would take the focus back from wherever it has
    // gone. The check on the target catches Shift+Tab from the list to the button, where the focus
    // stays inside the control.
    if (isOpen && (!stays || event.target === menuRef.current)) listbox.close();
    // Reported whether or not the list was open, but not for moves between the button, the list
    // and the clear button.
    if (!stays) props.onBlur?.();
  };

  // Only null or undefined from getDisplayValue falls back to the label. An empty string is kept,
  // and the button then shows a non-breaking space so that it still holds a line of text.
  const text = selected === undefined ? placeholder : (props.getDisplayValue?.(selected) ?? getLabel(selected));
  const labelElement = (
    <FieldLabel id={labelId} htmlFor={buttonId} isCustomField color={color} {...labelProps}>
      {label}
    </FieldLabel>
  );

  return (
    // oxlint-disable-next-line jsx-a11y/no-static-element-interactions -- it only keeps the focus in its place
    <div
      className={cx(
        classNameBuilder('dropdown-select', { className: props.className, disabled, valid, color }),
        classes.root,
      )}
      onBlur={handleBlur}
      // A press inside the control must not take the focus out of the open list first.
      onMouseDown={isOpen ? (event) => event.preventDefault() : undefined}
    >
      {/* A hidden label names the control, and isn't read once more before it. */}
      {hideLabel ? <VisuallyHiddenText aria-hidden>{labelElement}</VisuallyHiddenText> : labelElement}
      <div ref={setAnchor} className={cx('select-container', classes.container)}>
        <button
          ref={buttonRef}
          type="button"
          id={buttonId}
          name={props.name}
          className={cx(
            'select-btn',
            text === placeholder && 'placeholder-shown',
            !valid && 'invalid',
            classes.control,
          )}
          aria-haspopup="listbox"
          aria-expanded={isOpen}
          // The button's own id would give its label a second time, not its value.
          aria-labelledby={`${labelId} ${valueId}`}
          aria-describedby={props['aria-describedby']}
          data-fieldvalue={getPageValue(options, selected, getValue, Boolean(props.fieldValue))}
          disabled={disabled}
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen knows where its user begins
          autoFocus={props.autoFocus}
          onClick={() => (isOpen ? close() : listbox.open(selectedIndex))}
          onKeyDown={handleButtonKey}
        >
          <span id={valueId}>{text || '\u00a0'}</span>
        </button>
        <DropdownControls disabled={disabled} loading={loading}>
          {props.allowClear && !disabled && selected !== undefined && (
            <ClearSelectionButton
              color={color}
              onClick={() => {
                // The clear button goes away once nothing is chosen, and the focus would be lost
                // with it, so it moves to the main button first.
                buttonRef.current?.focus({ preventScroll: true });
                // Null reports an emptied select, where a choice reports the option itself.
                props.onChange?.(null);
              }}
            />
          )}
          <OpenIndicator isOpen={isOpen} />
        </DropdownControls>
        <SelectMenu listbox={listbox} labelId={labelId} setMenu={setMenu} style={menuStyle} onKeyDown={handleListKey}>
          <SelectOptions
            listbox={listbox}
            options={flat}
            groups={groups}
            getLabel={getLabel}
            isDisabled={isDisabled}
            selected={selected}
            color={color}
            onChoose={chooseAndClose}
          />
        </SelectMenu>
      </div>
    </div>
  );
}
