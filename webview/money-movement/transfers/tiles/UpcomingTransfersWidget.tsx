/*
 * Lists the pending and unapproved transfers or payments, soonest first, one page at a time. The
 * first row in view and the column count give the page to ask for; the answer then feeds the rows
 * and the pagination. Each row links to its details and, where the transfer can be edited, opens
 * the edit drawer for it or its series. A change of page, page size or content type reads the list
 * again, and so does a money change announced elsewhere.
 */
import { ChevronRight } from 'lucide-react';
import { useState } from 'react';
import type { ScheduledTransfer } from '@/api/money-movement';
import { TransferStatus } from '@/api/money-movement-values';
import { useColumnCount } from '@/core/browser';
import { openDrawerThrottled } from '@/core/drawer';
import { translate } from '@/core/l10n';
import { readPageOrLast } from '@/core/rest';
import { Link } from '@/ui-kit/buttons/Link';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { standsAlone } from '@/ui-kit/layout/standsAlone';
import { Pagination } from '@/ui-kit/lists/Pagination';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { TransferType } from '../../model/enumerations';
import { getRecipientDisplayName } from '../../model/recipient';
import { canEditTransfer, canEditTransferSeries } from '../../model/transferDisplay';
import { fetchTransfers, SortOrder } from '../../services/transferServices';
import { transfersL10n, upcomingTransfersWidgetL10n as texts } from '../../texts/transferListTexts';
import { createEditTransferDrawer } from '../details/createEditTransferDrawer';
import { detailPath, TransferPaths, upcomingPaymentsPath } from '../paths';
import { StatusTag } from '../StatusTag';

const useStyles = makeStyles((theme) => ({
  list: { margin: 0, padding: 0, listStyle: 'none', '& > li + li': { borderTop: `1px solid ${theme.palette.grey.light}` } },
  row: { display: 'flex', alignItems: 'center', padding: theme.spacing(2, 0) },
  facts: { flex: '1 1 0', minWidth: 0, overflowWrap: 'anywhere' },
  line: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: theme.spacing(1, 3) },
  // The arrow, not the room for a thumb around it, ends where the card's other lines do.
  more: { display: 'inline-flex', alignItems: 'center', justifyContent: 'center', minWidth: 44, minHeight: 44, marginRight: -12 },
  // Nor does the room around the words move the lines apart.
  actions: { margin: `-${theme.spacing(2)}` },
  action: { '&&': { minWidth: 44, padding: theme.spacing(2), fontSize: theme.pxToRem(14) } },
  pages: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: theme.spacing(3) },
}));

/**
 * Shared by the row's name and its edit buttons: the buttons read the same in each row, and
 * `aria-describedby` points to this id to tell whose transfer they change. Both sides have to
 * build it the same way.
 */
const nameId = ({ id }: ScheduledTransfer) => `upcoming-transfer-${id}`;

/** Changes a transfer in place. */
function UpcomingTransferActions({ transfer }: { transfer: ScheduledTransfer }) {
  const classes = useStyles();
  const button = (isSeries: boolean, label: string) => (
    <TextButton
      color="callToAction"
      className={classes.action}
      aria-describedby={nameId(transfer)}
      onClick={() => openDrawerThrottled(createEditTransferDrawer(transfer, isSeries))}
    >
      {label}
    </TextButton>
  );
  // The two checks are independent, so a transfer may get one button or both.
  return (
    <span className={classes.actions}>
      {canEditTransfer(transfer) && button(false, texts.editSingle)}
      {canEditTransferSeries(transfer) && button(true, texts.editSeries)}
    </span>
  );
}

/**
 * The wide element type lets `includes` take the row's plain status string. A status in this list
 * is shown as a tag and comes before the edit buttons, even if the transfer could still be edited.
 */
const settled: (string | undefined)[] = [
  TransferStatus.Processed,
  TransferStatus.InProcess,
  TransferStatus.Cancelled,
  TransferStatus.Failed,
];

/**
 * One row of the list. The place beside the date holds one of three things, tried in order: a tag
 * for a settled status, the edit buttons, or the bare status text. So a pending transfer that can
 * be edited shows its buttons and not its status.
 */
function UpcomingTransfer({ transfer, to }: { transfer: ScheduledTransfer; to: string }) {
  const classes = useStyles();
  const { status = '', escrowOnly, principalOnly, interestOnly } = transfer;
  // The first flag that is set wins, escrow before principal before interest; with none set `part`
  // is falsy and its line is left out.
  const part =
    (escrowOnly && texts.escrowOnly) || (principalOnly && texts.principalOnly) || (interestOnly && texts.interestOnly);
  const isEditable = canEditTransfer(transfer) || canEditTransferSeries(transfer);
  // A transfer may come without a destination; the empty object lets the name still be worked out.
  const name = getRecipientDisplayName(transfer.destination ?? {});
  return (
    <li className={classes.row}>
      <div className={classes.facts}>
        <div className={classes.line}>
          <Text id={nameId(transfer)} weight="bold">
            {name}
          </Text>
          <Text weight="bold">{formatCurrency(transfer.amount)}</Text>
        </div>
        <div className={classes.line}>
          <Text size="sm" color="grey.dark">
            {formatDisplayDate(transfer.scheduledDate)}
          </Text>
          {settled.includes(status) ? (
            <StatusTag status={status} text={texts.status(status)} />
          ) : isEditable ? (
            <UpcomingTransferActions transfer={transfer} />
          ) : (
            <Text size="sm" textTransform="uppercase">
              {texts.status(status)}
            </Text>
          )}
        </div>
        {part && (
          <Text size="sm" color="callToAction.main">
            {part}
          </Text>
        )}
      </div>
      <Link to={to} className={classes.more} aria-label={`${texts.transferDetail}: ${name}`}>
        <ChevronRight aria-hidden />
      </Link>
    </li>
  );
}

