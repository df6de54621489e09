/*
 * Drives the worksheets state through the real store, with a sandbox bank answering the requests.
 * Each test first opens the page and waits for the batch of all payees, then dispatches what a
 * customer or a later reading would cause, and looks at the state, at a selector's answer or at
 * what was sent. The reducer holds two copies, the batch being edited and the batch as last read,
 * and much of what is tested here hangs on comparing them.
 */
import { expect, test } from 'vitest';
import { useBank } from '../../../../sandbox/useBank';
import { SplitType } from '@/api/money-movement-values';
import { dispatch, getState } from '@/core/global';
import { httpClient } from '@/core/rest';
import moneyMovementModule from '../../module';
import type { WorksheetItemView } from '../model/worksheetView';
import { canSaveWorksheetTemplate, saveWorksheetTemplate } from '../templates/templateServices';
import { WorksheetActions, WorksheetSelectors } from './worksheetsSlice';

const bank = useBank('customer', { modules: [moneyMovementModule] });

const current = () => WorksheetSelectors.getCurrentWorksheet(getState())!;
/**
 * Looked up afresh at each use: the reducer replaces a line that changes, so one held from before
 * shows old values.
 */
const lineOf = (name: string) => current().items.find(({ destination }) => destination.name === name)!;
const type = (name: string, amount: number | undefined) => dispatch(WorksheetActions.updateItemAmount(lineOf(name), amount));

async function openPage() {
  dispatch(WorksheetActions.fetchTemplates());
  // The action itself loads no batch into the state, it only notes that one is awaited. Until the
  // answer is in there is no current batch, hence the optional chaining in spite of the assertion
  // in current.
  await expect.poll(() => current()?.items.length).toBeGreaterThan(3);
}

test('what was typed and deleted again is no unsaved work', async () => {
  await openPage();
  type('Northern Grid', 10);
  expect(WorksheetSelectors.requirePrompt(getState())).toBe(true);
  type('Northern Grid', undefined);
  // Deleting the amount is a change too, so the line keeps its hasChanged mark. The prompt goes
  // away only because requirePrompt also compares the entry with the batch as it was loaded.
  expect(WorksheetSelectors.requirePrompt(getState())).toBe(false);
});

test('clearing all brings back what was loaded, without amounts, and keeps who was picked', async () => {
  await openPage();
  // Taken before anything is edited, since these are the values that clearing has to bring back.
  const { source, date } = lineOf('Northern Grid');
  type('Northern Grid', 10);
  dispatch(WorksheetActions.updateAllItems({ source: 'INTERNAL:1002', date: '2099-01-05' }));
  dispatch(WorksheetActions.updateItemSelected(lineOf('Northern Grid'), true));
  dispatch(WorksheetActions.resetAllWorksheetItems());
  expect(lineOf('Northern Grid')).toMatchObject({ source: { id: source?.id }, date, amount: undefined, selected: true });
  expect(WorksheetSelectors.requirePrompt(getState())).toBe(false);
  // A template keeps its amounts until it is saved without them.
  dispatch(WorksheetActions.fetchTemplateDetailsFulfilled({ ...current(), id: 5, items: current().items.map((item) => ({ ...item, amount: 10 })) }));
  dispatch(WorksheetActions.resetAllWorksheetItems());
  // The loaded copy has 10 in each line and the cleared one has none, so the lines count as
  // changed and the template can be saved without amounts.
  expect(WorksheetSelectors.hasWorksheetChanged(getState())).toBe(true);
});

test('reading the batch again after a bill was settled keeps amounts, and payees who were only just taken up', async () => {
  await openPage();
  // The bank knows no payee with this id, so the next reading comes without the line. It stays
  // because it isn't in the loaded batch either, which makes it an addition made here.
  const newcomer = { ...lineOf('Juniper Gas'), amount: 7, destination: { ...lineOf('Juniper Gas').destination, id: 'EXTERNAL:999', name: 'New' } };
  dispatch(WorksheetActions.addItemToCurrentWorksheet(newcomer));
  type('Northern Grid', 10);
  for (const name of ['Beacon Mobile', 'Harborlight Internet']) type(name, lineOf(name).ebill!.amountDue);
  // Both bills get their full amount, but only this one is settled at the bank. The other shows
  // that a bill still open is not marked.
  await httpClient.post(`/v3/mm/ebills/${lineOf('Beacon Mobile').ebill!.id}/file`, { reason: 'CASH' });
  const { sourceOptions } = current();
  dispatch(WorksheetActions.moneyMoved());
  // The merge takes the account list from the reading, so a new array tells that the reading has
  // arrived, even where the accounts in it are equal.
  await expect.poll(() => current().sourceOptions !== sourceOptions).toBe(true);
  expect(lineOf('Northern Grid')).toMatchObject({ amount: 10, hasChanged: true });
  expect(lineOf('New')).toMatchObject({ amount: 7, hasChanged: true });
  // An array given to toMatchObject must match in length too, so exactly one line may be marked.
  // Its amount was typed here and outlasts the bill.
  expect(current().items.filter(({ isBillSettled }) => isBillSettled)).toMatchObject([{ amount: 10.1, destination: { name: 'Beacon Mobile' } }]);
});

