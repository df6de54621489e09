import type { AxiosError } from 'axios';
import type { PostalAddress, ValidationItem, WireTemplate } from '@/api/money-movement';
import { TransferStatus } from '@/api/money-movement-values';
import { getOtpTokenHeaders, isOtpRequired } from '@/consent/public';
import { eventService } from '@/core/events';
import { translate } from '@/core/l10n';
import { sendOrder, type Order, type SendingConditions } from '@/core/orders';
import type { ApiError } from '@/core/rest';
import { formatApiDate, formatDisplayDate } from '@/ui-kit/format';
import { sameId } from '@/ui-kit/forms/sameId';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { notifyError } from '@/ui-kit/notifications';
import { tellOutcome } from '@/ui-kit/notifications/tellOutcome';
import { hasMissedItsDay } from '../../../model/cutoff';
import { TransferType } from '../../../model/enumerations';
import { findById } from '../../../model/recipient';
import { createDefaultTransfer, type TransferFormValues } from '../../../model/transferValues';
import { fetchUnpaidEbills } from '../../../services/ebillServices';
import { isDuplicatePaymentOverrideEnabled } from '../../../services/transferRequest';
import { saveTransfer, validateTransferAddress, ValidationRule } from '../../../services/transferSaves';
import { transferCreateL10n } from '../../../texts/transferFormTexts';
import type { TransferKnowledge } from '../rules/derive';
import { reviewTransfer, type ReviewedTransfer } from '../rules/reviewTransfer';
import { addSteps, firstSteps, stepsFrom, TransferWizardStep, type StepDemands } from '../rules/steps';
import { checkDetails } from './checkDetails';

export interface TransferHostProps {
  type: TransferType;
  /** Laid over the defaults: a recipient, an amount, a saved transfer that is changed. */
  defaultValues?: Partial<TransferFormValues>;
  /** Laid over them for once: what the customer has typed elsewhere already. */
  typed?: Partial<TransferFormValues>;
  /** False keeps the recipient that `defaultValues` names. */
  allowDestinationChange?: boolean;
  /** The recipient is a loan, and stays whatever account pays. */
  isPayLoan?: boolean;
  /** The last step is completed. Without it the wizard begins anew. */
  onComplete?: () => void;
  onStepChange?: (step: TransferWizardStep) => void;
  onCancel?: () => void;
  onCreateWireTemplate?: (template: WireTemplate) => void;
}

export interface TransferWizardData extends TransferKnowledge {
  /** As typed. */
  transfer: TransferFormValues;
  /** What the steps after the details show: the transfer as the bank has checked it and, in the end, has taken it. */
  reviewed?: ReviewedTransfer;
  /** What the lists were asked for, so that a former one is told from the one wanted now. */
  sourcesFor?: string;
  destinationsFor?: string;
  /** The count of money changes when each was read last: see `useMoneyChanges`. */
  sourcesAt?: number;
  destinationsAt?: number;
  transferNowAt?: number;
  /** The day that the customer chose last. It may no longer be possible. */
  wantedDate?: string;
  /** The payee for whom the usual account has been filled in. */
  defaultSourceFor?: string;
  /** The account that pays unless the customer chooses another. */
  offeredSource?: string;
  /** The bank's remarks on the last check. */
  validationItems: readonly ValidationItem[];
  /** Sent, and waiting for a second person. */
  isUnapproved?: boolean;
  /** The source is chosen before the destination. */
  sourceFirst: boolean;
  /** A save got no answer, and the customer has not gone on yet. */
  hasUnknownOutcome?: boolean;
}

export interface TransferStepResult extends StepDemands {
  /** The save failed after the code: back to the details, as they were typed. */
  requiresUpdate?: boolean;
}

