import type { UnknownAction } from 'redux';
import type { SourceOption, WorksheetTemplate } from '@/api/money-movement';
import { WorksheetStatus, type SplitType } from '@/api/money-movement-values';
import { ActionType } from '@/core/actions';
import type { RootState } from '@/core/global';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { findById } from '../../model/recipient';
import { settleSplit } from '../deposits/settleSplit';
import { shareGlobals } from '../model/worksheetGlobals';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';
import type { RecurrenceValues } from '../recurrence/recurringModel';
import { entryFields, isSameEntry, mergeWorksheets } from './mergeWorksheets';
import { startEditing } from './startEditing';

interface CommonValues {
  source?: string;
  date?: string;
}

export interface WorksheetsState {
  templates?: WorksheetTemplate[];
  /** The batch being filled in. */
  currentWorksheet?: WorksheetView;
  /** The same as it was last read or saved. */
  originalWorksheet?: WorksheetView;
  /** Why there is none: its last reading failed. */
  failure?: unknown;
  /** A batch is on its way, and will take the place of the one in view. */
  awaited?: { template?: WorksheetTemplate };
  /** Chosen in one place, to be copied into all payments. */
  common?: CommonValues;
  /** The line that the customer was just led to, by who is paid. */
  sought?: { destinationId: string };
  /** How often the batch is to go out, as it was chosen last: its model is absent while something is missing. */
  rhythm?: RecurrenceValues;
}

export const WorksheetActionTypes = {
  FetchTemplates: 'FETCH_TEMPLATES',
  FetchTemplatesFulfilled: 'FETCH_TEMPLATES_FULFILLED',
  FetchTemplatesRejected: 'FETCH_TEMPLATES_REJECTED',
  FetchWorksheet: 'FETCH_WORKSHEET',
  FetchWorksheetRejected: 'FETCH_WORKSHEET_REJECTED',
  TemplateSelected: 'worksheets/templateSelected',
  FetchTemplateDetailsFulfilled: 'worksheets/fetchTemplateDetailsFulfilled',
  MoneyMoved: 'worksheets/moneyMoved',
  RefetchCurrentWorksheetFulfilled: 'worksheets/refetchCurrentWorksheetFulfilled',
  EditWorksheetInitiated: 'worksheets/editWorksheetInitiated',
  WorksheetCreated: 'worksheets/worksheetCreated',
  WorksheetSaved: 'worksheets/worksheetSaved',
  WorksheetDeleted: 'worksheets/worksheetDeleted',
  AddItemToCurrentWorksheet: 'ADD_ITEM_TO_CURRENT_WORKSHEET',
  UpdateWorksheetItem: 'UPDATE_WORKSHEET_ITEM',
  UpdateWorksheetItems: 'UPDATE_WORKSHEET_ITEMS',
  UpdateWorksheetGlobalDescription: 'UPDATE_WORKSHEET_GLOBAL_DESCRIPTION',
  CommonValuesChosen: 'worksheets/commonValuesChosen',
  ItemSought: 'worksheets/itemSought',
  ResetWorksheetItem: 'RESET_WORKSHEET_ITEM',
  ResetAllWorksheetItems: 'RESET_ALL_WORKSHEET_ITEMS',
  SetCurrentWorksheetRecurring: 'SET_CURRENT_WORKSHEET_RECURRING',
  SetCurrentWorksheetRecurringModel: 'SET_CURRENT_WORKSHEET_RECURRING_MODEL',
  ClearWorksheets: 'CLEAR_WORKSHEETS',
} as const;

const Type = WorksheetActionTypes;

const itemFields = [...entryFields.flat(), 'sourceOptions', 'selected', 'expediteAwaits'] as const satisfies (keyof WorksheetItemView)[];
type WorksheetItemField = (typeof itemFields)[number];

/** Lines are told apart by who is paid. */
const updateItem = (item: WorksheetItemView, attr: WorksheetItemField, value: unknown) => ({
  type: Type.UpdateWorksheetItem,
  destinationId: item.destination.id,
  attr,
  value,
});

