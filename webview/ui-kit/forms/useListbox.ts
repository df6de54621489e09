import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { KeyboardEvent, RefObject } from 'react';
import { translateWithDefault } from '@/core/l10n';
import { getNextIndex, getTypedIndex } from './listMovement';

const LARGE_STEP = 5;
const TYPING_PAUSE = 500;

interface ListboxSettings {
  /** Base of the ids of the list and its items. */
  id: string;
  labels: readonly string[];
  isDisabled?(index: number): boolean;
  /** Whether the arrow keys go on at the other end of the list. */
  wraps?: boolean;
  /** Suggestions for a text that may be any: having none is nothing to speak of. */
  isOptional?: boolean;
}

export interface Listbox {
  isOpen: boolean;
  /** -1 for none. */
  highlighted: number;
  menuId: string;
  menuRef: RefObject<HTMLUListElement | null>;
  /** An element that reads out what is put into it. */
  statusRef: RefObject<HTMLSpanElement | null>;
  activeId: string | undefined;
  getItemId(index: number): string;
  open(highlighted?: number): void;
  close(): void;
  highlight(index: number): void;
  /** The item that lies `step` after another one. */
  stepFrom(index: number, step: number): number;
  /** The next item after another one that begins with what was typed lately. */
  findTyped(character: string, after: number): number;
  /** Arrow keys, Home and End in the open list; true when the key was one of them. */
  handleMoveKey(event: KeyboardEvent): boolean;
  announceChoice(label: string): void;
}

function describeCount(count: number, isOptional: boolean): string {
  if (count === 0) return isOptional ? '' : translateWithDefault('common.select.empty', 'No Options');
  if (count === 1) return translateWithDefault('common.select.available.one', '1 option. Move with the arrow keys, choose with Enter.');
  const text = '{{count}} options. Move with the arrow keys, choose with Enter.';
  return translateWithDefault('common.select.available', text, { count });
}

/** The keyboard, highlight and announcements that all the kit's lists of choices share. */
export function useListbox(settings: ListboxSettings): Listbox {
  const { id, labels, isDisabled, wraps = false, isOptional = false } = settings;
  const [isOpen, setOpen] = useState(false);
  const [highlighted, setHighlighted] = useState(-1);
  const menuRef = useRef<HTMLUListElement>(null);
  const statusRef = useRef<HTMLSpanElement>(null);
  const typed = useRef({ text: '', at: 0 });
  const count = labels.length;
  const current = highlighted < count ? highlighted : -1;

  const getItemId = useCallback((index: number) => `${id}-item-${index}`, [id]);
  const highlight = useCallback((index: number) => setHighlighted(index), []);

  useLayoutEffect(() => {
    const menu = menuRef.current;
    const item = isOpen && current >= 0 ? document.getElementById(getItemId(current)) : null;
    if (!menu || !item) return;
    // Only the list scrolls; the page around it stays where the user has it.
    const above = item.offsetTop - menu.scrollTop;
    const below = above + item.offsetHeight - menu.clientHeight;
    if (above < 0) menu.scrollTop += above;
    else if (below > 0) menu.scrollTop += below;
  }, [isOpen, current, getItemId]);

  useEffect(() => {
    const status = statusRef.current;
    if (!isOpen || !status) return;
    const text = describeCount(count, isOptional);
    status.textContent = text;
    // Who reads on past the closed list finds no options there, but the choice that was made.
    return () => {
      if (status.textContent === text) status.textContent = '';
    };
  }, [isOpen, count, isOptional]);

  const stepFrom = (index: number, step: number) => getNextIndex({ count, from: index, step, wraps, isDisabled });

  return {
    isOpen,
    highlighted: current,
    menuId: `${id}-menu`,
    menuRef,
    statusRef,
    activeId: isOpen && current >= 0 ? getItemId(current) : undefined,
    getItemId,
    open: (index = -1) => {
      setHighlighted(index);
      setOpen(true);
    },
    close: () => {
      setHighlighted(-1);
      setOpen(false);
    },
    highlight,
    stepFrom,
    findTyped: (character, after) => {
      const now = Date.now();
      const text = now - typed.current.at < TYPING_PAUSE ? typed.current.text + character : character;
      typed.current = { text, at: now };
      return getTypedIndex({ labels, typed: text, after, isDisabled });
    },
    handleMoveKey: (event) => {
      const step = event.shiftKey ? LARGE_STEP : 1;
      if (event.key === 'ArrowDown') setHighlighted(stepFrom(current, step));
      else if (event.key === 'ArrowUp') setHighlighted(stepFrom(current, -step));
      else if (event.key === 'Home') setHighlighted(getNextIndex({ count, from: -1, step: 1, isDisabled }));
      else if (event.key === 'End') setHighlighted(getNextIndex({ count, from: count, step: -1, isDisabled }));
      else return false;
      event.preventDefault();
      return true;
    },
    announceChoice: (label) => {
      const text = translateWithDefault('common.select.chosen', '{{label}} selected', { label });
      if (statusRef.current) statusRef.current.textContent = text;
    },
  };
}
