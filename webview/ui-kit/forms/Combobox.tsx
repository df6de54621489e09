/*
 * Lets the user choose one option by typing, by keys or by pointer. The text in the input and the
 * held choice are separate: `useComboboxText` keeps both, and `settle` brings them together again
 * when the user leaves. The text narrows `options` to `shown`, grouping turns that into `flat`,
 * and the highlight, the labels and `chooseAt` all count by positions in `flat`. `useListbox`
 * holds whether the list is open and which option is highlighted, while focus stays in the input.
 */
import type { KeyboardEvent } from 'react';
import { useMemo, useRef } from 'react';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { classNameBuilder, cx } from '@/ui-kit/style';
import type { ComboboxProps } from './comboboxProps';
import { ComboboxToggleButton } from './ComboboxToggleButton';
import { useControlStyles } from './useControlStyles';
import { DropdownControls } from './DropdownControls';
import { FieldLabel } from './FieldLabel';
import { Input } from './Input';
import { SelectMenu } from './SelectMenu';
import { SelectOptions } from './SelectOptions';
import { useGroupedOptions, useOptionLabel, useOptionValue, useSelectedOption } from './optionReaders';
import { useComboboxText } from './useComboboxText';
import { useLeftByPointer } from './useLeftByPointer';
import { useListbox } from './useListbox';
import { useMenuPlacement } from './useMenuPlacement';

/**
 * One shared array keeps the memos below from running again at each render when no options are
 * given.
 */
const none: readonly never[] = [];

/** Up to here a phone shows the list without its keyboard, which would cover half of it. */
const SHORT_LIST = 20;