export const WorksheetActions = {
  /** Where no batch is in view, that of all payees follows: of the same kind as the batch before, if there was one. */
  fetchTemplates: (former?: WorksheetView) => ({ type: Type.FetchTemplates, former }),
  fetchTemplatesFulfilled: (payload: WorksheetTemplate[]) => ({ type: Type.FetchTemplatesFulfilled, payload }),
  fetchTemplatesRejected: (payload: unknown) => ({ type: Type.FetchTemplatesRejected, error: true, payload }),
  /** A batch or a template that the bank keeps. */
  fetchWorksheet: (id: number) => ({ type: Type.FetchWorksheet, id }),
  fetchWorksheetRejected: (payload: unknown) => ({ type: Type.FetchWorksheetRejected, error: true, payload }),
  templateSelected: (template: WorksheetTemplate | undefined) => ({ type: Type.TemplateSelected, template }),
  fetchTemplateDetailsFulfilled: (worksheet: WorksheetView | undefined) => ({
    type: Type.FetchTemplateDetailsFulfilled,
    worksheet,
  }),
  /** Balances and bills of the batch in view are old. */
  moneyMoved: () => ({ type: Type.MoneyMoved }),
  refetchCurrentWorksheetFulfilled: (payload: WorksheetView) => ({ type: Type.RefetchCurrentWorksheetFulfilled, payload }),
  /** A batch of which the bank has refused some payments comes back to be mended. */
  editWorksheetInitiated: (payload: WorksheetView) => ({ type: Type.EditWorksheetInitiated, payload }),
  worksheetCreated: (worksheet: WorksheetView) => ({ type: Type.WorksheetCreated, worksheet }),
  worksheetSaved: (worksheet: WorksheetView) => ({ type: Type.WorksheetSaved, worksheet }),
  worksheetDeleted: (worksheet: WorksheetView) => ({ type: Type.WorksheetDeleted, worksheet }),
  addItemToCurrentWorksheet: (item: WorksheetItemView) => ({ type: Type.AddItemToCurrentWorksheet, item }),
  updateItemAmount: (item: WorksheetItemView, amount: number | undefined) => updateItem(item, 'amount', amount),
  updateItemDate: (item: WorksheetItemView, date: string | undefined) => updateItem(item, 'date', date),
  updateItemSource: (item: WorksheetItemView, sourceId: string | undefined) => updateItem(item, 'source', sourceId),
  updateItemSourceOptions: (item: WorksheetItemView, options: SourceOption[]) => updateItem(item, 'sourceOptions', options),
  awaitExpedite: (item: WorksheetItemView, from?: WorksheetItemView['expediteAwaits']) => updateItem(item, 'expediteAwaits', from),
  /** Pays it faster, or not; the date follows. */
  updateItemExpedited: (item: WorksheetItemView, expedited: boolean) => updateItem(item, 'expedited', expedited),
  updateItemMemo: (item: WorksheetItemView, memo: string) => updateItem(item, 'memo', memo || undefined),
  updateItemSecondarySplitAmount: (item: WorksheetItemView, amount: number | undefined) =>
    updateItem(item, 'secondarySplitAmount', amount),
  updateItemSecondarySplitPercent: (item: WorksheetItemView, percent: number | undefined) =>
    updateItem(item, 'splitPercent', percent),
  updateItemSecondarySplitType: (item: WorksheetItemView, type: SplitType) => updateItem(item, 'splitType', type),
  excludeItem: (item: WorksheetItemView, isExcluded: boolean) => updateItem(item, 'excludeFromSubmit', isExcluded),
  updateItemSelected: (item: WorksheetItemView, isSelected: boolean) => updateItem(item, 'selected', isSelected),
  /** One account, one date or both for all payments. */
  updateAllItems: (values: CommonValues) => ({ type: Type.UpdateWorksheetItems, values }),
  chooseCommonValues: (common: CommonValues) => ({ type: Type.CommonValuesChosen, common }),
  updateGlobalDescription: (description: string) => ({ type: Type.UpdateWorksheetGlobalDescription, description }),
  /** Leads to the line of a payment. */
  findItem: ({ destination }: WorksheetItemView) => ({ type: Type.ItemSought, destinationId: destination.id }),
  /** Takes one payment out of the batch; its payee stays. */
  resetWorksheetItem: ({ destination }: WorksheetItemView) => ({ type: Type.ResetWorksheetItem, destinationId: destination.id }),
  resetAllWorksheetItems: () => ({ type: Type.ResetAllWorksheetItems }),
  setCurrentWorksheetRecurring: (recurring: boolean) => ({ type: Type.SetCurrentWorksheetRecurring, recurring }),
  /** The model of what was chosen, absent while that is not complete. */
  setCurrentWorksheetRecurringModel: (recurringModel: WorksheetView['recurringModel'], rhythm?: RecurrenceValues) => ({
    type: Type.SetCurrentWorksheetRecurringModel,
    recurringModel,
    rhythm,
  }),
  /** On coming and on going: no batch outlives its page. */
  clearWorksheets: () => ({ type: Type.ClearWorksheets }),
};

type WorksheetAction =
  | ReturnType<(typeof WorksheetActions)[keyof typeof WorksheetActions]>
  | { type: typeof ActionType.PROFILE_SELECTED };

