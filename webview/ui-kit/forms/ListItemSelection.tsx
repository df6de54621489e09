/*
 * Ties a checkbox to the selection shared through `useSelection`. No state is kept here: the tick
 * is worked out from the shared list at each drawing, and a change hands back a whole new list.
 */
import { useSelection } from '@/ui-kit/lists/SelectionContext';
import { Checkbox } from './Checkbox';
import { sameId } from './sameId';

export interface ListItemSelectionProps {
  /** The id of the row's item. */
  id: string | number;
  checkboxAriaLabel?: string;
}

/** The box that selects a row of a selectable list. */
export function ListItemSelection({ id, checkboxAriaLabel }: ListItemSelectionProps) {
  // Entries are matched with `sameId`. Unticking drops every match; ticking appends the id as
  // given, not the string that the checkbox gets.
  const { selected, updateSelected } = useSelection();
  return (
    <div className="list-item-selection d-flex flex-column p-3">
      <div className="checkbox-container d-flex flex-grow-1">
        <Checkbox
          id={String(id)}
          className="align-self-center mb-0"
          inputProps={{ 'aria-label': checkboxAriaLabel }}
          checked={selected.some((entry) => sameId(entry, id))}
          onChange={(_event, checked) =>
            updateSelected(checked ? [...selected, id] : selected.filter((entry) => !sameId(entry, id)))
          }
        />
      </div>
    </div>
  );
}
