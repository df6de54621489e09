import type { CardControlsMeta, PaymentCard } from '@/api/card-accounts';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { displayApiDate, formatCurrency } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { ListItem } from '@/ui-kit/layout/ListItem';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { cardControlsTexts as texts } from './cardControlsTexts';
import { CardPicture } from './CardPicture';
import { LockRow } from './LockRow';
import { useCardLock } from './useCardLock';

export interface CardAccountItemProps {
  card: PaymentCard;
  metaData: CardControlsMeta;
  /** Called before the transactions of the card's account open. */
  onViewTransactions?(): void;
}

const useStyles = makeStyles(({ spacing }) => ({
  facts: { display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', gap: spacing(3) },
}));

export function CardAccountItem({ card, metaData, onViewTransactions }: CardAccountItemProps) {
  const classes = useStyles();
  const lock = useCardLock(card);
  const { accountId, available, availableDate, spendLimit, cashLimit, links } = card;
  return (
    <ListItem className="card-account">
      <Card>
        <LockRow {...{ card, metaData, lock }} />
        <div className={classes.facts}>
          <div>
            {available !== undefined && (
              <p>
                <Text weight="bold">{formatCurrency(available)}</Text>{' '}
                {availableDate && texts.availableFundsDate(displayApiDate(availableDate))}
              </p>
            )}
            {Boolean(spendLimit) && (
              <SecondaryText as="p" className="spend-limit">
                {formatCurrency(spendLimit)} {texts.spendLimit}
              </SecondaryText>
            )}
            {Boolean(cashLimit) && (
              <SecondaryText as="p" className="cash-limit">
                {formatCurrency(cashLimit)} {texts.cashLimit}
              </SecondaryText>
            )}
          </div>
          <CardPicture {...{ card, metaData }} isLocked={lock.isOn} />
        </div>
        {links?.accountTransactions && accountId && (
          <div className="card-account-buttons">
            <Divider my={2} />
            <LinkButton
              text
              color="callToAction"
              className="card-transaction-button"
              to={`/accounts/${accountId}`}
              onClick={() => onViewTransactions?.()}
            >
              {texts.viewTransactions}
            </LinkButton>
          </div>
        )}
      </Card>
    </ListItem>
  );
}
