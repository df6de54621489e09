import type {
  PostalAddress,
  ProviderOption,
  ScheduledTransfer,
  ValidationItem,
  WireTemplate,
} from '@/api/money-movement';
import { TransferStatus } from '@/api/money-movement-values';
import { eventService } from '@/core/events';
import { translate } from '@/core/l10n';
import { notifyError, notifyInfo, notifySuccess } from '@/ui-kit/notifications';
import { TransferType } from '../../../model/enumerations';
import { createDefaultTransfer, type TransferFormValues } from '../../../model/transferValues';
import { transferCreateL10n } from '../../../texts/transferFormTexts';
import { derive, type TransferKnowledge } from '../rules/derive';
import { needsDescription } from '../rules/detailsSchema';
import { addSteps, firstSteps, stepsFrom, TransferWizardStep, type StepDemands } from '../rules/steps';
import { checkAddress, checkDetails, send, type Agreement, type Outcome } from './transferSubmits';

export interface TransferHostProps {
  type: TransferType;
  /** Laid over the defaults: a recipient, an amount, a saved transfer that is changed. */
  defaultValues?: Partial<TransferFormValues>;
  /** False keeps the recipient that `defaultValues` names. */
  allowDestinationChange?: boolean;
  /** The recipient is a loan, and stays whatever account pays. */
  isPayLoan?: boolean;
  /** The last step is completed. Without it the wizard begins anew. */
  onComplete?: () => void;
  /** The bank has taken the transfer. */
  onSubmitted?: () => void;
  onStepChange?: (step: TransferWizardStep) => void;
  onCancel?: () => void;
  onCreateWireTemplate?: (template: WireTemplate) => void;
}

export interface TransferWizardData extends TransferKnowledge {
  transfer: TransferFormValues;
  /** What the lists were asked for, so that a former one is told from the one wanted now. */
  sourcesFor?: string;
  destinationsFor?: string;
  /** The payee for whom the usual account has been filled in. */
  defaultSourceFor?: string;
  /** The bank's remarks on the last check. */
  validationItems: readonly ValidationItem[];
  duplicatedPayment?: boolean;
  /** Sent, and waiting for a second person. */
  isUnapproved?: boolean;
  /** The source is chosen before the destination. */
  sourceFirst: boolean;
  /** A save got no answer, and the customer has not gone on yet. */
  hasUnknownOutcome?: boolean;
}