/** What an employee's second account gets hangs on all of them. */
const splitFields: readonly WorksheetItemField[] = ['amount', 'secondarySplitAmount', 'splitPercent', 'splitType'];

/** What the line becomes, without the mark that it was edited. */
function applyChange(item: WorksheetItemView, attr: WorksheetItemField, value: unknown): WorksheetItemView {
  const { source, earliestScheduleDate } = item;
  if (attr === 'source') {
    const next = findById(item.sourceOptions, value);
    if (next?.id === source?.id) return item;
    // Another account has its own ways to pay faster, or none.
    return { ...item, source: next, expedited: false, expediteAwaits: undefined, date: item.expedited ? earliestScheduleDate : item.date };
  }
  if (attr === 'sourceOptions') {
    const sourceOptions = value as SourceOption[];
    return { ...item, sourceOptions, source: findById(sourceOptions, source?.id) };
  }
  if (attr === 'expedited') {
    const date = value ? source?.expeditedOption?.earliestScheduleDate : earliestScheduleDate;
    return { ...item, expedited: Boolean(value), expediteAwaits: undefined, date };
  }
  // On a tablet that is turned, only the payees who are picked keep their lines.
  const changed = { ...item, [attr]: value, ...(attr === 'amount' && value ? { selected: true } : {}) };
  return splitFields.includes(attr) ? settleSplit(changed) : changed;
}

function changeItem(item: WorksheetItemView, attr: WorksheetItemField, value: unknown): WorksheetItemView {
  // What is paid stays as it is.
  if (item.status === WorksheetStatus.Scheduled) return item;
  const changed = applyChange(item, attr, value);
  if (attr === 'selected' || attr === 'expediteAwaits') return changed;
  const isSame = changed === item || sameValue(item[attr] || undefined, changed[attr] || undefined);
  return isSame ? item : { ...changed, hasChanged: true };
}

/** What is named and empty is taken away. */
function changeAll(item: WorksheetItemView, values: CommonValues): WorksheetItemView {
  const moved = 'source' in values ? changeItem(item, 'source', values.source) : item;
  // A faster payment keeps the day that the bank has set for it.
  return 'date' in values && !moved.expedited ? changeItem(moved, 'date', values.date) : moved;
}

/** The batch as it was loaded, without amounts. Who was picked or added since stays. */
function clearAll(worksheet: WorksheetView, original: WorksheetView | undefined): WorksheetView {
  const loaded = new Map(original?.items.map((item) => [item.destination.id, item]));
  const items = worksheet.items.map((item) => {
    if (item.status === WorksheetStatus.Scheduled) return item;
    const former = loaded.get(item.destination.id) ?? item;
    const values = Object.fromEntries(itemFields.map((field) => [field, former[field]]));
    const cleared = settleSplit({ ...item, ...values, selected: item.selected, amount: undefined });
    // The bank may keep an amount, or nothing yet of who was added.
    return { ...cleared, hasChanged: !isSameEntry(cleared, loaded.get(item.destination.id)) };
  });
  return shareGlobals({ ...worksheet, description: original?.description, items });
}

/** Puts another batch in place of the one before. */
function begin(state: WorksheetsState, worksheet: WorksheetView | undefined): WorksheetsState {
  const started = worksheet && startEditing(worksheet);
  return {
    ...state,
    currentWorksheet: started,
    originalWorksheet: started,
    failure: undefined,
    awaited: undefined,
    common: undefined,
    rhythm: undefined,
  };
}

/** The customer goes on with a template just saved. How often the payments are to go out the bank doesn't keep with it. */
function goOnWith(state: WorksheetsState, template: WorksheetView): WorksheetsState {
  const { recurring, recurringModel } = state.currentWorksheet ?? {};
  const next = begin(state, template);
  return { ...next, rhythm: state.rhythm, currentWorksheet: next.currentWorksheet && { ...next.currentWorksheet, recurring, recurringModel } };
}

/** A template that waits for approval can't be used yet. */
const isUsable = ({ template, status }: WorksheetView) => !(template && status === WorksheetStatus.Approval);

