/*
 * Lays out what is about to be paid: the total, fees, a repeating schedule, warnings, the payments
 * page by page and the terms. Everything is derived on each draw from the one review, and only the
 * page number is state. Payments without an amount are dropped first, so count, total, fee,
 * warnings and pages all rest on the same sorted list. The disclosures are worked out separately,
 * from all items of the worksheet, for the caller that loads the terms.
 */
import { useState } from 'react';
import { TransferMethod } from '@/api/money-movement-values';
import { DisclosureService, LegalTerms, type LegalTermsState } from '@/consent/public';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { Pagination } from '@/ui-kit/lists/Pagination';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { getRecipientDisplayName } from '../../model/recipient';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { DuplicatePaymentWarning } from '../../transfers/wizard/summary/TransferReviewSummary';
import { sumFees, sumItemAmounts } from '../model/worksheetItems';
import { getCurrentWorksheetType, WorksheetType } from '../model/worksheetKinds';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';
import type { WorksheetReview } from '../pay/payWorksheet';
import { DirectDepositRecipientSummary, PaymentSummary } from '../views/PaymentSummary';
import { RecurringWorksheetSummary } from '../views/RecurringWorksheetSummary';
import { sortItems } from './groupWorksheetItems';

const texts = payMultipleL10n.pay;
const PAGE_SIZE = 8;

const useStyles = makeStyles((theme) => ({
  items: { display: 'grid', gap: theme.spacing(3), margin: theme.spacing(3, 0), padding: 0, listStyle: 'none', overflowWrap: 'anywhere' },
}));

/** What has to be accepted before the batch is paid. */
export const getWorksheetDisclosures = ({ provider, items }: WorksheetView): DisclosureService[] => [
  provider?.transferMethod === TransferMethod.BillPay ? DisclosureService.BillPay : DisclosureService.Ach,
  ...(items.some(({ expedited }) => expedited) ? [DisclosureService.Expedited] : []),
];

function describeTotal({ meta }: WorksheetView, items: readonly WorksheetItemView[], total: string): string {
  const [first] = items;
  // Only where account and date are both common to the batch can the first payment speak for all.
  // If either may differ, or there is no first payment or no account on it, the text keeps to
  // count and total.
  if (!meta.singleSourceRequired || !meta.singleDateRequired || !first?.source) return texts.reviewTotal(items.length, total);
  return texts.reviewTotalGlobal(items.length, total, formatDisplayDate(first.date), getRecipientDisplayName(first.source));
}

const namePayees = (items: readonly WorksheetItemView[]): string =>
  items.map(({ destination }) => getRecipientDisplayName(destination)).join(', ');

/** All that is about to be paid, and the terms for it. */
export function WorksheetReviewBody({ review, terms }: { review: WorksheetReview; terms: LegalTermsState }) {
  const classes = useStyles();
  // Counts from zero, as the slice below expects.
  const [page, setPage] = useState(0);
  // A review without duplicates is treated as one with an empty list, so the lookup below needs no
  // check.
  const { worksheet, duplicates = [] } = review;
  const { recurring, recurringModel } = worksheet;
  // Undefined and zero amounts both drop out here.
  const items = sortItems(worksheet.items.filter(({ amount }) => amount));
  const isKnown = ({ destination }: WorksheetItemView) => duplicates.includes(destination.id);
  const known = namePayees(items.filter(isKnown));
  // A payee who is already named as a duplicate is left out, so nobody is warned about twice for
  // one payment.
  const settled = namePayees(items.filter((item) => item.isBillSettled && !isKnown(item)));
  // 17 payments make 3 pages: page 0 shows positions 0 to 7, page 2 only position 16. Up to 8
  // there is a single page without page buttons, and the joint warning about duplicates is left
  // out, because each of them is then in view with its own mark.
  const pages = Math.ceil(items.length / PAGE_SIZE);
  const total = formatCurrency(sumItemAmounts(items));
  const fee = sumFees(items);
  const isDirectDeposit = getCurrentWorksheetType(worksheet) === WorksheetType.DirectDeposit;
  // The capital letter matters: JSX would take a lowercase name for an HTML element and not for
  // the chosen component.
  const Summary = isDirectDeposit ? DirectDepositRecipientSummary : PaymentSummary;
  return (
    <>
      <Text as="p" size="lg" id="worksheet-review-total">
        {describeTotal(worksheet, items, total)}
      </Text>
      {fee > 0 && <Text as="p">{texts.fee(formatCurrency(fee))}</Text>}
      {recurring && recurringModel && <RecurringWorksheetSummary recurringModel={recurringModel} amount={total} />}
      {/* Nobody has to turn the pages to be warned. */}
      {pages > 1 && known && <DuplicatePaymentWarning text={texts.duplicates(known)} />}
      {settled && <DuplicatePaymentWarning text={texts.settled(settled)} />}
      <ul id="worksheet-review-items" className={classes.items}>
        {items.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE).map((item) => (
          <li key={item.destination.id}>
            <Summary item={item} duplicated={isKnown(item)} />
          </li>
        ))}
      </ul>
      {pages > 1 && (
        <Pagination align="center" ariaLabel={texts.paginationLabel} currentPage={page} numberOfPages={pages} onPageSelected={setPage} />
      )}
      <LegalTerms terms={terms} />
    </>
  );
}
