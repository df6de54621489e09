import { CardAccessLevel, type CardControlsMeta, type PaymentCard } from '@/api/card-accounts';
import { CardArt, cardControlsService, cardControlsTexts as texts } from '@/self-service/public';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { CardRow } from './CardRow';
import { useCardSwitch } from './useCardSwitch';

interface CardControlItemProps {
  card: PaymentCard;
  metaData: CardControlsMeta;
}

export function CardControlItem({ card, metaData }: CardControlItemProps) {
  const { id, accountId, signerName = '', cardType, maskedCardNumber = '', imageUrl, imageOrientation } = card;
  const isReadOnly = card.cardAccessLevel === CardAccessLevel.ReadOnly;
  const name = { signerName, maskedCardNumber };
  const { isOn: isLocked, isRunning, change } = useCardSwitch({
    isOn: Boolean(card.cardControlSettings?.cardControlsEnabled),
    save: async (isWanted) => {
      await (isWanted ? cardControlsService.lockCard(id) : cardControlsService.unlockCard(id));
      return isWanted;
    },
    successText: (isWanted) => (isWanted ? texts.lockCardSuccess(name) : texts.unlockCardSuccess(name)),
  });
  return (
    <div className="advanced-card-controls-item">
      <CardRow signerName={signerName} details={[cardType, maskedCardNumber].filter(Boolean).join(' ')}>
        {metaData.lockCardEnabled && !isReadOnly && (
          <>
            <Text weight="bold" id={id}>
              {texts.lockCard}
            </Text>
            <Toggle
              className="lock-card-toggle"
              aria-label={texts.lockCard}
              checked={isLocked}
              disabled={isRunning}
              onChange={change}
            />
          </>
        )}
      </CardRow>
      {metaData.cardArtEnabled && imageUrl && imageOrientation && (
        <CardArt {...{ accountId, imageUrl }} isCardLocked={isLocked} isCardDisabled={isReadOnly} />
      )}
      <Divider my={3} />
    </div>
  );
}
