/*
 * Shows the given cards, all of them or those of one account, and a message when none are left.
 * Apart from cards and accountId, its props go unchanged to each item.
 */
import { CreditCard } from 'lucide-react';
import type { PaymentCard } from '@/api/card-accounts';
import { sameId } from '@/ui-kit/forms/sameId';
import { List } from '@/ui-kit/layout/List';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { CardAccountItem, type CardAccountItemProps } from './CardAccountItem';

export interface CardAccountListProps extends Omit<CardAccountItemProps, 'card'> {
  cards: PaymentCard[];
  /** Leaves the cards of other accounts out. */
  accountId?: string;
}

export function CardAccountList({ cards, accountId, ...item }: CardAccountListProps) {
  // A missing or empty accountId means no filter.
  const shown = accountId ? cards.filter((card) => sameId(card.accountId, accountId)) : cards;
  // Checked after filtering, so an account without cards gets the message too.
  if (!shown.length) return <MessagePanel icon={CreditCard} className="card-accounts-empty" text="cards.none" />;
  return (
    <List className="card-accounts" spacing={3}>
      {shown.map((card) => (
        <CardAccountItem key={card.id} card={card} {...item} />
      ))}
    </List>
  );
}
