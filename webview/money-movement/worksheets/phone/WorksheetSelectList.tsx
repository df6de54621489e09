/*
 * Lists the payees of a batch with a switch each, so that the customer can pick who is paid. A
 * switch holds no state of its own: it dispatches the change to the store, and the new worksheet
 * comes back through the props. The list is sorted once per set of items and drawn by way of
 * useDrawnSoFar. The button to go on is passed in as children and stands below the list in the
 * same card.
 */
import { memo, useMemo, type ReactNode } from 'react';
import { dispatch } from '@/core/global';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { Card } from '@/ui-kit/layout/Card';
import { cardRowStyles } from '@/ui-kit/lists/cardRowStyles';
import { useDrawnSoFar } from '@/ui-kit/lists/useDrawnSoFar';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { getRecipientDisplayName } from '../../model/recipient';
import { RecipientAvatar } from '../../recipients/list/RecipientAvatar';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';
import { aboveActionBar } from '../page/ActionBar';
import { sortItems } from '../page/groupWorksheetItems';
import { WorksheetActions } from '../state/worksheetsSlice';

const useStyles = makeStyles((theme) => {
  const { row, name, detail } = cardRowStyles(theme);
  return {
    list: { margin: 0, padding: 0, listStyle: 'none', '& > li + li': { borderTop: `1px solid ${theme.palette.grey.light}` } },
    // Large text moves the switch below the name.
    row: {
      ...row,
      'flexWrap': 'wrap',
      'rowGap': 0,
      'minHeight': theme.pxToRem(64),
      'cursor': 'pointer',
      '& > .toggle': { marginLeft: 'auto' },
    },
    facts: { flex: `1 1 ${theme.pxToRem(100)}`, minWidth: 0, overflowWrap: 'anywhere' },
    name,
    detail,
  };
});

/** "(Northern Grid - 4711)" */
function describe({ name, nickname, employeeId }: WorksheetItemView['destination']): string {
  // The name is added only beside a nickname. A nickname with the name Northern Grid and the
  // number 4711 gives both facts, joined by a dash; without a nickname only "(4711)" is left.
  const facts = [nickname && name, employeeId].filter(Boolean).join(' - ');
  // With neither fact the empty text is returned as it is, so no empty brackets appear.
  return facts && `(${facts})`;
}

/**
 * Memoized, so that flipping one switch needn't draw the whole list again. That works as long as
 * the store keeps the item objects of the untouched payees.
 */
const SelectItem = memo(function SelectItem({ item }: { item: WorksheetItemView }) {
  const classes = useStyles();
  // Ties the label to its switch, which makes the whole row clickable. It is built from the
  // payee's id, so a payee must not appear twice in the list.
  const id = `select_${item.destination.id}`;
  const name = getRecipientDisplayName(item.destination);
  return (
    <li>
      <label className={classes.row} htmlFor={id}>
        <RecipientAvatar name={name} />
        <span className={classes.facts}>
          <span className={classes.name}>
            {name} <Text weight="light">{describe(item.destination)}</Text>
          </span>{' '}
          {item.ebill && <span className={classes.detail}>{payMultipleL10n.recipient.ebillDue(item.ebill)}</span>}
        </span>
        <Toggle
          id={id}
          checked={Boolean(item.selected)}
          onChange={({ target }) => dispatch(WorksheetActions.updateItemSelected(item, target.checked))}
        />
      </label>
    </li>
  );
});

interface WorksheetSelectListProps {
  worksheet: WorksheetView;
  /** The way on. */
  children: ReactNode;
}

/** Who is to be paid this time. */
export function WorksheetSelectList({ worksheet, children }: WorksheetSelectListProps) {
  const classes = useStyles();
  // Sorted again only when the items change, which also keeps the same array for useDrawnSoFar
  // between other renders.
  const items = useMemo(() => sortItems(worksheet.items), [worksheet.items]);
  return (
    <Card noGutters>
      <ul className={cx(aboveActionBar, classes.list)}>
        {useDrawnSoFar(items).map((item) => (
          <SelectItem key={item.destination.id} item={item} />
        ))}
      </ul>
      {children}
    </Card>
  );
}
