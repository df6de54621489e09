/*
 * Shows the facts of the record behind an approval. The record arrives untyped, and
 * ApprovalRecordDetails picks the form from the approval's linkType and then its approvalType; the
 * casts there are not checked at run time, so a new kind of record needs its own branch. The
 * smaller functions turn parties, rails and rhythm into text, with an empty result where data is
 * missing, so that joined lines carry no stray separators.
 */
import { ApprovalRequestType, ApprovalType, type Approval } from '@/api/approvals';
import type { ProviderOption, ServerRecipient, Transfer } from '@/api/money-movement';
import type { EndpointType } from '@/api/money-movement-values';
import type { StopPaymentRecord } from '@/api/stop-payments';
import { getState } from '@/core/global';
import { isActiveProfileBusiness } from '@/core/session';
import { getTransferMethodLabel } from '@/money-movement/public';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { formatCurrency, recipientAccountLabel } from '@/ui-kit/format';
import { DateDisplay } from '@/ui-kit/lists/DateDisplay';
import { SummaryListItem } from '@/ui-kit/lists/SummaryListItem';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { SummaryList } from '@/ui-kit/widgets/SummaryList';
import { approvalsL10n } from '../approvalTexts';

const texts = approvalsL10n.details;

/**
 * The transfer method is all that is read, so a worksheet's provider and a transfer's
 * providerOption both fit.
 */
type Provider = Pick<ProviderOption, 'transferMethod'>;

/** A batch of payments, or a template of one, as far as its approver needs it. */
interface Worksheet {
  /**
   * Read for a batch. A template is drawn from sourceOptions, destinationType and approvalAction
   * instead.
   */
  items?: {
    id: number | string;
    scheduledDate?: string;
    source?: ServerRecipient;
    destination?: ServerRecipient;
    amount?: number;
  }[];
  /**
   * Belongs to the whole batch, so each of its items shows the same rhythm.
   */
  recurring?: boolean;
  provider?: Provider;
  /**
   * The first entry is shown as the account that the template pays from.
   */
  sourceOptions?: { source: ServerRecipient }[];
  destinationType?: EndpointType;
  /**
   * Such as DELETE; it becomes part of a translation key, as the changeType of an approval does in
   * the list.
   */
  approvalAction?: string;
}

/**
 * Gives undefined without a transfer method, and the callers leave it out. The wording can differ
 * for a business profile, which is read from the store at each call.
 */
const railOf = (provider: Provider | undefined, type: EndpointType | undefined) =>
  provider?.transferMethod && getTransferMethodLabel(provider.transferMethod, type, isActiveProfileBusiness(getState()));

const labelOf = (party: ServerRecipient | undefined) => (party ? recipientAccountLabel(party) : '');

/**
 * A record that does not say whether it recurs counts as one-time.
 */
const rhythmOf = ({ recurring }: { recurring?: boolean }) => (recurring ? texts.recurring : texts.oneTime);

function ApprovalTransferDetails({ record }: { record: Transfer }) {
  // Rail and rhythm are joined by a bar; without a known rail the rhythm stands alone.
  const { source, destination, providerOption } = record;
  return (
    <>
      <Text as="p">{texts.from(labelOf(source))}</Text>
      <Text as="p" weight="light">
        {[railOf(providerOption, destination?.type), rhythmOf(record)].filter(Boolean).join(' | ')}
      </Text>
    </>
  );
}

/**
 * The rail is worked out per item, from the shared provider and the item's own destination. An
 * item without an amount is shown as zero, and a record without items gives an empty list.
 */
function ApprovalWorksheetDetails({ record }: { record: Worksheet }) {
  return (
    <SummaryList>
      {record.items?.map(({ id, scheduledDate, source, destination, amount = 0 }) => (
        <SummaryListItem
          key={id}
          className={`approval-worksheet-item approval-worksheet-item-${id}`}
          leftText={<DateDisplay date={scheduledDate} showYear />}
          centerText={labelOf(destination)}
          centerSubtext={[texts.from(labelOf(source)), rhythmOf(record), railOf(record.provider, destination?.type)]
            .filter(Boolean)
            .join(' | ')}
          rightText={formatCurrency(amount)}
        />
      ))}
    </SummaryList>
  );
}

function ApprovalAchTemplateDetails({ record }: { record: Worksheet }) {
  // Here the destination type stands on the template itself. The pending change is shown when the
  // record names one.
  const { sourceOptions, provider, destinationType, approvalAction } = record;
  return (
    <>
      <Text as="p">{texts.from(labelOf(sourceOptions?.[0]?.source))}</Text>
      {provider && (
        <Text as="p" weight="light" className="rail-name">
          {railOf(provider, destinationType)}
        </Text>
      )}
      {approvalAction && (
        <AttributeValue name={texts.achTemplatePending} value={texts.achTemplatePendingState(approvalAction)} />
      )}
    </>
  );
}

/**
 * Columns are at least 8rem wide, or as wide as the container if that is narrower, so nothing
 * sticks out on a small screen. A width of 26rem holds three: 24rem of columns and two gaps of
 * 1rem.
 */
const facts = styleClass({ display: 'grid', gridTemplateColumns: 'repeat(auto-fill, minmax(min(8rem, 100%), 1fr))', columnGap: '1rem' });

/**
 * The order here is the order on screen. The names are kept as literals because each indexes both
 * the record and the labels in texts.stopPayment.
 */
const stopPaymentFacts = ['checkNumber', 'checkNumberFrom', 'checkNumberTo', 'payee', 'reason'] as const;

/**
 * Empty fields are skipped: a stop for a range of checks shows its first and last number and no
 * line for a single one.
 */
function ApprovalStopPaymentDetails({ record }: { record: Partial<StopPaymentRecord> }) {
  return (
    <div className={facts}>
      {stopPaymentFacts.map(
        (name) =>
          record[name] && (
            <AttributeValue key={name} multiline name={texts.stopPayment[name]} value={record[name]} />
          ),
      )}
    </div>
  );
}

/** What is to be approved, in the form that its kind of record asks for. */
export function ApprovalRecordDetails({ approval, record }: { approval: Approval; record: unknown }) {
  const { linkType, approvalType } = approval;
  if (linkType === ApprovalRequestType.StopPayment) return <ApprovalStopPaymentDetails record={record as StopPaymentRecord} />;
  if (linkType === ApprovalRequestType.Transfer) return <ApprovalTransferDetails record={record as Transfer} />;
  // Whatever is neither a stop payment nor a transfer is taken for a worksheet, and approvalType
  // tells a template from a batch.
  return approvalType === ApprovalType.AchTemplate ? (
    <ApprovalAchTemplateDetails record={record as Worksheet} />
  ) : (
    <ApprovalWorksheetDetails record={record as Worksheet} />
  );
}
