import { call, put, putResolve, select } from 'redux-saga/effects';
import type { WorksheetTemplate } from '@/api/money-movement';
import { followLink } from '@/core/l10n/links';
import { notifyError } from '@/ui-kit/notifications';
import { moneyMovementApi as api } from '../../services/moneyMovementApi';
import { MoneyMovementActions, MoneyMovementSelectors } from '../../state/moneyMovementSlice';
import { RecipientsActionTypes } from '../../state/recipientsSlice';
import { ensureRecipientGroups, takeLatestUntil } from '../../state/workers';
import type { WorksheetView } from '../model/worksheetView';
import { getCurrentWorksheet, WorksheetActions, WorksheetActionTypes as Type } from './worksheetsSlice';

// The model reads settings and texts that the start of the application can do without.
const toView = async (worksheet: object) => (await import('../model/worksheetView')).toWorksheetView(worksheet);

const readTemplates = async () => (await api.getActiveTemplates({ includeDefault: true })).data;
const readDetails = async ({ links }: WorksheetTemplate) =>
  links?.details ? toView(await followLink<object>(links.details)) : undefined;

/** The templates, and then the batch of all payees that the bank makes itself. */
function* loadTemplates(): Generator<any, void, any> {
  try {
    // What the bank offers is read at the sign-in, which may have failed.
    if (!(yield select(MoneyMovementSelectors.hasMMProps))) yield putResolve(MoneyMovementActions.fetchMMProps());
    yield call(ensureRecipientGroups);
    const templates: WorksheetTemplate[] = yield call(readTemplates);
    yield put(WorksheetActions.fetchTemplatesFulfilled(templates));
    const current: WorksheetView | undefined = yield select(getCurrentWorksheet);
    if (!current) yield put(WorksheetActions.templateSelected(templates.find(({ id }) => id === undefined)));
  } catch (error) {
    yield put(WorksheetActions.fetchTemplatesRejected(error));
  }
}

function* loadTemplateDetails({ template }: ReturnType<typeof WorksheetActions.templateSelected>): Generator<any, void, any> {
  try {
    const worksheet: WorksheetView | undefined = yield call(async () => template && readDetails(template));
    yield put(WorksheetActions.fetchTemplateDetailsFulfilled(worksheet));
  } catch (error) {
    yield put(WorksheetActions.fetchTemplatesRejected(error));
  }
}

/** A payee who was added from the page joins the others; what was typed stays. */
function* refetchCurrentWorksheet(): Generator<any, void, any> {
  const current: WorksheetView | undefined = yield select(getCurrentWorksheet);
  const { provider, destinationType } = current ?? {};
  if (!current || current.id !== undefined || !provider?.transferMethod || !destinationType) return;
  const kind = { transferMethod: provider.transferMethod, destinationType };
  try {
    const worksheet: WorksheetView = yield call(async () => toView((await api.getDefaultWorksheet(kind)).data));
    yield put(WorksheetActions.refetchCurrentWorksheetFulfilled(worksheet));
  } catch (error) {
    notifyError({ message: error });
  }
}

export function* worksheetsWorkers() {
  yield takeLatestUntil([Type.FetchTemplates], [Type.ClearWorksheets], loadTemplates);
  yield takeLatestUntil([Type.TemplateSelected], [Type.ClearWorksheets], loadTemplateDetails);
  yield takeLatestUntil([RecipientsActionTypes.AddRecipient], [Type.ClearWorksheets], refetchCurrentWorksheet);
}
