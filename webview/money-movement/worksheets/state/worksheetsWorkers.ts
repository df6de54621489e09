import { all, call, delay, put, putResolve, select } from 'redux-saga/effects';
import type { WorksheetTemplate } from '@/api/money-movement';
import { TransferMethod } from '@/api/money-movement-values';
import { countMoneyChanges } from '@/core/orders';
import { followLink } from '@/core/rest';
import { getPreferenceGroup, PreferenceGroup } from '@/core/session';
import { tellOldMoney } from '@/ui-kit/hooks/useMoneyAsync';
import { notifyError } from '@/ui-kit/notifications';
import { moneyMovementApi as api } from '../../services/moneyMovementApi';
import { MoneyMovementActions, MoneyMovementSelectors } from '../../state/moneyMovementSlice';
import { RecipientsActionTypes } from '../../state/recipientsSlice';
import { ensureRecipientGroups, takeLatestUntil } from '../../state/workers';
import type { WorksheetView } from '../model/worksheetView';
import { WorksheetActions, WorksheetActionTypes as Type, WorksheetSelectors, type WorksheetsState } from './worksheetsSlice';

// The model reads settings and texts that the start of the application can do without.
const toView = async (worksheet: object) => (await import('../model/worksheetView')).toWorksheetView(worksheet);
const sortByName = async (templates: WorksheetTemplate[]) => (await import('../model/worksheetKinds')).sortTemplates(templates);

const readTemplates = async () => sortByName((await api.getActiveTemplates({ params: { includeDefault: true } })).data);
const readWorksheet = async (id: number | string): Promise<object> => (await api.getWorksheet(id)).data;

async function readDetails({ links, transferMethod }: WorksheetTemplate): Promise<object | undefined> {
  if (!links?.details) return undefined;
  // Each line will want to know from where its payee is usually paid.
  if (transferMethod === TransferMethod.BillPay) void getPreferenceGroup(PreferenceGroup.PaymentAccounts);
  return followLink<object>(links.details);
}

/** What a batch is drawn with besides its own answer, and is asked for together with it. */
function* prepare(): Generator<any, void, any> {
  // What the bank offers is read at the sign-in, which may have failed.
  const hasProps: boolean = yield select(MoneyMovementSelectors.hasMMProps);
  yield all([call(ensureRecipientGroups), !hasProps && putResolve(MoneyMovementActions.fetchMMProps())]);
}

/** Where another batch is still in view, a message is all that the failure needs. */
function* tellFailure(error: unknown): Generator<any, void, any> {
  if (yield select(WorksheetSelectors.getCurrentWorksheet)) notifyError({ message: error });
}

/** The batch of all payees of a kind: of that of the batch before, if there was one. */
function getDefaultTemplate(templates: WorksheetTemplate[], former?: WorksheetView): WorksheetTemplate | undefined {
  const offered = templates.filter(({ id, links }) => id === undefined && links?.details);
  const isOfKind = ({ transferMethod, destinationType }: WorksheetTemplate) =>
    transferMethod === former?.provider?.transferMethod && destinationType === former?.destinationType;
  return offered.find(isOfKind) ?? offered[0];
}

/** The templates, and then the batch of all payees that the bank makes itself. */
function* loadTemplates({ former }: ReturnType<typeof WorksheetActions.fetchTemplates>): Generator<any, void, any> {
  try {
    const [templates]: [WorksheetTemplate[]] = yield all([call(readTemplates), call(prepare)]);
    yield put(WorksheetActions.fetchTemplatesFulfilled(templates));
    const current: WorksheetView | undefined = yield select(WorksheetSelectors.getCurrentWorksheet);
    if (current) return;
    yield put(WorksheetActions.templateSelected(getDefaultTemplate(templates, former)));
  } catch (error) {
    yield call(tellFailure, error);
    yield put(WorksheetActions.fetchTemplatesRejected(error));
  }
}

/** Brings one batch into the editor: a template of the list, or what the address names. */
function* loadWorksheet(
  action: ReturnType<typeof WorksheetActions.templateSelected | typeof WorksheetActions.fetchWorksheet>,
): Generator<any, void, any> {
  try {
    const read = async (): Promise<object | undefined> => {
      const changes = countMoneyChanges();
      const answer = await ('id' in action ? readWorksheet(action.id) : action.template && readDetails(action.template));
      return changes === countMoneyChanges() ? answer : read();
    };
    const [answer]: [object | undefined] = yield all([call(read), call(prepare)]);
    const worksheet: WorksheetView | undefined = answer && (yield call(toView, answer));
    yield put(WorksheetActions.fetchTemplateDetailsFulfilled(worksheet));
  } catch (error) {
    yield call(tellFailure, error);
    yield put(WorksheetActions.fetchWorksheetRejected(error));
  }
}

/** A payee who was added from the page joins the others, a settled bill goes, and balances follow; what was typed stays. */
function* refetchCurrentWorksheet(): Generator<any, void, any> {
  // Whoever has paid this very batch begins another one right away.
  yield delay(0);
  const current: WorksheetView | undefined = yield select(WorksheetSelectors.getCurrentWorksheet);
  if (!current) return;
  const { id, provider, destinationType } = current;
  const transferMethod = provider?.transferMethod;
  if (id === undefined && !(transferMethod && destinationType)) return;
  try {
    const worksheet: WorksheetView = yield call(async () =>
      toView(
        id === undefined
          ? (await api.getDefaultWorksheet({ transferMethod: transferMethod!, destinationType: destinationType! })).data
          : await readWorksheet(id),
      ),
    );
    yield put(WorksheetActions.refetchCurrentWorksheetFulfilled(worksheet));
  } catch (error) {
    tellOldMoney(error);
  }
}

/** The list of templates follows what the customer does with them, and the first payee of a kind brings one of its own. */
function* refetchTemplates({ worksheet }: { type: string; worksheet?: WorksheetView }): Generator<any, void, any> {
  const { templates, currentWorksheet }: WorksheetsState = yield select(WorksheetSelectors.getWorksheetsState);
  if (templates || currentWorksheet) yield put(WorksheetActions.fetchTemplates(worksheet));
}

const replacements = [
  Type.TemplateSelected,
  Type.FetchWorksheet,
  Type.FetchTemplateDetailsFulfilled,
  Type.EditWorksheetInitiated,
  Type.WorksheetCreated,
  Type.WorksheetDeleted,
];

export function* worksheetsWorkers() {
  yield takeLatestUntil([Type.FetchTemplates], [Type.ClearWorksheets], loadTemplates);
  yield takeLatestUntil([Type.TemplateSelected, Type.FetchWorksheet], [Type.ClearWorksheets], loadWorksheet);
  yield takeLatestUntil(
    [RecipientsActionTypes.AddRecipient, Type.MoneyMoved],
    [Type.ClearWorksheets, ...replacements],
    refetchCurrentWorksheet,
  );
  yield takeLatestUntil(
    [Type.WorksheetCreated, Type.WorksheetSaved, Type.WorksheetDeleted, RecipientsActionTypes.AddRecipient],
    [Type.ClearWorksheets],
    refetchTemplates,
  );
}
