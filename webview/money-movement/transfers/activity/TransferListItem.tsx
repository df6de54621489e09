import { Check, ChevronRight } from 'lucide-react';
import type { ScheduledTransfer } from '@/api/money-movement';
import { TransferStatus } from '@/api/money-movement-values';
import { useLocation } from '@/core/router';
import { Link } from '@/ui-kit/buttons/Link';
import { accountDisplayName, formatCurrency, recipientAccountLabel, shortMaskedNumber } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { ListItem } from '@/ui-kit/layout/ListItem';
import { Tag } from '@/ui-kit/layout/Tag';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { DateDisplay } from '@/ui-kit/lists/DateDisplay';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { isBusinessProfile } from '../../model/recipient';
import { transferDetailL10n } from '../../texts/transferDetailTexts';
import { transfersL10n } from '../../texts/transferListTexts';
import { detailPath } from '../paths';
import { StatusTag } from '../StatusTag';

interface ListedTransfer {
  transfer: ScheduledTransfer;
}

const useStyles = makeStyles((theme) => ({
  row: {
    position: 'relative',
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: theme.spacing(2, 3),
    padding: `${theme.spacing(3)} ${theme.pxToRem(40)} ${theme.spacing(3)} ${theme.spacing(2)}`,
  },
  arrow: { position: 'absolute', top: 'calc(50% - 12px)', right: theme.spacing(2) },
  date: { flex: '0 0 3rem' },
  // With large text the date stands above, rather than the name in single letters.
  middle: { flex: '1 1 10rem', minWidth: 0, overflowWrap: 'anywhere' },
  line: { display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', gap: theme.spacing(0, 3) },
  name: { flex: '1 1 8rem', minWidth: 0 },
  tags: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: theme.spacing(1), marginTop: theme.spacing(1) },
  status: { textTransform: 'uppercase' },
}));

export function TransferStatusTags({ transfer }: ListedTransfer) {
  const classes = useStyles();
  const isMobile = useIsMobile();
  const { status = '', eBillId, escrowOnly, principalOnly, interestOnly, paymentFee } = transfer;
  const text = transfersL10n.status(status);
  const isTagged = status === TransferStatus.Cancelled || status === TransferStatus.Failed;
  const plain = (
    <Text size="sm" className={classes.status}>
      {text}
    </Text>
  );
  if (isMobile) return plain;
  const tags = [
    eBillId && transfersL10n.eBillTag,
    escrowOnly && transfersL10n.escrowOnlyTag,
    principalOnly && transfersL10n.principalOnlyTag,
    interestOnly && transfersL10n.interestOnlyTag,
    paymentFee && transfersL10n.expeditedFeeTag(paymentFee),
  ].filter((tag): tag is string => Boolean(tag));
  return (
    <>
      {tags.map((tag) => (
        <Tag key={tag}>{tag}</Tag>
      ))}
      {isTagged ? <StatusTag status={status} text={text} /> : plain}
    </>
  );
}

/** Where the details stand, beside the list in which the customer is. */
function detailsPath(pathname: string, historical: boolean, id: number | string): string {
  if (pathname.startsWith('/transfers')) return detailPath(historical ? '/transfers/history/:id' : '/transfers/schedule/:id', id);
  const list = historical ? '/money-movement/history' : '/money-movement/transfers';
  return detailPath(`${list}${isBusinessProfile() ? '/my-payments' : ''}/:id`, id);
}

export function TransferListItem({ transfer, historical = false }: ListedTransfer & { historical?: boolean }) {
  const classes = useStyles();
  const isMobile = useIsMobile();
  const { pathname } = useLocation();
  const { id, status, scheduledDate, amount, destination = { id: '' }, source, links } = transfer;
  const isRecurring = Boolean(transfer.recurring || transfer.recurringModel);
  const isLinked = status !== TransferStatus.Incomplete;

  const content = (
    <div className={classes.row}>
      <div className={classes.date}>{scheduledDate && <DateDisplay date={scheduledDate} />}</div>
      <div className={classes.middle}>
        <div className={classes.line}>
          <span className={classes.name}>
            <Text weight={isMobile ? 'regular' : 'bold'}>{accountDisplayName(destination)}</Text>
            {destination.accountNumber && <Text weight="light"> {shortMaskedNumber(destination.accountNumber)}</Text>}
          </span>
          <Text size={isMobile ? undefined : 'lg'}>{formatCurrency(amount)}</Text>
        </div>
        <Text size="sm" display="block">
          {source && `${transfersL10n.transferFromLabel}: ${recipientAccountLabel(source)}`}
          {isRecurring && ` | ${transfersL10n.recurringTag}`}
          {links?.checkImage && (
            <>
              {' '}
              <Check size="1rem" aria-hidden />
              <VisuallyHiddenText>{transferDetailL10n.imageAvailable}</VisuallyHiddenText>
            </>
          )}
        </Text>
        <div className={classes.tags}>
          <TransferStatusTags transfer={transfer} />
        </div>
      </div>
      {isLinked && <ChevronRight aria-hidden className={classes.arrow} />}
    </div>
  );
  return (
    <ListItem skipFocus hoverable={isLinked} className="transfer-list-item">
      {isLinked ? (
        <Link listItem to={detailsPath(pathname, historical, id)}>
          {content}
        </Link>
      ) : (
        content
      )}
    </ListItem>
  );
}