/** One choice from a list that the user may narrow down by typing. */
export function Combobox<T>(props: ComboboxProps<T>) {
  const {
    label,
    hideLabel,
    labelProps,
    placeholder,
    options = none,
    filterOptions,
    disabled,
    color,
    valid = true,
  } = props;
  const { inputProps, required } = props;
  const id = useUniqueId('combobox', props.id);
  const labelId = `${id}-label`;
  const inputId = `${id}-input`;
  const inputRef = useRef<HTMLInputElement>(null);

  const getLabel = useOptionLabel(props.optionLabel);
  const getValue = useOptionValue(props.fieldValue);
  // Reads `listbox`, which is declared further down, so it must not be called before the render
  // has got past that line.
  const onChange = (option: T | null | undefined) => {
    // A choice that `beforeChange` refuses is none.
    if (option !== null && option !== undefined) listbox.announceChoice(getLabel(option));
    props.onChange?.(option);
  };
  const { current, text, setText, choose, clear, settle } = useComboboxText({ ...props, onChange }, getLabel);
  // While the text is just the label of the choice, the list isn't narrowed. Opening it with
  // "Alaska" chosen offers the other states too.
  const showsChoice = text === getLabel(current);
  const shown = useMemo(() => {
    if (showsChoice) return options;
    const typed = text.toLowerCase();
    return options.filter(
      filterOptions
        ? (option) => filterOptions(option, text)
        : (option) => getLabel(option).toLowerCase().includes(typed),
    );
  }, [options, showsChoice, text, filterOptions, getLabel]);
  const { groups, flat } = useGroupedOptions(shown, props.groupBy, props.sortGroups);
  const labels = useMemo(() => flat.map(getLabel), [flat, getLabel]);
  const selected = useSelectedOption(options, current);
  // Is -1 when nothing is chosen or when the typed text has filtered the choice out.
  const selectedIndex = selected === undefined ? -1 : flat.indexOf(selected);

  const listbox = useListbox({ id, labels, wraps: true });
  const { isOpen, highlighted } = listbox;
  const { setAnchor, setMenu, menuStyle } = useMenuPlacement(isOpen);
  const leftByPointer = useLeftByPointer(isOpen);
  const classes = useControlStyles({ color, valid });

  // Closes the list even when the index points at no option, as 0 does in an empty list.
  const chooseAt = (index: number) => {
    const option = flat[index];
    listbox.close();
    if (option === undefined) return;
    choose(option);
  };

  /** A browser that fills in an address leaves the focus elsewhere, and may write "me" for Maine. */
  const findFilledIn = (entry: string) => {
    // Compares strings alone, without regard to case, so an option whose value is a number can be
    // found only by its label.
    const means = (text: unknown) => typeof text === 'string' && text.toLowerCase() === entry.trim().toLowerCase();
    return options.find((option) => means(getLabel(option)) || means(getValue(option)));
  };

  const handleKey = (event: KeyboardEvent<HTMLInputElement>) => {
    // The caller's handler goes first and can keep the control from acting by preventing the
    // default.
    inputProps?.onKeyDown?.(event);
    // During composition, Enter and the arrows belong to the input method, not to the list.
    if (event.nativeEvent.isComposing || event.defaultPrevented) return;
    if (event.key === 'Escape') {
      // With nothing to close or clear, Escape goes on to whatever surrounds the control.
      // Otherwise the first press closes the list and a second one clears the choice.
      if (!isOpen && !text && current === null) return;
      // The dialog or drawer around the control stays as it is.
      event.preventDefault();
      event.stopPropagation();
      if (isOpen) listbox.close();
      else clear(null);
    } else if (event.key === 'Enter') {
      // With the list closed and the choice showing, Enter keeps its default and may submit the
      // form.
      if (!isOpen && showsChoice) return;
      // A form is never sent while its input shows something other than the choice.
      event.preventDefault();
      // Typing "flo" leaves Florida alone with no highlight, so `Math.max(-1, 0)` picks index 0.
      // "al" leaves three, so the list closes and the text is settled instead.
      const isOnlyMatch = text !== '' && flat.length === 1;
      if (highlighted >= 0 || isOnlyMatch) chooseAt(Math.max(highlighted, 0));
      else {
        listbox.close();
        settle();
      }
    } else if (isOpen) listbox.handleMoveKey(event);
    else if (event.key === 'ArrowDown' || event.key === 'ArrowUp') {
      event.preventDefault();
      // Opens one step away from the choice: with Alaska at index 1, ArrowDown highlights index 2.
      // From -1, ArrowDown lands on the first option and ArrowUp on the last.
      listbox.open(listbox.stepFrom(selectedIndex, event.key === 'ArrowDown' ? 1 : -1));
    }
  };

  const labelElement = (
    <FieldLabel id={labelId} htmlFor={inputId} isCustomField color={color} {...labelProps}>
      {label}
    </FieldLabel>
  );

  // `inputProps` is spread after `inputMode`, which it may override, but before the control's own
  // attributes and handlers, which win. Those handlers call their counterparts in `inputProps`
  // themselves, so a handler added here has to do the same.
  return (
    <div
      className={cx(
        classNameBuilder('velto-combobox', { className: props.className, disabled, valid, color }),
        classes.root,
      )}
    >
      {hideLabel ? <VisuallyHiddenText>{labelElement}</VisuallyHiddenText> : labelElement}
      <div ref={setAnchor} className={cx('input-container', classes.container)}>
        <Input
          inputMode={options.length > SHORT_LIST ? undefined : 'none'}
          {...inputProps}
          id={inputId}
          innerRef={(element: HTMLInputElement | null) => {
            // The control needs the element for its toggle button, so the one ref callback also
            // serves the caller's ref, be it a function or an object.
            inputRef.current = element;
            if (typeof props.ref === 'function') props.ref(element);
            else if (props.ref) props.ref.current = element;
          }}
          isSelectTheme
          className={cx(classes.input, inputProps?.className)}
          block
          valid={valid}
          color={color}
          role="combobox"
          autoComplete="off"
          aria-haspopup="listbox"
          aria-expanded={isOpen}
          aria-autocomplete="list"
          aria-controls={listbox.menuId}
          aria-activedescendant={listbox.activeId}
          aria-labelledby={label ? labelId : undefined}
          aria-label={label ? undefined : placeholder}
          aria-invalid={!valid}
          aria-required={required || labelProps?.required}
          aria-describedby={props['aria-describedby']}
          name={props.name}
          placeholder={placeholder}
          disabled={disabled}
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen knows where its user begins
          autoFocus={props.autoFocus}
          value={text}
          onChange={(event) => {
            // Typing needs focus, so a change without it is taken as autofill. An entry that
            // matches an option is chosen without opening the list; one that matches none leaves
            // text and choice as they were.
            if (document.activeElement === event.target) {
              setText(event.target.value);
              listbox.open();
            } else {
              const filledIn = findFilledIn(event.target.value);
              if (filledIn !== undefined) choose(filledIn);
            }
            inputProps?.onChange?.(event);
          }}
          onKeyDown={handleKey}
          onFocus={(event) => {
            // Selects the text so that the first key typed replaces the old choice.
            event.target.select();
            inputProps?.onFocus?.(event);
          }}
          onClick={(event) => {
            if (!isOpen) listbox.open(selectedIndex);
            inputProps?.onClick?.(event);
          }}
          onBlur={(event) => {
            props.onBlur?.();
            // Tab takes the highlighted option, but a press outside doesn't, since the user may
            // have only been looking through the list.
            if (isOpen && highlighted >= 0 && !leftByPointer.current) chooseAt(highlighted);
            else {
              listbox.close();
              settle();
            }
            inputProps?.onBlur?.(event);
          }}
        />
        <DropdownControls disabled={disabled} loading={props.loading}>
          <ComboboxToggleButton
            isOpen={isOpen}
            disabled={disabled}
            menuId={listbox.menuId}
            onClick={() => {
              if (isOpen) listbox.close();
              else {
                // The input handles the keys of the list, so it must have the focus when the list
                // opens from the button.
                inputRef.current?.focus();
                listbox.open(selectedIndex);
              }
            }}
          />
        </DropdownControls>
        <SelectMenu listbox={listbox} labelId={labelId} setMenu={setMenu} style={menuStyle}>
          <SelectOptions
            listbox={listbox}
            options={flat}
            groups={groups}
            getLabel={getLabel}
            selected={selected}
            color={color}
            onChoose={chooseAt}
          />
        </SelectMenu>
      </div>
    </div>
  );
}