/**
 * Stands in for one row while the list loads. As many are drawn as a page has rows, so the card
 * keeps roughly its height when the answer arrives.
 */
const placeholder = (key: number) => (
  <div key={key} className="row py-3">
    <div className="col-7">
      <ContentLoader width={120} margin="0 0 8px" />
      <ContentLoader width={100} />
    </div>
    <div className="col-5">
      <ContentLoader width={40} align="right" margin="0 0 8px" />
      <ContentLoader width={60} align="right" />
    </div>
  </div>
);

export interface UpcomingTransfersWidgetProps {
  className?: string;
  transferContentType?: TransferType;
}

/** The next scheduled transfers or payments, a few at a time. */
export function UpcomingTransfersWidget(props: UpcomingTransfersWidgetProps) {
  const { className, transferContentType = TransferType.Transfer } = props;
  const classes = useStyles();
  const pageSize = useColumnCount();
  // A tablet that is turned has other pages: the first row stays in view.
  const [first, setFirst] = useState(0);
  // With `first` at 4 and three rows a page this is page 1, rows 3 to 5. When the page size turns
  // to 2 it becomes page 2, rows 4 and 5, and row 4 is still there. Keeping the page number
  // instead would have jumped to rows 2 and 3.
  const wantedPage = Math.floor(first / pageSize);
  const loadPage = (page: number) =>
    fetchTransfers({
      page,
      pageSize,
      transferContentType,
      dateSortOrder: SortOrder.Ascending,
      statuses: [TransferStatus.Pending, TransferStatus.Unapproved],
      includeLinks: true,
    });
  // The wanted page may have gone since the list was last read, for instance when its only
  // transfer was cancelled; the last page there is then comes back in its place. `first` isn't
  // moved when that happens, so `wantedPage` can lie beyond the page on show.
  const [answer, { isLoading, error }, reload] = useMoneyAsync(() => readPageOrLast(loadPage, wantedPage), [
    wantedPage,
    pageSize,
    transferContentType,
  ]);

  // Payments and transfers share the list but not their surroundings: the heading, the sentence
  // for an empty list, the detail address and the link to the whole list depend on this.
  const isPayment = transferContentType === TransferType.Payment;
  const none = isPayment ? transfersL10n.upcomingEmpty : texts.noneFound;
  const listPath = upcomingPaymentsPath();
  // A payment's details lie below whichever list suits the profile, such as
  // `/money-movement/transfers/my-payments/7` for a business; a transfer's have one address for
  // everyone.
  const detailsOf = (id: number | string) =>
    isPayment ? `${listPath}/${id}` : detailPath(TransferPaths.TransferScheduleDetail, id);
  // On an error the rows and the pages are dropped even if an earlier answer is still held, so
  // that the failure message doesn't stand beside old transfers.
  const transfers = error === undefined ? (answer?.content ?? []) : [];
  // The current page is taken from the answer and not from `wantedPage`, as the two differ after a
  // fall back to the last page. A chosen page is stored as its first row: page 2 of three rows
  // sets `first` to 6.
  const pages = answer && error === undefined && (
    <Pagination
      currentPage={answer.page.number}
      numberOfPages={answer.page.totalPages}
      size={answer.page.size}
      align="center"
      ariaLabel={texts.paginationLabel}
      onPageSelected={(next) => setFirst(next * pageSize)}
    />
  );

  return (
    <Card ref={!answer && isLoading ? standsAlone : undefined} className={className}>
      {!isPayment && (
        <Heading tag="h2" size="h3">
          {texts.widgetTitle}
        </Heading>
      )}
      {isLoading && Array.from({ length: pageSize }, (_, index) => placeholder(index))}
      {!isLoading && transfers.length > 0 && (
        <ul className={classes.list}>
          {transfers.map((transfer) => (
            <UpcomingTransfer key={transfer.id} transfer={transfer} to={detailsOf(transfer.id)} />
          ))}
        </ul>
      )}
      {error !== undefined && <LoadFailure error={error} onRetry={reload} />}
      {!isLoading && error === undefined && transfers.length === 0 && <Text as="p">{none}</Text>}
      {isPayment ? (
        <>
          <Divider my={2} />
          <div className={classes.pages}>
            {pages}
            <Link to={listPath}>{translate('ebills.pagination.see.all')}</Link>
          </div>
        </>
      ) : (
        pages
      )}
    </Card>
  );
}
