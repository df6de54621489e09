/*
 * Draws one card as a lock row above its picture. The lock is taken once here and shared, so that
 * both show the same state; separate calls could drift apart.
 */
import type { CardControlsMeta, PaymentCard } from '@/api/card-accounts';
import { CardPicture, LockRow, useCardLock } from '@/self-service/public';
import { Divider } from '@/ui-kit/layout/Divider';

interface CardControlItemProps {
  card: PaymentCard;
  metaData: CardControlsMeta;
}

export function CardControlItem({ card, metaData }: CardControlItemProps) {
  const lock = useCardLock(card);
  return (
    <div className="advanced-card-controls-item">
      <LockRow {...{ card, metaData, lock }} />
      <CardPicture {...{ card, metaData }} isLocked={lock.isOn} />
      <Divider my={3} />
    </div>
  );
}
