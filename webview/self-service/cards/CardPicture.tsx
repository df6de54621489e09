/*
 * Shows the art of one card, or nothing when card art is turned off or the card lacks an image URL
 * or an orientation. A read-only card is handed on as disabled.
 */
import { CardAccessLevel, type CardControlsMeta, type PaymentCard } from '@/api/card-accounts';
import { CardArt } from './CardArt';

interface CardPictureProps {
  card: PaymentCard;
  metaData: CardControlsMeta;
  isLocked: boolean;
}

/** The picture of a card, where the bank has one. */
export function CardPicture({ card, metaData, isLocked }: CardPictureProps) {
  const { accountId, imageUrl, imageOrientation, cardAccessLevel } = card;
  if (!metaData.cardArtEnabled || !imageUrl || !imageOrientation) return null;
  const isReadOnly = cardAccessLevel === CardAccessLevel.ReadOnly;
  return <CardArt {...{ accountId, imageUrl }} isCardLocked={isLocked} isCardDisabled={isReadOnly} />;
}