test('a batch that is read again takes in what others have changed, removed and added, and keeps what was edited here', async () => {
  await openPage();
  const [grid, library, mobile, gas] = ['Northern Grid', 'City Library', 'Beacon Mobile', 'Juniper Gas'].map(lineOf) as [WorksheetItemView, WorksheetItemView, WorksheetItemView, WorksheetItemView];
  const stored = { ...current(), id: 5, items: [{ ...grid, amount: 10 }, { ...library, amount: 20 }, { ...mobile, amount: 30 }] };
  dispatch(WorksheetActions.fetchTemplateDetailsFulfilled(stored));
  type('Northern Grid', 11);
  dispatch(WorksheetActions.updateItemMemo(lineOf('City Library'), 'Fine'));
  dispatch(WorksheetActions.updateItemDate(lineOf('City Library'), '2020-01-06'));
  const others = { ...stored, description: 'Bills', items: [{ ...grid, amount: 12, memo: 'Meter 7' }, { ...library, amount: 21 }, { ...gas, amount: 40 }] };
  dispatch(WorksheetActions.refetchCurrentWorksheetFulfilled(others));
  // A second reading doesn't take the others' changes for those made here.
  dispatch(WorksheetActions.refetchCurrentWorksheetFulfilled({ ...others, items: others.items.map((item) => ({ ...item, amount: 1 })) }));
  expect(current().description).toBe('Bills');
  // After the first reading City Library has 21, both here and in the loaded copy, which that
  // reading replaced. So 21 is no edit, and the second reading's 1 wins. Northern Grid has 11
  // against a loaded 12 and keeps it. Its memo is a group of its own and comes from the others.
  // Beacon Mobile was not edited here and goes, Juniper Gas comes in.
  expect(current().items.map(({ destination, amount, memo }) => [destination.name, amount, memo])).toEqual([
    ['Northern Grid', 11, 'Meter 7'],
    ['City Library', 1, 'Fine'],
    ['Juniper Gas', 1, undefined],
  ]);
  // A day that is over by now moves on.
  expect(lineOf('City Library').date).toBe(library.earliestScheduleDate);
});

test('an answer for a page that was left fills nothing', async () => {
  await openPage();
  dispatch(WorksheetActions.fetchTemplates());
  dispatch(WorksheetActions.clearWorksheets());
  // Nothing is expected to happen, so there is no state to poll for: the pause gives a late answer
  // time to do its harm.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(getState().worksheets).toEqual({});
});

test('a template keeps all lines: those without an account too, and how a pay is shared', async () => {
  await openPage();
  const split: Partial<WorksheetItemView> = { amount: 100, secondarySplitAmount: 25, splitPercent: 25, splitType: SplitType.Percent };
  const [first, second, ...others] = current().items;
  const items = [{ ...first!, source: undefined, amount: undefined, secondarySplitAmount: 30 }, { ...second!, ...split, date: '2099-01-05' }, ...others];
  const saved = await saveWorksheetTemplate({ ...current(), name: 'Bills', items });
  const { body } = bank.requests('POST /v3/mm/worksheets')[0] as { body: any };
  expect(body).toMatchObject({ template: true, name: 'Bills' });
  expect(body.items).toHaveLength(items.length);
  expect(body.items[0]).not.toHaveProperty('source');
  expect(body.items[0]).toMatchObject({ attributes: [{ name: 'splitAmount', value: '30' }, { name: 'splitType', value: 'AMOUNT' }] });
  // Just two attributes may be sent: the percentage and its type, not the amount of 25 that goes
  // with them.
  expect(body.items[1]).toMatchObject({ attributes: [{ name: 'splitPercent', value: '25' }, { name: 'splitType', value: 'PERCENT' }] });
  // The saved line has that amount all the same: 25 percent of 100.
  expect(saved.items[1]).toMatchObject({ date: '2099-01-05', secondarySplitAmount: 25 });
});

test('payments that repeat still do so once they are kept as a template', async () => {
  await openPage();
  const model = { frequency: 'EVERY_WEEK', endOption: 'INDEFINITE' };
  dispatch(WorksheetActions.setCurrentWorksheetRecurring(true));
  dispatch(WorksheetActions.setCurrentWorksheetRecurringModel(model));
  // The bank's answer doesn't tell.
  dispatch(WorksheetActions.worksheetSaved({ ...current(), id: 5, recurring: undefined, recurringModel: undefined }));
  // Both values are carried over from the batch in view. Taken from the saved one, they would be
  // undefined and the series would be lost.
  expect(current()).toMatchObject({ id: 5, recurring: true, recurringModel: model });
});

test('a batch of which the bank has refused payments is not a template to be changed', async () => {
  await openPage();
  const batch = { ...current(), id: 5 };
  expect(canSaveWorksheetTemplate(batch)).toBe(true);
  // Id and lines are the same as above, so the status alone decides.
  expect(canSaveWorksheetTemplate({ ...batch, status: 'ERROR' })).toBe(false);
});
