/*
 * Lays out a single transfer: the recipient, a line of short facts, the buttons, and the
 * attributes below. The checks from the model decide which buttons appear, for the series and for
 * the single transfer separately. Edit and delete share the reload of the page, so a changed
 * transfer is read again. The image of a check is fetched on its own and adds its link once it has
 * come.
 */
import type { AxiosError } from 'axios';
import type { ScheduledTransfer } from '@/api/money-movement';
import type { ApiError } from '@/core/rest';
import { Link } from '@/ui-kit/buttons/Link';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError } from '@/ui-kit/notifications';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { getRecipientDisplayName, getTransferMethodLabel, isBusinessProfile } from '../../model/recipient';
import {
  canDeleteTransfer,
  canDeleteTransferSeries,
  canEditTransfer,
  canEditTransferSeries,
} from '../../model/transferDisplay';
import { fetchCheckImage } from '../../services/transferServices';
import { transferDetailL10n } from '../../texts/transferDetailTexts';
import { transfersL10n } from '../../texts/transferListTexts';
import { DeleteTransferButton } from './DeleteTransferButton';
import { EditTransferButton } from './EditTransferButton';
import { TransferAttributes } from './TransferAttributes';
import { TransferMoreDetails } from './TransferMoreDetails';

export interface TransferDetailsViewProps {
  transfer: ScheduledTransfer;
  /** Reads the transfer again, when it may stand otherwise than shown. */
  reload(): Promise<unknown>;
  /**
   * Called by the delete button after a successful cancellation, when there is nothing left to
   * read again here.
   */
  goBack(): void;
}

/**
 * Codes for which there is a text of our own; for any other, the failure itself is passed on as
 * the message.
 */
const checkImageTexts: Partial<Record<string, string>> = {
  'banking.moneyMovement.billPay.invalidPaymentRequest': transferDetailL10n.invalidPaymentRequest,
  'banking.moneyMovement.billPay.invalidPaymentId': transferDetailL10n.invalidPaymentId,
  'banking.moneyMovement.billPay.checkNotFound': transferDetailL10n.checkNotFound,
};

/**
 * Anything can be thrown, and a request without an answer has no response, so each step down to
 * the code may be missing.
 */
const codeOf = (error: unknown): string => (error as AxiosError<ApiError> | undefined)?.response?.data?.code ?? '';

/**
 * The rule for an empty actions box matters where neither group of buttons is rendered: its
 * margins would otherwise leave a gap above the divider.
 */
const useStyles = makeStyles((theme) => ({
  head: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: theme.spacing(2) },
  check: { display: 'inline-flex', alignItems: 'center', minHeight: theme.pxToRem(44) },
  actions: { 'display': 'flex', 'flexWrap': 'wrap', 'gap': theme.spacing(2, 4), 'margin': `${theme.spacing(2)} 0 ${theme.spacing(2)} ${theme.pxToRem(-16)}`, '&:empty': { display: 'none' } },
  group: { display: 'flex', flexWrap: 'wrap', gap: theme.spacing(2) },
}));

export function TransferDetailsView({ transfer, reload, goBack }: TransferDetailsViewProps) {
  const classes = useStyles();
  const isMobile = useIsMobile();
  // The defaults let a transfer without these fields be shown; the empty ones are filtered out of
  // the line of facts.
  const { destination = { id: '' }, method = '', status = '', links } = transfer;
  // Watches the address and not the link object, so a reload that brings the same address in a new
  // object doesn't fetch the image again.
  const [image] = useAsync(() => fetchCheckImage(links?.checkImage), {
    watchers: [links?.checkImage?.href],
    // Shows the mapped text where there is one, and hands over the original failure in either
    // case.
    onError: (failure) => notifyError({ message: checkImageTexts[codeOf(failure)] ?? failure, failure }),
  });

  // Either sign is enough: the flag, or the model of a series.
  const isRecurring = Boolean(transfer.recurring || transfer.recurringModel);
  const canEditAll = canEditTransferSeries(transfer);
  const canDeleteAll = canDeleteTransferSeries(transfer);
  // Also chooses the labels of the single buttons: beside series actions they must say that they
  // concern one payment, otherwise the plain "edit" and "delete" texts do.
  const hasSeriesActions = canEditAll || canDeleteAll;
  // Spread into both edit buttons, so the series and the single one differ in allOccurrences and
  // label alone.
  const edit = { transfer, onDrawerClose: reload };
  // onChanged runs after a refused cancellation, goBack after a successful one.
  const remove = { transfer, goBack, onChanged: reload };
  // Joined with " | " in this order: method, recurring or one-time, status. An empty entry is
  // dropped, so no separator is left hanging.
  const facts = [
    getTransferMethodLabel(method, destination.type, isBusinessProfile()),
    isRecurring ? transfersL10n.recurringTag : transfersL10n.oneTimeTag,
    transfersL10n.status(status),
  ];

  // Stays undefined until the image has an address. One element for two places: beside the name on
  // wide screens, at the end on phones.
  const check = image?.url && <Link to={image.url} className={classes.check}>{transferDetailL10n.imageAvailable}</Link>;

  return (
    <div className="transfer-details">
      <div className={classes.head}>
        <Heading tag={isMobile ? 'h2' : 'h1'} size="h2">
          {getRecipientDisplayName(destination)}
        </Heading>
        {!isMobile && check}
      </div>
      <Text as="p" weight="light">
        {facts.filter(Boolean).join(' | ')}
      </Text>
      <div className={classes.actions}>
        {hasSeriesActions && (
          <div className={classes.group}>
            {canEditAll && (
              <EditTransferButton {...edit} allOccurrences>
                {transferDetailL10n.editAllBtn}
              </EditTransferButton>
            )}
            {canDeleteAll && (
              <DeleteTransferButton {...remove} allOccurrences>
                {transferDetailL10n.deleteAllBtn}
              </DeleteTransferButton>
            )}
          </div>
        )}
        {(canEditTransfer(transfer) || canDeleteTransfer(transfer)) && (
          <div className={classes.group}>
            {canEditTransfer(transfer) && (
              <EditTransferButton {...edit}>
                {hasSeriesActions ? transferDetailL10n.editOneBtn : transferDetailL10n.editBtn}
              </EditTransferButton>
            )}
            {canDeleteTransfer(transfer) && (
              <DeleteTransferButton {...remove}>
                {hasSeriesActions ? transferDetailL10n.deleteOneBtn : transferDetailL10n.deleteBtn}
              </DeleteTransferButton>
            )}
          </div>
        )}
      </div>
      <Divider mt={2} />
      <TransferAttributes transfer={transfer} />
      <TransferMoreDetails transfer={transfer} />
      {/* It comes later than all else, and phones have no room for it beside the name. */}
      {isMobile && check}
    </div>
  );
}
