/*
 * Offers the payees that the bank's default batch of the same transfer method and destination type
 * contains and the batch in view lacks. The default batch is fetched in the background, reduced to
 * the missing payees, sorted and shown in a select. The button dispatches the chosen line to the
 * worksheets slice, and the line counts as present once it comes back in the `worksheet` prop.
 * Nothing is saved here: the addition is an edit like any other.
 */
import { useState } from 'react';
import { dispatch } from '@/core/global';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { Select } from '@/ui-kit/forms/Select';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError } from '@/ui-kit/notifications';
import { makeStyles } from '@/ui-kit/style';
import { getRecipientDisplayName } from '../../model/recipient';
import { worksheetTemplateL10n } from '../../texts/worksheetTemplateTexts';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';
import { sortItems } from '../page/groupWorksheetItems';
import { WorksheetActions } from '../state/worksheetsSlice';
import { fetchDefaultWorksheet } from './templateServices';

const texts = worksheetTemplateL10n.add;

const useStyles = makeStyles((theme) => ({
  card: { marginBottom: theme.spacing(2) },
  row: { 'display': 'flex', 'flexWrap': 'wrap', 'alignItems': 'flex-end', 'gap': theme.spacing(2), '& > :first-child': { flex: '1 1 12rem', minWidth: 0 } },
}));

/** Takes one more payee into what the bank keeps. */
export function TemplateAddRecipient({ worksheet }: { worksheet: WorksheetView }) {
  const classes = useStyles();
  const [chosen, setChosen] = useState<WorksheetItemView | null>();
  const { id, items, provider, destinationType, sourceOptions } = worksheet;
  const transferMethod = provider?.transferMethod;
  // Without a transfer method or destination type there is no kind to ask for, so the result stays
  // undefined and nothing is offered.
  const [all] = useAsync(
    async () => (transferMethod && destinationType ? fetchDefaultWorksheet({ transferMethod, destinationType }) : undefined),
    // Whenever the bank has answered the batch anew, there may be new payees too.
    { watchers: [id, transferMethod, destinationType, sourceOptions], onError: (error) => notifyError({ message: error }) },
  );
  // Payees are matched by destination id, not by line id. With 1 and 2 in the batch and 1, 2 and 3
  // in the answer, only 3 is offered; once 3 is added, this filter drops it without another
  // request.
  const known = new Set(items.map(({ destination }) => destination.id));
  const candidates = sortItems(all?.items.filter(({ destination }) => !known.has(destination.id)) ?? []);
  // Covers the time before the answer, a failed request and a batch that already has everybody. It
  // has to stay below the hooks, which must run on each render.
  if (!candidates.length) return null;

  const add = () => {
    // The line is marked as selected whatever the default batch says. Clearing the choice
    // afterwards disables the button, so the same payee isn't added twice.
    if (chosen) dispatch(WorksheetActions.addItemToCurrentWorksheet({ ...chosen, selected: true }));
    setChosen(null);
  };
  return (
    <Card className={classes.card}>
      <div className={classes.row}>
        <div>
          <Select<WorksheetItemView>
            id="templateRecipient"
            label={texts.label}
            placeholder={texts.placeholder}
            options={candidates}
            fieldValue={({ destination }) => destination.id}
            optionLabel={({ destination }) => getRecipientDisplayName(destination)}
            value={candidates.find(({ destination }) => destination.id === chosen?.destination.id) ?? null}
            onChange={setChosen}
          />
        </div>
        <OutlinedButton disabled={!chosen} onClick={add}>
          {texts.btn}
        </OutlinedButton>
      </div>
    </Card>
  );
}
