/*
 * Lets the customer search for people and, in a split, shows those already chosen as chips above
 * the field. Search text, selection and the marked chip belong to the parent; this component only
 * reports changes and moves the browser's focus to match. The marked chip and the field exclude
 * each other: marking a chip focuses it, and focusing the field clears the mark. Enter leads from
 * the field into the hits, which the choice list draws under a shared id.
 */
import { X } from 'lucide-react';
import { useEffect, useRef, type KeyboardEvent } from 'react';
import { ButtonBase } from '@/ui-kit/buttons/ButtonBase';
import { SearchBar } from '@/ui-kit/forms/SearchBar';
import { Icon } from '@/ui-kit/icons/Icon';
import { cx, makeStyles } from '@/ui-kit/style';
import { selectRecipientTexts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';
import { getChoiceName, type RecipientChoice } from './choices';

/**
 * The select step also looks the field up by this id, to give it the focus back after adding
 * somebody to a split.
 */
export const SEARCH_INPUT_ID = 'recipientSelectInput';
/** Around whom the search has found. */
export const HITS_ID = 'recipientHits';

/** No name or token begins with a blank or holds a line break. */
const filterSearchText = (text: string): string => text.replace(/[\r\n\t]/g, ' ').trimStart();

interface RecipientSearchBoxProps {
  /** The people of a split, each with a chip. */
  selected: RecipientChoice[];
  /**
   * Id of the marked chip, undefined while none is. It is a choice's id and the DOM id of its
   * button at once.
   */
  focusedId: string | undefined;
  setFocusedId: (id: string | undefined) => void;
  search: string;
  setSearch: (search: string) => void;
  onUnselect: (choice: RecipientChoice) => void;
}

const useStyles = makeStyles((theme) => ({
  box: { display: 'flex', flexDirection: 'column', gap: theme.spacing(2) },
  chips: { display: 'flex', flexWrap: 'wrap', gap: theme.spacing(1), margin: 0, padding: 0, listStyle: 'none' },
  chip: {
    'borderColor': theme.palette.grey.main,
    'boxShadow': 'none',
    'padding': theme.spacing(1, 2),
    '&.selected': { background: theme.palette.primary.main, color: theme.palette.primary.contrastText },
  },
}));

export function RecipientSearchBox({
  selected,
  focusedId,
  setFocusedId,
  search,
  setSearch,
  onUnselect,
}: RecipientSearchBoxProps) {
  const classes = useStyles();
  const input = useRef<HTMLInputElement>(null);

  // Focus can move only after the chip has been rendered, so it follows the state here instead of
  // being set in the handlers.
  useEffect(() => {
    if (focusedId) document.getElementById(focusedId)?.focus();
  }, [focusedId]);

  // The chip that had the focus disappears, so the focus goes to the field; otherwise a keyboard
  // user would lose their place.
  const remove = (choice: RecipientChoice) => {
    onUnselect(choice);
    input.current?.focus();
  };
  // Also removes a chip that was reached with Tab and isn't marked.
  const onChipKey = (event: KeyboardEvent, choice: RecipientChoice) => {
    if (event.key === 'Backspace' || event.key === 'Delete') remove(choice);
  };

  return (
    <div className={classes.box}>
      {selected.length > 0 && (
        <ul className={classes.chips}>
          {selected.map((choice) => {
            const name = getChoiceName(choice);
            // The first click marks the chip and the second removes it; the label for screen
            // readers changes along with that.
            const isFocused = choice.id === focusedId;
            return (
              <li key={choice.id}>
                <ButtonBase
                  id={choice.id}
                  className={cx('zelle-chip', isFocused && 'selected', classes.chip)}
                  aria-label={isFocused ? say(selectRecipientTexts.deleteRecipient, { name }) : name}
                  onClick={() => (isFocused ? remove(choice) : setFocusedId(choice.id))}
                  onKeyDown={(event) => onChipKey(event, choice)}
                >
                  {name}
                  {isFocused && <Icon icon={X} size="sm" />}
                </ButtonBase>
              </li>
            );
          })}
        </ul>
      )}
      <SearchBar
        id={SEARCH_INPUT_ID}
        inputClassName="zelle-recipient-search-input"
        innerRef={input}
        block
        autoFocus
        autoComplete="off"
        placeholder={say(selectRecipientTexts.placeholder)}
        aria-label={say(selectRecipientTexts.placeholder)}
        value={search}
        onChange={(event) => setSearch(filterSearchText(event.currentTarget.value))}
        onFocus={() => setFocusedId(undefined)}
        onKeyDown={(event) => {
          // Backspace in an empty field marks the last chip, and a second one, now pressed on that
          // chip, removes it. Without chips the id is undefined and nothing happens.
          if (event.key === 'Backspace' && !search) setFocusedId(selected.at(-1)?.id);
          const hit = event.key === 'Enter' && document.querySelector<HTMLElement>(`#${HITS_ID} button`);
          if (!hit) return;
          // Nobody is chosen unread, nor left out by going on without them.
          event.preventDefault();
          // Only moves the focus to the first hit; it takes another press to choose that person.
          hit.focus();
        }}
      />
    </div>
  );
}