export interface TransferHostState {
  data: TransferWizardData;
  steps: readonly TransferWizardStep[];
  activeStep: TransferWizardStep;
  /** Something is on its way to the bank. Until it has ended, no step can be left. */
  isBusy: boolean;
  /** Counts the fresh starts: a form with another one must be another form. */
  round: number;
}

function freshData({ type, defaultValues, typed, allowDestinationChange = true, isPayLoan }: TransferHostProps): TransferWizardData {
  return {
    type,
    allowDestinationChange,
    isPayLoan,
    openedForEbill: defaultValues?.ebillId,
    offeredSource: defaultValues?.source,
    wantedDate: defaultValues?.dueDate || defaultValues?.scheduleDate,
    sourceFirst: type !== TransferType.Payment,
    transfer: createDefaultTransfer({ ...defaultValues, ...typed }),
    validationItems: [],
  };
}

/** What an emptied form keeps: that it makes a series, and for whom it is when that can't be changed. */
export function emptyStart(opened: Pick<TransferHostProps, 'defaultValues' | 'allowDestinationChange' | 'isPayLoan'>) {
  const { defaultValues = {}, allowDestinationChange = true, isPayLoan } = opened;
  const { recurring = false, destination = '' } = defaultValues;
  return { recurring, destination: allowDestinationChange && !isPayLoan ? '' : destination };
}

/** Where the customer sees what has been scheduled, as in "Check your upcoming payments". */
export const placeOf = (type: TransferType): string =>
  translate(type === TransferType.Payment ? 'payments.create.place' : 'transfers.create.place');

/** The same payment went out from elsewhere while this one was read. */
const isRepeated = (reason: unknown): boolean =>
  isDuplicatePaymentOverrideEnabled() &&
  (reason as AxiosError<ApiError> | undefined)?.response?.data?.code === ValidationRule.DuplicatedPayment;

/** A new payment is refused for ever when its bill was paid or dismissed elsewhere. */
async function hasLostItsBill({ id, destination, ebillId }: TransferFormValues): Promise<boolean> {
  if (id || !ebillId) return false;
  const open = await fetchUnpaidEbills({ endpointId: destination }).catch(() => undefined);
  return Boolean(open && !findById(open, ebillId));
}

type Agree = SendingConditions['agree'];

/** What the customer has read, with what was typed below it. */
interface Press {
  order: Order<ReviewedTransfer>;
  typed: Partial<TransferFormValues>;
}

const { Details } = TransferWizardStep;

/**
 * Holds the data and the steps of one wizard and makes steps of what the bank answers; screens only draw.
 * It goes on without them: the answer to a save counts, even when its drawer was closed meanwhile.
 */
