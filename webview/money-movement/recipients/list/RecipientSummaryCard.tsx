/*
 * Lays out one recipient as a row with name, details and kind. The customer's own accounts get a
 * shorter form with the last digits and the balance, while others show masked number, schedules,
 * reminder, type, transfer method and status. It does not handle clicks itself; the caller wraps
 * it and says whether it acts as a link.
 */
import { ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Recipient } from '@/api/money-movement';
import { EndpointType, type EndpointStatus } from '@/api/money-movement-values';
import { formatCurrency, providerAccountNumber, shortMaskedNumber } from '@/ui-kit/format';
import { cx } from '@/ui-kit/style';
import { getRecipientDisplayName, getTransferMethodLabel, getTransferType, isBusinessProfile } from '../../model/recipient';
import { recipientTypeName, scheduleTypeName } from '../../texts/recipientNames';
import { ReminderDueTag } from '../reminders/ReminderDueTag';
import { RecipientAvatar } from './RecipientAvatar';
import { RecipientStatusBadge } from './RecipientStatusBadge';
import { useRecipientCardStyles } from './useRecipientCardStyles';

export interface RecipientSummaryCardProps {
  recipient: Recipient;
  /**
   * Passed separately from the recipient, and it reaches only the status badge, which own accounts
   * do not show.
   */
  providerStatus?: EndpointStatus;
  /** Takes the place of badge and arrow while the group is edited. */
  removeButton?: ReactNode;
  isLink?: boolean;
}

export function RecipientSummaryCard({ recipient, providerStatus, removeButton, isLink }: RecipientSummaryCardProps) {
  const classes = useRecipientCardStyles();
  const { id, type, provider, scheduleTypes, balance } = recipient;
  // Both conditions are needed: an account whose id lacks "INTERNAL" is drawn like any other
  // recipient. The check is case-sensitive.
  const isOwnAccount = type === EndpointType.Account && id.includes('INTERNAL');
  const name = getRecipientDisplayName(recipient);
  // Own accounts use its last four characters as badge text, so "123456789" gives "6789". For
  // others the text is undefined, which makes the avatar fall back to the initials of the name.
  const accountNumber = providerAccountNumber(recipient);
  // Each detail is left out when its data is missing, but the reminder is compared with undefined,
  // so a value of 0 still shows its tag. The explicit blanks keep neighbouring details apart,
  // since JSX drops the line breaks between them.
  return (
    <div className={classes.row}>
      {!removeButton && <RecipientAvatar name={name} text={isOwnAccount ? accountNumber.slice(-4) : undefined} />}
      <div className={classes.description}>
        <span className={cx('recipient-name', classes.name)}>{name}</span>
        {!isOwnAccount && (
          <span className={classes.detail}>
            {accountNumber && <span className={cx('account-number', classes.fact)}>{shortMaskedNumber(accountNumber)}</span>}{' '}
            {scheduleTypes.length > 0 && (
              <span className={cx('schedule-types', classes.fact)}>{scheduleTypes.map(scheduleTypeName).join(' ')}</span>
            )}{' '}
            {provider.reminderActiveInDays !== undefined && (
              <ReminderDueTag reminderActiveInDays={provider.reminderActiveInDays} />
            )}
          </span>
        )}
      </div>
      <div className={classes.kind}>
        {isOwnAccount ? (
          <span className={classes.balance}>{formatCurrency(balance)}</span>
        ) : (
          <>
            {type && <span className={cx('recipient-type', classes.detail)}>{recipientTypeName(type, getTransferType(recipient))}</span>}
            <span className={cx('transfer-method', classes.detail)}>
              {getTransferMethodLabel(provider.transferMethod, type, isBusinessProfile())}
            </span>
            <RecipientStatusBadge providerStatus={providerStatus} />
          </>
        )}
      </div>
      {removeButton ?? (isLink && <ChevronRight className={classes.arrow} aria-hidden />)}
    </div>
  );
}
