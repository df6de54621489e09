/*
 * Lists payments in short, each with a button that leads to its line and one that clears it. The
 * list sorts what it is given and draws as much of it as useDrawnSoFar hands out. Neither button
 * changes anything here: they dispatch to the worksheet store, and the list follows when its
 * parent passes new items.
 */
import { memo, type MouseEvent } from 'react';
import { dispatch } from '@/core/global';
import { buttonOutset } from '@/core/theme';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useDrawnSoFar } from '@/ui-kit/lists/useDrawnSoFar';
import { makeStyles } from '@/ui-kit/style';
import { getRecipientDisplayName } from '../../model/recipient';
import { worksheetLineL10n as texts } from '../../texts/worksheetLineTexts';
import type { WorksheetItemView } from '../model/worksheetView';
import { WorksheetActions } from '../state/worksheetsSlice';
import { PaymentSummary } from '../views/PaymentSummary';
import { sortItems } from './groupWorksheetItems';

const useStyles = makeStyles((theme) => ({
  list: {
    'margin': 0,
    'padding': 0,
    'listStyle': 'none',
    'overflowWrap': 'anywhere',
    '& > li + li': { marginTop: theme.spacing(1), paddingTop: theme.spacing(2), borderTop: `1px solid ${theme.palette.grey.light}` },
  },
  refused: { color: theme.palette.error.main },
  // The words, not the room around them, begin where the payment does.
  actions: { display: 'flex', marginLeft: buttonOutset },
}));

/** One payment in short, with the way to its line. */
const WorksheetRecipientSummary = memo(function WorksheetRecipientSummary({ item }: { item: WorksheetItemView }) {
  const classes = useStyles();
  const name = getRecipientDisplayName(item.destination);
  // The list carries tabIndex -1 for this: a script can focus it, while the Tab key doesn't stop
  // there.
  const remove = ({ currentTarget }: MouseEvent<HTMLElement>) => {
    // The button goes with its line; by keyboard one goes on from the list.
    currentTarget.closest('ul')?.focus();
    // Comes after the focus has moved, while the button still stands inside the list and closest
    // can find it.
    dispatch(WorksheetActions.resetWorksheetItem(item));
  };
  return (
    <li>
      <PaymentSummary item={item} className={item.status === 'ERROR' && !item.hasChanged ? classes.refused : undefined} />
      <div className={classes.actions}>
        <TextButton aria-label={`${texts.editRecipient} ${name}`} onClick={() => dispatch(WorksheetActions.findItem(item))}>
          {texts.editRecipient}
        </TextButton>
        <TextButton aria-label={`${texts.deleteRecipient} ${name}`} onClick={remove}>
          {texts.deleteRecipient}
        </TextButton>
      </div>
    </li>
  );
});

/** Each payment that would be made now. */
export function WorksheetRecipientList({ items }: { items: readonly WorksheetItemView[] }) {
  // The call of useDrawnSoFar inside the markup is a hook like this one, so no early return for an
  // empty list may be put between them.
  const classes = useStyles();
  return (
    <ul tabIndex={-1} className={classes.list}>
      {useDrawnSoFar(sortItems(items)).map((item) => (
        <WorksheetRecipientSummary key={item.destination.id} item={item} />
      ))}
    </ul>
  );
}