export interface TransferStepResult extends StepDemands {
  submitted?: boolean;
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

function freshData({ type, defaultValues, allowDestinationChange = true, isPayLoan }: TransferHostProps): TransferWizardData {
  return {
    type,
    allowDestinationChange,
    isPayLoan,
    openedForEbill: defaultValues?.ebillId,
    sourceFirst: type !== TransferType.Payment,
    transfer: createDefaultTransfer(defaultValues),
    validationItems: [],
  };
}

/** A bill that is paid must not be offered again. */
function withoutBill(props: TransferHostProps): TransferHostProps {
  const { destination, ebillId } = props.defaultValues ?? {};
  if (ebillId === undefined) return props;
  return { ...props, defaultValues: props.allowDestinationChange === false ? { destination } : undefined };
}

/** Where the customer sees what has been scheduled. */
export const mayHaveActedText = (type: TransferType): string =>
  translate('common.may-have-acted.text', {
    place: translate(type === TransferType.Payment ? 'payments.create.place' : 'transfers.create.place'),
  });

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
    const { wireTemplates } = state.data;
    update({ data: { ...freshData(isSent ? withoutBill(props) : props), wireTemplates }, steps: firstSteps, round: state.round + 1 });
    eventService.dispatchEvent('transfer:step:cancelled', { step });
    show(Details);
    if (!isSilent) props.onCancel?.();
  };

  const done = (data: Partial<TransferWizardData> = {}, result: TransferStepResult = {}) => {
    if (state.isBusy) return;
    const { activeStep } = state;
    update({ data: { ...state.data, ...data }, steps: addSteps(state.steps, result) });
    if (result.submitted) props.onSubmitted?.();
    if (result.requiresUpdate) return goToStep(Details);
    eventService.dispatchEvent('transfer:step:completed', { step: activeStep });
    const next = state.steps[state.steps.indexOf(activeStep) + 1];
    if (next) return show(next);
    const { onComplete } = props;
    if (onComplete) onComplete();
    else cancel(true);
  };

  const error = (message: unknown) => notifyError({ message });

  /** One thing at a time, whatever is pressed. */
  async function run<Value>(action: () => Promise<Outcome<Value>>): Promise<Outcome<Value> | undefined> {
    if (state.isBusy) return undefined;
    update({ isBusy: true });
    const outcome = await action();
    update({ isBusy: false });
    return outcome;
  }

  function finishUnseen(outcome: Outcome<ScheduledTransfer>) {
    const { onSubmitted, type } = props;
    switch (outcome.end) {
      case 'done':
        onSubmitted?.();
        eventService.dispatchEvent('transfer:confirmed');
        return notifySuccess(transferCreateL10n.saved);
      case 'codeWanted':
        return notifyInfo(transferCreateL10n.codeWanted);
      case 'refused':
        // Nothing else in view tells what was refused.
        return notifyError({ title: transferCreateL10n.refused, message: outcome.reason });
      case 'unknown':
        return error(mayHaveActedText(type));
    }
  }

  async function save(
    transfer: TransferFormValues,
    option: ProviderOption,
    agreement: Agreement,
  ): Promise<void> {
    const outcome = await run(() => send(transfer, option, agreement));
    if (!outcome) return;
    if (!isShown) return finishUnseen(outcome);
    switch (outcome.end) {
      case 'done':
        isSent = true;
        return done(
          {
            transfer: { ...transfer, attributes: outcome.value.attributes ?? [] },
            isUnapproved: outcome.value.status === TransferStatus.Unapproved,
          },
          { submitted: true },
        );
      case 'codeWanted':
        if (!agreement.token) return done({ transfer }, { requiresOtp: true });
        error(transferCreateL10n.codeWanted);
        return goToStep(Details);
      case 'refused':
        error(outcome.reason);
        if (agreement.token) goToStep(Details);
        return;
      case 'unknown':
        // Whoever goes on from there is asked first whether it would be the same payment again.
        setWizardData({ transfer, hasUnknownOutcome: true });
        return goToStep(Details);
    }
  }

  const currentWay = () => derive(state.data.transfer, state.data);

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
    /** What was typed on the step in view, for whoever goes back and comes again. */
    keepTyped(read: typeof readTyped) {
      readTyped = read;
    },
    /** False once the screens are gone. */
    setShown(isOpen: boolean) {
      isShown = isOpen;
    },

    async submitDetails(values: TransferFormValues): Promise<void> {
      const { data } = state;
      const transfer = { ...values, description: needsDescription(values, data) ? values.description : undefined };
      const { providerOption, source } = derive(transfer, data);
      if (!providerOption) return error(transferCreateL10n.noWay);
      const outcome = await run(() => checkDetails(transfer, providerOption));
      if (!outcome || !isShown) return;
      if (outcome.end !== 'done') return error('reason' in outcome ? outcome.reason : undefined);
      const { remarks, isDuplicate } = outcome.value;
      done(
        { transfer, validationItems: remarks, duplicatedPayment: isDuplicate, hasUnknownOutcome: false },
        {
          requiresVerification: remarks.length > 0,
          requiresAddress: transfer.expedited && Boolean(source?.expeditedOption?.secondaryAddressRequired),
        },
      );
    },

    async submitAddress(secondaryAddress: PostalAddress): Promise<void> {
      const { transfer, destinationAccounts = [] } = state.data;
      const { destination, providerOption } = currentWay();
      if (!destination || !providerOption) return done();
      const outcome = await run(() => checkAddress({ ...transfer, secondaryAddress }, destination, providerOption));
      if (!outcome || !isShown) return;
      if (outcome.end !== 'done') return error('reason' in outcome ? outcome.reason : undefined);
      const changed = { ...destination, provider: { ...destination.provider, secondaryAddress } };
      done({ destinationAccounts: destinationAccounts.map((one) => (one === destination ? changed : one)) });
    },

    async submitReview(changes: Partial<TransferFormValues>, accept?: Agreement['accept']): Promise<void> {
      const { providerOption } = currentWay();
      if (!providerOption) return error(transferCreateL10n.noWay);
      await save({ ...state.data.transfer, ...changes }, providerOption, { accept });
    },

    async submitCode(token: string): Promise<void> {
      const { providerOption } = currentWay();
      if (providerOption) await save(state.data.transfer, providerOption, { token });
    },
  };
}

export type TransferHost = ReturnType<typeof createTransferHost>;