export function createTransferHost(initialProps: TransferHostProps, publish: (state: TransferHostState) => void) {
  let props = initialProps;
  let state: TransferHostState = {
    data: freshData(props),
    steps: firstSteps,
    activeStep: Details,
    isBusy: false,
    round: 0,
  };
  let isShown = true;
  let isSent = false;
  let readTyped: (() => Partial<TransferFormValues>) | undefined;
  /** The bank wants a one-time code first. With it, the same goes out again. */
  let awaitingCode: Press | undefined;

  const update = (change: Partial<TransferHostState>) => {
    state = { ...state, ...change };
    publish(state);
  };
  const setWizardData = (data: Partial<TransferWizardData>) => update({ data: { ...state.data, ...data } });

  function show(activeStep: TransferWizardStep, steps = state.steps) {
    props.onStepChange?.(activeStep);
    update({ activeStep, steps });
  }

  const goToStep = (step: TransferWizardStep) => {
    if (state.isBusy) return;
    setWizardData({ transfer: { ...state.data.transfer, ...readTyped?.() } });
    show(step, stepsFrom(state.steps, step));
  };

  const cancel = (isSilent = false) => {
    if (state.isBusy) return;
    const step = state.activeStep;
    // What has been sent must not be offered again, ready for the next press.
    const defaultValues = isSent ? emptyStart(props) : props.defaultValues;
    const data = freshData({ ...props, defaultValues, typed: undefined });
    update({ data, steps: firstSteps, round: state.round + 1 });
    eventService.dispatchEvent('transfer:step:cancelled', { step });
    show(Details);
    if (!isSilent) props.onCancel?.();
  };

  const done = (data: Partial<TransferWizardData> = {}, result: TransferStepResult = {}) => {
    if (state.isBusy) return;
    const { activeStep } = state;
    update({ data: { ...state.data, ...data }, steps: addSteps(state.steps, result) });
    if (result.requiresUpdate) return goToStep(Details);
    eventService.dispatchEvent('transfer:step:completed', { step: activeStep });
    const next = state.steps[state.steps.indexOf(activeStep) + 1];
    if (next) return show(next);
    const { onComplete } = props;
    if (onComplete) onComplete();
    else cancel(true);
  };

  const error = (message: unknown) => notifyError({ message });

  /** Who goes on after midnight, or after today's last hour, is offered the days that are left. The form moves the date to the first of them. */
  const renewDays = ({ transfer, method }: ReviewedTransfer): boolean => {
    const isOver = hasMissedItsDay(transfer, method);
    if (isOver) setWizardData({ sourcesFor: undefined, transferNowFor: undefined, wantedDate: transfer.scheduleDate });
    return isOver;
  };

  /** Nothing is sent for a day that is over. */
  const stopTooLate = (reviewed: ReviewedTransfer): boolean => {
    const isOver = renewDays(reviewed);
    if (isOver) error(transferCreateL10n.missedDay(formatDisplayDate(reviewed.transfer.scheduleDate)));
    return isOver;
  };

  /** One thing at a time, whatever is pressed; undefined when it failed, which the customer has been told. */
  async function run<Value>(action: () => Promise<Value>): Promise<Value | undefined> {
    if (state.isBusy) return undefined;
    update({ isBusy: true });
    try {
      return await action();
    } catch (failure) {
      if (isShown) error(failure);
      return undefined;
    } finally {
      update({ isBusy: false });
    }
  }

  /**
   * Asks the bank about a step as it was typed. Who has typed on meanwhile stays there, and the next press checks what
   * stands there then: the answer no longer counts.
   */
  async function runCheck<Value>(asked: Partial<TransferFormValues>, check: () => Promise<Value>): Promise<Value | undefined> {
    const isChanged = () => !sameValue({ ...asked, ...readTyped?.() }, asked);
    const answer = await run(() =>
      check().catch((failure: unknown) => {
        if (!isChanged()) throw failure;
      }),
    );
    return isShown && !isChanged() ? (answer as Value | undefined) : undefined;
  }

  /** The one place where money moves. */
  async function send(press: Press, { token, agree }: { token?: string; agree?: Agree } = {}): Promise<void> {
    const { order, typed } = press;
    if (state.isBusy) return;
    if (stopTooLate(order.draft)) return goToStep(Details);
    const place = placeOf(props.type);
    const outcome = await run(() =>
      sendOrder(
        order,
        ({ transfer, providerOption, isDuplicate }, options) =>
          saveTransfer({ ...transfer, ...typed }, providerOption, isDuplicate, { ...options, ...getOtpTokenHeaders(token) }),
        { agree, place },
      ),
    );
    if (!outcome) return;
    const isCodeWanted = outcome.end === 'refused' && isOtpRequired(outcome.reason);
    if (!isShown) {
      const told = isCodeWanted ? { ...outcome, reason: transferCreateL10n.codeWanted } : outcome;
      tellOutcome(told, {
        done: order.draft.transfer.id ? transferCreateL10n.changed : transferCreateL10n.saved(props.type, place),
        refused: transferCreateL10n.refused(props.type),
        place,
      });
      if (outcome.end === 'done') eventService.dispatchEvent('transfer:confirmed');
      return;
    }
    if (outcome.end === 'done') {
      isSent = true;
      const { attributes = [], status, scheduledDate } = outcome.value;
      const { transfer: sent } = order.draft;
      // The bank may have moved it to another day.
      const scheduleDate = formatApiDate(scheduledDate) || sent.scheduleDate;
      const transfer = { ...sent, ...typed, attributes, scheduleDate };
      const isUnapproved = status === TransferStatus.Unapproved;
      return done({ transfer, reviewed: { ...order.draft, transfer }, isUnapproved });
    }
    if (isCodeWanted && !token) {
      awaitingCode = press;
      return done({ transfer: { ...state.data.transfer, ...typed } }, { requiresOtp: true });
    }
    if (outcome.end === 'refused') {
      error(isCodeWanted ? transferCreateL10n.codeWanted : outcome.reason);
      // From now on the review says so. Who means it can send it all the same.
      if (isRepeated(outcome.reason)) setWizardData({ reviewed: { ...order.draft, isDuplicate: true } });
    }
    // Whoever goes on from there is asked first whether it would be the same payment again.
    if (outcome.end === 'unknown') setWizardData({ hasUnknownOutcome: true });
    const isDayOver = outcome.end === 'refused' && renewDays(order.draft);
    const isBillClosed = outcome.end === 'refused' && (await run(() => hasLostItsBill(order.draft.transfer)));
    if (outcome.end === 'unknown' || isDayOver || isBillClosed || token) goToStep(Details);
  }

  return {
    getState: () => state,
    back() {
      const before = state.steps[state.steps.indexOf(state.activeStep) - 1];
      if (before) goToStep(before);
    },
    cancel,
    done,
    error,
    goToStep,
    setWizardData,
    setProps(next: TransferHostProps) {
      props = next;
    },
    /** What is typed on the step in view, for whoever goes back and comes again, or types on while it is checked. */
    keepTyped(read: typeof readTyped) {
      readTyped = read;
    },
    /** False once the screens are gone. */
    setShown(isOpen: boolean) {
      isShown = isOpen;
    },

    async submitDetails(values: TransferFormValues): Promise<void> {
      const reviewed = reviewTransfer(values, state.data);
      if (!reviewed) return error(transferCreateL10n.noWay);
      if (stopTooLate(reviewed)) return;
      const check = await runCheck(values, () => checkDetails(reviewed));
      if (!check) return void renewDays(reviewed);
      const { remarks, isDuplicate } = check;
      done(
        { transfer: values, reviewed: { ...reviewed, isDuplicate }, validationItems: remarks, hasUnknownOutcome: false },
        {
          requiresVerification: remarks.length > 0,
          requiresAddress: values.expedited && Boolean(reviewed.providerOption.secondaryAddressRequired),
        },
      );
    },

    async submitAddress(secondaryAddress: PostalAddress): Promise<void> {
      const { reviewed, destinationAccounts = [] } = state.data;
      if (!reviewed) return;
      const { transfer, providerOption } = reviewed;
      const { provider, ...payee } = reviewed.destination;
      const destination = await runCheck({ secondaryAddress }, async () => {
        await validateTransferAddress({ ...transfer, secondaryAddress }, reviewed.destination, providerOption);
        return { ...payee, provider: { ...provider, secondaryAddress } };
      });
      if (!destination) return;
      done({
        reviewed: { ...reviewed, destination },
        destinationAccounts: destinationAccounts.map((one) => (sameId(one.id, destination.id) ? destination : one)),
      });
    },

    /** Sends what the customer has read, with the memo typed there. */
    async submitReview(order: Press['order'], typed: Press['typed'], agree?: Agree): Promise<void> {
      await send({ order, typed }, { agree });
    },

    async submitCode(token: string): Promise<void> {
      if (awaitingCode) await send(awaitingCode, { token });
    },
  };
}

export type TransferHost = ReturnType<typeof createTransferHost>;
