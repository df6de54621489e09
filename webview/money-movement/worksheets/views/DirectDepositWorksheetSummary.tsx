/*
 * Shows a batch of payments, or a template, with its total, date, account, attributes and payees.
 * The header can be used without the summary, and both draw only on the `worksheet` they are
 * given. The `template` flag decides in both what is shown: status, download, recurrence and terms
 * belong to payments, not to templates. `reload` is handed down through the header to the cancel
 * button, which calls it when cancelling has failed for certain.
 */
import { WorksheetStatus } from '@/api/money-movement-values';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { formatCurrency, formatDisplayDate, recipientAccountLabel } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { getTransferMethodLabel, isBusinessProfile } from '../../model/recipient';
import { formatAttributeValue } from '../../model/transferDisplay';
import { transferDetailL10n } from '../../texts/transferDetailTexts';
import { transfersL10n } from '../../texts/transferListTexts';
import { worksheetL10n } from '../../texts/worksheetTexts';
import type { WorksheetView } from '../model/worksheetView';
import { CancelWorksheetButton } from './CancelWorksheetButton';
import { DownloadWorksheetButton } from './DownloadWorksheetButton';
import { DirectDepositRecipientSummary, ItemFacts } from './PaymentSummary';
import { RecurringWorksheetSummary } from './RecurringWorksheetSummary';
import { DisclosureService, WorksheetTerms } from './WorksheetTerms';
import { sumItemAmounts } from '../model/worksheetItems';

const texts = worksheetL10n.worksheet.details.dd;

/**
 * Exported so that other views can share the layout. Long words may break anywhere, so that they
 * don't widen the list.
 */
export const useSummaryStyles = makeStyles((theme) => ({
  head: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: theme.spacing(2) },
  items: { display: 'grid', gap: theme.spacing(3), margin: 0, padding: 0, listStyle: 'none', overflowWrap: 'anywhere' },
}));

interface DirectDepositWorksheetHeaderProps {
  worksheet: WorksheetView;
  /**
   * Optional: without it, a failed cancellation is still reported, but the batch isn't read again.
   */
  reload?(): Promise<unknown>;
}

export function DirectDepositWorksheetHeader({ worksheet, reload }: DirectDepositWorksheetHeaderProps) {
  const classes = useSummaryStyles();
  // A template is headed by its name, a batch by its description or else a general title.
  // Cancelling is offered only if there is an id and the answer carries a `cancelWorksheet` link,
  // so the bank decides whether it is possible.
  const { id, name, description, template, status, recurring, recurringModel, provider, destinationType, links } = worksheet;
  // Entries without a value are filtered out before joining, so a missing status leaves no stray
  // separator. A template gives two parts, the method and the template tag; a batch gives up to
  // three. It counts as recurring only if the flag and the model are both there.
  const facts = [
    getTransferMethodLabel(provider?.transferMethod, destinationType, isBusinessProfile()),
    ...(template
      ? [texts.template]
      : [recurring && recurringModel ? transfersL10n.recurringTag : transfersL10n.oneTimeTag, status && transfersL10n.status(status)]),
  ];
  return (
    <>
      <div className={classes.head}>
        <Heading tag="h2" size="h2">
          {template ? name : description || texts.title}
        </Heading>
        {!template && <DownloadWorksheetButton id={id} withLabel={status !== WorksheetStatus.Approved} />}
      </div>
      <Text as="p" weight="light">
        {facts.filter(Boolean).join(' | ')}
      </Text>
      {id !== undefined && links?.cancelWorksheet && <CancelWorksheetButton id={id} className="px-0" onChanged={reload} />}
    </>
  );
}

/**
 * Takes the props of the header too, since the summary passes them on unchanged.
 */
interface DirectDepositWorksheetSummaryProps extends DirectDepositWorksheetHeaderProps {
  className?: string;
}

/** Payments to employees, or a template of them: what, when, from where and to whom. */
export default function DirectDepositWorksheetSummary({ worksheet, reload, className }: DirectDepositWorksheetSummaryProps) {
  const classes = useSummaryStyles();
  // `attributes` may be missing and then counts as empty. The payees below are keyed by their
  // destination id, which relies on each payee having one line in the batch.
  const { items, name, description, template, attributes = [], recurringModel } = worksheet;
  // Date and account are taken from the first line and stand for the whole batch. With no lines
  // `first` is undefined, and both rows are left out.
  const [first] = items;
  // Adds up the lines and formats the sum once, because the amount row and the recurring summary
  // both show it.
  const total = formatCurrency(sumItemAmounts(items));
  return (
    <Card className={className}>
      <DirectDepositWorksheetHeader worksheet={worksheet} reload={reload} />
      <Divider my={2} />
      <Heading tag="h3" size="h3">
        {texts.paymentInfo}
      </Heading>
      <AttributeValue name={texts.amount} value={total} />
      {first?.date && <AttributeValue name={texts.date} value={formatDisplayDate(first.date)} />}
      {first?.source && <AttributeValue name={texts.account} value={recipientAccountLabel(first.source, true, false)} />}
      <AttributeValue name={texts.recipients} value={String(items.length)} />
      {attributes.map((attribute) => (
        <AttributeValue
          key={attribute.name}
          name={transferDetailL10n.detailAttribute(attribute.name)}
          value={formatAttributeValue(attribute.value, attribute.type)}
        />
      ))}
      {template && description && <AttributeValue name={texts.description} value={description} />}
      {!template && name && <AttributeValue name={texts.template} value={name} />}
      {!template && recurringModel && <RecurringWorksheetSummary recurringModel={recurringModel} amount={total} />}
      <Divider my={2} />
      <Heading tag="h3" size="h3" className="mb-2">
        {texts.payeeInfo}
      </Heading>
      <ul className={classes.items}>
        {items.map((item) => (
          <li key={item.destination.id}>
            <DirectDepositRecipientSummary item={item} />
            <ItemFacts item={item} />
          </li>
        ))}
      </ul>
      {!template && <WorksheetTerms service={DisclosureService.Ach} />}
    </Card>
  );
}
