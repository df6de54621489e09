import type { UnknownAction } from 'redux';
import type { WorksheetTemplate } from '@/api/money-movement';
import { ActionType } from '@/core/actions';
import type { RootState } from '@/core/global';
import { findById } from '../../model/recipient';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';
import { startEditing } from './startEditing';

export interface WorksheetsState {
  templates?: WorksheetTemplate[];
  /** The batch being filled in. */
  currentWorksheet?: WorksheetView;
  /** Its last reading failed: the page offers to read again. */
  isUnavailable?: boolean;
}

export const WorksheetActionTypes = {
  FetchTemplates: 'FETCH_TEMPLATES',
  FetchTemplatesFulfilled: 'FETCH_TEMPLATES_FULFILLED',
  FetchTemplatesRejected: 'FETCH_TEMPLATES_REJECTED',
  TemplateSelected: 'worksheets/templateSelected',
  FetchTemplateDetailsFulfilled: 'worksheets/fetchTemplateDetailsFulfilled',
  RefetchCurrentWorksheetFulfilled: 'worksheets/refetchCurrentWorksheetFulfilled',
  EditWorksheetInitiated: 'worksheets/editWorksheetInitiated',
  UpdateWorksheetItem: 'UPDATE_WORKSHEET_ITEM',
  UpdateWorksheetItems: 'UPDATE_WORKSHEET_ITEMS',
  ResetAllWorksheetItems: 'RESET_ALL_WORKSHEET_ITEMS',
  ClearWorksheets: 'CLEAR_WORKSHEETS',
} as const;

const Type = WorksheetActionTypes;

type ItemField = 'amount' | 'date' | 'source' | 'memo';

/** Lines are told apart by who is paid. */
const updateItem = (item: WorksheetItemView, attr: ItemField, value: unknown) => ({
  type: Type.UpdateWorksheetItem,
  destinationId: item.destination.id,
  attr,
  value,
});

export const WorksheetActions = {
  fetchTemplates: () => ({ type: Type.FetchTemplates }),
  fetchTemplatesFulfilled: (payload: WorksheetTemplate[]) => ({ type: Type.FetchTemplatesFulfilled, payload }),
  fetchTemplatesRejected: (payload: unknown) => ({ type: Type.FetchTemplatesRejected, error: true, payload }),
  templateSelected: (template: WorksheetTemplate | undefined) => ({ type: Type.TemplateSelected, template }),
  fetchTemplateDetailsFulfilled: (worksheet: WorksheetView | undefined) => ({
    type: Type.FetchTemplateDetailsFulfilled,
    worksheet,
  }),
  refetchCurrentWorksheetFulfilled: (payload: WorksheetView) => ({ type: Type.RefetchCurrentWorksheetFulfilled, payload }),
  /** A batch of which the bank has refused some payments comes back to be mended. */
  editWorksheetInitiated: (payload: WorksheetView) => ({ type: Type.EditWorksheetInitiated, payload }),
  updateItemAmount: (item: WorksheetItemView, amount: number | undefined) => updateItem(item, 'amount', amount),
  updateItemDate: (item: WorksheetItemView, date: string | undefined) => updateItem(item, 'date', date),
  updateItemSource: (item: WorksheetItemView, sourceId: string | undefined) => updateItem(item, 'source', sourceId),
  updateItemMemo: (item: WorksheetItemView, memo: string) => updateItem(item, 'memo', memo || undefined),
  /** One account, one date or both for all payments. */
  updateAllItems: (values: { source?: string; date?: string }) => ({ type: Type.UpdateWorksheetItems, values }),
  resetAllWorksheetItems: () => ({ type: Type.ResetAllWorksheetItems }),
  /** On coming and on going: no batch outlives its page. */
  clearWorksheets: () => ({ type: Type.ClearWorksheets }),
};

type WorksheetAction =
  | ReturnType<(typeof WorksheetActions)[keyof typeof WorksheetActions]>
  | { type: typeof ActionType.PROFILE_SELECTED };

function changeItem(item: WorksheetItemView, attr: ItemField, value: unknown): WorksheetItemView {
  // What is paid stays as it is.
  if (item.status === 'SCHEDULED') return item;
  if (attr !== 'source') return (item[attr] || undefined) === (value || undefined) ? item : { ...item, [attr]: value, hasChanged: true };
  const source = findById(item.sourceOptions, value);
  if (source?.id === item.source?.id) return item;
  // Another account has its own ways to pay faster, or none.
  const date = item.expedited ? item.earliestScheduleDate : item.date;
  return { ...item, source, expedited: false, date, hasChanged: true };
}

function changeAll(item: WorksheetItemView, { source, date }: { source?: string; date?: string }): WorksheetItemView {
  const moved = source ? changeItem(item, 'source', source) : item;
  // A faster payment keeps the day that the bank has set for it.
  return date && !moved.expedited ? changeItem(moved, 'date', date) : moved;
}

/** What the bank answers now, with what the customer has typed since. */
function mergeWorksheets(current: WorksheetView, read: WorksheetView): WorksheetView {
  const typed = new Map(current.items.map((item) => [item.destination.id, item]));
  const known = new Set(read.items.map(({ destination }) => destination.id));
  const items = startEditing(read).items.map((item) => {
    const own = typed.get(item.destination.id);
    if (!own) return item;
    const { amount, date, source, sourceOptions, expedited, memo, hasChanged } = own;
    return { ...item, amount, date, source, sourceOptions, expedited, memo, hasChanged };
  });
  return { ...current, ...read, items: [...items, ...current.items.filter(({ destination }) => !known.has(destination.id))] };
}

export function worksheetsReducer(state: WorksheetsState = {}, received: UnknownAction): WorksheetsState {
  const action = received as WorksheetAction;
  const { currentWorksheet } = state;
  const withItems = (change: (item: WorksheetItemView) => WorksheetItemView): WorksheetsState =>
    currentWorksheet ? { ...state, currentWorksheet: { ...currentWorksheet, items: currentWorksheet.items.map(change) } } : state;
  switch (action.type) {
    case Type.FetchTemplates:
      return { ...state, isUnavailable: false };
    case Type.FetchTemplatesFulfilled:
      return { ...state, templates: action.payload };
    case Type.FetchTemplatesRejected:
      return { ...state, isUnavailable: true };
    case Type.FetchTemplateDetailsFulfilled:
      return { ...state, currentWorksheet: action.worksheet && startEditing(action.worksheet) };
    case Type.EditWorksheetInitiated:
      return { ...state, currentWorksheet: startEditing(action.payload) };
    case Type.RefetchCurrentWorksheetFulfilled:
      return currentWorksheet ? { ...state, currentWorksheet: mergeWorksheets(currentWorksheet, action.payload) } : state;
    case Type.UpdateWorksheetItem:
      return withItems((item) =>
        item.destination.id === action.destinationId ? changeItem(item, action.attr, action.value) : item,
      );
    case Type.UpdateWorksheetItems:
      return withItems((item) => changeAll(item, action.values));
    case Type.ResetAllWorksheetItems:
      return withItems((item) => (item.status === 'SCHEDULED' ? item : { ...item, amount: undefined, memo: undefined, hasChanged: false }));
    case Type.ClearWorksheets:
    case ActionType.PROFILE_SELECTED:
      return {};
    default:
      return state;
  }
}

export const getWorksheetsState = (state: RootState) => state.worksheets as WorksheetsState;
export const getCurrentWorksheet = (state: RootState) => getWorksheetsState(state).currentWorksheet;
