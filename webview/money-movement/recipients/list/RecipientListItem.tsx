/*
 * Draws one recipient as a list entry that is a link, a clickable card or a plain card. The
 * summary inside is built once and placed in whichever wrapper applies. While its group is edited,
 * the entry cannot be pressed and carries a button for removing the recipient.
 */
import { memo } from 'react';
import type { Recipient } from '@/api/money-movement';
import { CardLink } from '@/ui-kit/buttons/CardLink';
import { Card } from '@/ui-kit/layout/Card';
import { cx } from '@/ui-kit/style';
import type { AddRecipientType } from '../../model/enumerations';
import { getRecipientsRoute } from '../../model/recipient';
import { RecipientSummaryCard } from './RecipientSummaryCard';
import { RemoveFromGroupButton } from './RemoveFromGroupButton';
import { useRecipientCardStyles } from './useRecipientCardStyles';

/** What the entries of a list share. */
export interface RecipientEntryProps {
  /** An entry leads to its recipient's page. */
  useLinks?: boolean;
  /**
   * Used only when links are off; with both given, the link wins and this is not called.
   */
  onRecipientClick?(recipient: Recipient): void;
  recipientContentType: AddRecipientType;
}

interface RecipientListItemProps extends RecipientEntryProps {
  recipient: Recipient;
  isEditing?: boolean;
}

/**
 * Memoised by shallow comparison, so a parent has to pass a stable click handler and unchanged
 * recipient objects for entries to skip rendering.
 */
export const RecipientListItem = memo(function RecipientListItem(props: RecipientListItemProps) {
  const { recipient, isEditing = false, useLinks, onRecipientClick, recipientContentType } = props;
  const classes = useRecipientCardStyles();
  // Editing switches off both ways of pressing the card, so that a click on the remove button
  // cannot also open the recipient.
  const isPressable = !isEditing && Boolean(useLinks || onRecipientClick);
  const content = (
    <RecipientSummaryCard
      recipient={recipient}
      providerStatus={recipient.provider.status}
      isLink={isPressable}
      removeButton={
        isEditing && <RemoveFromGroupButton recipient={recipient} recipientContentType={recipientContentType} />
      }
    />
  );
  // Shared by both wrappers, so a linked card and a plain one look alike apart from the style for
  // pressable cards.
  const look = cx('recipient-card', classes.card, isPressable && classes.link);
  return (
    <li className={cx('recipient-item', classes.item)}>
      {isPressable && useLinks ? (
        <CardLink
          to={`${getRecipientsRoute(recipientContentType)}/${recipient.id}`}
          noGutters
          hoverable={false}
          cardClassName={look}
        >
          {content}
        </CardLink>
      ) : (
        <Card noGutters className={look} onClick={isPressable ? () => onRecipientClick?.(recipient) : undefined}>
          {content}
        </Card>
      )}
    </li>
  );
});
