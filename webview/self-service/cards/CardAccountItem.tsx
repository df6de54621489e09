import { CardAccessLevel, type CardControlsMeta, type PaymentCard } from '@/api/card-accounts';
import { getBankToday } from '@/core/session';
import { isEnabled } from '@/core/settings';
import { buttonOutset } from '@/core/theme';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { formatDisplayDate, formatCurrency } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { ListItem } from '@/ui-kit/layout/ListItem';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { CardAlertsDrawer } from './alerts/CardAlertsDrawer';
import { CardBlocksDrawer } from './blocks/CardBlocksDrawer';
import { cardControlsTexts as texts } from './cardControlsTexts';
import { CardPicture } from './CardPicture';
import { LockRow } from './LockRow';
import { isBeingReplaced } from './replacedCards';
import { TravelNoticeDrawer } from './trips/TravelNoticeDrawer';
import { TravelNoticeList } from './trips/TravelNoticeList';
import { hasRoomForTrip } from './trips/travelNoticeSettings';
import { useCardLock } from './useCardLock';

export interface CardAccountItemProps {
  card: PaymentCard;
  metaData: CardControlsMeta;
  /** Called before the transactions of the card's account open. */
  onViewTransactions?(): void;
  /** Reads all cards again. */
  refetchCardAccounts(): unknown;
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  facts: { display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', gap: spacing(3) },
  buttons: {
    display: 'flex',
    flexWrap: 'wrap',
    marginTop: spacing(3),
    paddingTop: spacing(2),
    borderTop: `1px solid ${palette.grey.light}`,
    // Text buttons have room around them: the first one begins where the lines above it do.
    '& > *': { marginLeft: buttonOutset, marginRight: spacing(3) },
    '&:empty': { display: 'none' },
  },
}));

export function CardAccountItem(props: CardAccountItemProps) {
  const { card, metaData, onViewTransactions, refetchCardAccounts } = props;
  const classes = useStyles();
  const lock = useCardLock(card, refetchCardAccounts);
  const { accountId, available, availableDate, spendLimit, cashLimit, links, tripNotifications } = card;
  const isOwn = card.cardAccessLevel !== CardAccessLevel.ReadOnly;
  const hasAlerts =
    isOwn && metaData.cardAlertsManagementEnabled && isEnabled('accounts.cardControls.advanced.alerts.enabled');
  const canAddTrip =
    isOwn &&
    metaData.travelNoticesEnabled &&
    metaData.addTripNotificationEnabled &&
    hasRoomForTrip(tripNotifications);
  return (
    <ListItem className="card-account">
      {/* Its buttons are named like those of the other cards. */}
      <Card role="group" aria-labelledby={`card-${card.id}`}>
        <LockRow {...{ card, metaData, lock }} />
        {!isOwn && isBeingReplaced(card.id) && (
          <Text as="p" weight="bold" className="mb-2">
            {texts.isBeingReplaced}
          </Text>
        )}
        <div className={classes.facts}>
          <div>
            {available !== undefined && (
              <p>
                <Text weight="bold">{formatCurrency(available)}</Text>{' '}
                {texts.availableFundsDate(formatDisplayDate(availableDate ?? getBankToday()))}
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
        {tripNotifications && tripNotifications.length > 0 && (
          <TravelNoticeList {...{ card, metaData, refetchCardAccounts }} trips={tripNotifications} />
        )}
        <div className={cx('card-account-buttons', classes.buttons)}>
          {isOwn && metaData.cardBlockManagementEnabled && <CardBlocksDrawer card={card} lock={lock} />}
          {hasAlerts && <CardAlertsDrawer card={card} />}
          {links?.accountTransactions && accountId && (
            <LinkButton
              text
              color="callToAction"
              className="card-transaction-button"
              to={`/accounts/${accountId}`}
              onClick={() => onViewTransactions?.()}
            >
              {texts.viewTransactions}
            </LinkButton>
          )}
          {canAddTrip && (
            <TravelNoticeDrawer className="card-trip-button" {...{ card, refetchCardAccounts }}>
              {texts.travelNoticeButtonTitle}
            </TravelNoticeDrawer>
          )}
        </div>
      </Card>
    </ListItem>
  );
}