export function worksheetsReducer(state: WorksheetsState = {}, received: UnknownAction): WorksheetsState {
  const action = received as WorksheetAction;
  const { currentWorksheet } = state;
  const change = (values: Partial<WorksheetView>): WorksheetsState =>
    currentWorksheet ? { ...state, currentWorksheet: { ...currentWorksheet, ...values } } : state;
  const withItems = (edit: (item: WorksheetItemView) => WorksheetItemView) => change({ items: currentWorksheet?.items.map(edit) });
  switch (action.type) {
    case Type.FetchTemplates:
      return { ...state, failure: undefined, awaited: currentWorksheet ? state.awaited : {} };
    case Type.FetchWorksheet:
      return { ...state, failure: undefined, awaited: {} };
    case Type.TemplateSelected:
      return { ...state, awaited: { template: action.template } };
    case Type.FetchTemplatesFulfilled:
      return { ...state, templates: action.payload };
    case Type.FetchTemplatesRejected:
      return { ...state, failure: currentWorksheet ? undefined : action.payload };
    case Type.FetchWorksheetRejected:
      return { ...state, failure: currentWorksheet ? undefined : action.payload, awaited: undefined };
    case Type.FetchTemplateDetailsFulfilled:
      return begin(state, action.worksheet);
    case Type.EditWorksheetInitiated:
      return begin(state, action.payload);
    case Type.WorksheetCreated:
    case Type.WorksheetSaved:
      return isUsable(action.worksheet) ? goOnWith(state, action.worksheet) : begin(state, undefined);
    case Type.WorksheetDeleted:
      return begin(state, undefined);
    case Type.RefetchCurrentWorksheetFulfilled:
      if (!currentWorksheet) return state;
      return {
        ...state,
        currentWorksheet: mergeWorksheets(currentWorksheet, state.originalWorksheet, action.payload),
        originalWorksheet: startEditing(action.payload),
      };
    case Type.AddItemToCurrentWorksheet:
      return currentWorksheet
        ? { ...state, currentWorksheet: shareGlobals({ ...currentWorksheet, items: [...currentWorksheet.items, { ...action.item, hasChanged: true }] }) }
        : state;
    case Type.UpdateWorksheetItem:
      return withItems((item) =>
        item.destination.id === action.destinationId ? changeItem(item, action.attr, action.value) : item,
      );
    case Type.ItemSought:
      return { ...state, sought: { destinationId: action.destinationId } };
    case Type.ResetWorksheetItem:
      return withItems((item) => (item.destination.id === action.destinationId ? changeItem(item, 'amount', undefined) : item));
    case Type.UpdateWorksheetItems:
      return withItems((item) => changeAll(item, action.values));
    case Type.CommonValuesChosen:
      return { ...state, common: { ...state.common, ...action.common } };
    case Type.UpdateWorksheetGlobalDescription:
      return change({ description: action.description });
    case Type.ResetAllWorksheetItems:
      if (!currentWorksheet) return state;
      return { ...state, currentWorksheet: clearAll(currentWorksheet, state.originalWorksheet), common: undefined };
    case Type.SetCurrentWorksheetRecurring:
      return change({ recurring: action.recurring, recurringModel: action.recurring ? currentWorksheet?.recurringModel : undefined });
    case Type.SetCurrentWorksheetRecurringModel:
      return { ...change({ recurringModel: action.recurringModel }), rhythm: action.rhythm };
    case Type.ClearWorksheets:
    case ActionType.PROFILE_SELECTED:
      return {};
    default:
      return state;
  }
}

const getWorksheetsState = (state: RootState) => state.worksheets as WorksheetsState;
const getCurrentWorksheet = (state: RootState) => getWorksheetsState(state).currentWorksheet;

const hasWorksheetDescriptionChanged = ({ currentWorksheet, originalWorksheet }: WorksheetsState): boolean =>
  (currentWorksheet?.description || '') !== (originalWorksheet?.description || '');

/** Each takes the whole store's state. */
export const WorksheetSelectors = {
  getWorksheetsState,
  getCurrentWorksheet,
  /** What the bank asks of all payments; no key press changes it, so that no other line is drawn again. */
  getCurrentWorksheetMeta: (state: RootState) => getCurrentWorksheet(state)?.meta,
  /** Whether the batch differs from what was loaded or last saved. */
  hasWorksheetChanged(state: RootState): boolean {
    const worksheets = getWorksheetsState(state);
    const { currentWorksheet } = worksheets;
    if (!currentWorksheet) return false;
    return hasWorksheetDescriptionChanged(worksheets) || currentWorksheet.items.some(({ hasChanged }) => hasChanged);
  },
  /** Who leaves now loses something: an entry that differs from what was loaded, or payments that the bank has refused. */
  requirePrompt(state: RootState): boolean {
    const worksheets = getWorksheetsState(state);
    const { currentWorksheet, originalWorksheet } = worksheets;
    if (!currentWorksheet) return false;
    const originals = new Map(originalWorksheet?.items.map((item) => [item.destination.id, item]));
    return (
      currentWorksheet.status === WorksheetStatus.Error ||
      hasWorksheetDescriptionChanged(worksheets) ||
      currentWorksheet.items.some((item) => item.hasChanged && !isSameEntry(item, originals.get(item.destination.id)))
    );
  },
};
