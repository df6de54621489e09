/*
 * Loads what a dispute needs through startDispute and then runs the steps that fit the answer.
 * Until that arrives the same frame holds a single step with a placeholder, or with the failure
 * and a way to retry. The steps share one DisputeData object, which starts as start.data and grows
 * as each hands it on.
 */
import { WizardLayout } from '@/ui-kit/flows/WizardLayout';
import type { WizardStep } from '@/ui-kit/flows/wizardStep';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useDocumentTitle } from '@/ui-kit/pages/useDocumentTitle';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { DisputeAuthStep } from './DisputeAuthStep';
import { DisputeNotice } from './DisputeNotice';
import { DisputeReasonStep } from './DisputeReasonStep';
import { startDispute, type DisputeData, type DisputeStart } from './disputeRequests';
import { DisputeResultStep } from './DisputeResultStep';
import { DisputeSummaryStep } from './DisputeSummaryStep';
import { disputeTexts as texts } from './disputeTexts';
import { DisputeTransactionFormStep } from './DisputeTransactionFormStep';
import { DisputeUnderWay } from './DisputeUnderWay';

interface TransactionDisputeWizardProps {
  accountId: string;
  /** Without it the customer describes the transaction first. */
  transactionId?: string;
  onBack(): void;
}

/**
 * The order matters: the summary shows the reason chosen before it, and the result shows the
 * number that the summary received.
 */
const questions: WizardStep<DisputeData>[] = [
  { title: texts.auth.title, component: DisputeAuthStep },
  { title: texts.reason.title, component: DisputeReasonStep },
  { title: texts.summary.title, component: DisputeSummaryStep },
  { title: texts.result.title, component: DisputeResultStep, preventNavigation: true },
];

const refusal: WizardStep<DisputeData>[] = [
  { title: texts.notice.title, render: ({ data }) => <DisputeNotice account={data.account} text={texts.notice.ineligible} /> },
];

const underWay: WizardStep<DisputeData>[] = [{ title: texts.underWay.title, component: DisputeUnderWay }];

const description = { title: texts.form.title, component: DisputeTransactionFormStep };

function stepsFor({ isAllowed, data }: DisputeStart): WizardStep<DisputeData>[] {
  // A number without permission means an earlier dispute, so its page is shown; without a number
  // it's a plain refusal.
  if (!isAllowed) return data.confirmationNumber ? underWay : refusal;
  // startDispute leaves the transaction out when the address names none. The customer then gets
  // five steps, beginning with the description, instead of four.
  return data.transaction ? questions : [description, ...questions];
}

export function TransactionDisputeWizard({ accountId, transactionId, onBack }: TransactionDisputeWizardProps) {
  useDocumentTitle(texts.title);
  const [start, { error }, reload] = useAsync(() => startDispute(accountId, transactionId));
  // Finishing and closing both leave by onBack.
  const frame = { title: texts.title, done: onBack, onClose: onBack, hideNav: true };
  // The key sets this layout apart from the one without a key below, so React mounts it afresh and
  // no state of the loading layout carries over to the real steps.
  if (start) return <WizardLayout key="wizard" {...frame} steps={stepsFor(start)} data={start.data} />;
  const content = error ? <LoadFailure text={texts.loadingFailed} error={error} onRetry={reload} /> : <ListPlaceholder />;
  return <WizardLayout {...frame} steps={[{ title: texts.title, render: () => content }]} />;
}
