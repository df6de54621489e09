/*
 * Draws one card of the list: picture, name with its lock, funds and limits, travel notices, and
 * the buttons for what can be done with it. What appears depends on the card's own data, the
 * metadata on what the bank offers, and the application settings. The state of the lock comes from
 * one useCardLock call and is shared by the parts that need it, while the travel notice parts get
 * refetchCardAccounts to have the cards read again.
 */
import { CardAccessLevel, type CardControlsMeta, type PaymentCard } from '@/api/card-accounts';
import { getBankToday } from '@/core/session';
import { isEnabled } from '@/core/settings';
import { buttonOutset, mediaQueries } from '@/core/theme';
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
  /**
   * What the bank offers; CardAccountList passes the same object to each of its cards.
   */
  metaData: CardControlsMeta;
  /** Called before the transactions of the card's account open. */
  onViewTransactions?(): void;
  /** Reads all cards again. */
  refetchCardAccounts(): unknown;
}

/**
 * On small screens words becomes display: contents, so its two children are laid out directly in
 * the card's flex row. That lets order -1 lift the name above the picture, which it could not do
 * from inside a nested box. The row of buttons disappears by :empty, so its border does not remain
 * when no button is rendered; an element added there unconditionally would bring the line back.
 */
const useStyles = makeStyles(({ palette, pxToRem, spacing }) => ({
  card: { display: 'flex', flexWrap: 'wrap', gap: spacing(1, 3), marginBottom: spacing(2) },
  // Phones have the name above the picture, and what is available beside it unless the text is large.
  words: {
    [mediaQueries.md.min]: { flex: '1 1 0' },
    [mediaQueries.md.max]: { 'display': 'contents', '& > :first-child': { order: -1, flex: '1 0 100%' } },
    '& > :last-child': { flex: `1 1 ${pxToRem(120)}` },
  },
  available: { display: 'block', fontSize: `min(${pxToRem(22)}, 10vw)`, lineHeight: 1.3 },
  detail: { display: 'block', [mediaQueries.md.max]: { fontSize: pxToRem(13) } },
  buttons: {
    display: 'grid',
    gridTemplateColumns: `repeat(auto-fit, minmax(min(100%, ${pxToRem(140)}), 1fr))`,
    marginTop: spacing(2),
    paddingTop: spacing(1),
    borderTop: `1px solid ${palette.grey.light}`,
    // Text buttons have room around them: their words begin where the lines above them do.
    '& > :is(a, button)': { justifySelf: 'start', marginLeft: buttonOutset, textAlign: 'start' },
    '&:empty': { display: 'none' },
  },
}));

export function CardAccountItem(props: CardAccountItemProps) {
  const { card, metaData, onViewTransactions, refetchCardAccounts } = props;
  const classes = useStyles();
  // Called once for the picture, LockRow and CardBlocksDrawer, so that they work with the same
  // state; a call in each could let them differ.
  const lock = useCardLock(card);
  // Zero is treated differently: available is compared with undefined, so 0 is printed as an
  // amount, while a spendLimit or cashLimit of 0 counts as none and is left out. Without an
  // availableDate the bank's current day is shown. The link to the transactions needs both
  // links.accountTransactions and accountId.
  const { accountId, available, availableDate, spendLimit, cashLimit, links, tripNotifications } = card;
  // ReadOnly alone takes the buttons for blocks, alerts and new trips away; any other access level
  // counts as the customer's own card.
  const isOwn = card.cardAccessLevel !== CardAccessLevel.ReadOnly;
  // Needs the bank's metadata and the application setting together; either can turn the alerts
  // off.
  const hasAlerts =
    isOwn && metaData.cardAlertsManagementEnabled && isEnabled('accounts.cardControls.advanced.alerts.enabled');
  // Concerns adding only: trips that exist are still listed when this is false, for instance when
  // hasRoomForTrip finds no room.
  const canAddTrip =
    isOwn &&
    metaData.travelNoticesEnabled &&
    metaData.addTripNotificationEnabled &&
    hasRoomForTrip(tripNotifications);
  return (
    <ListItem className="card-account">
      {/* Its buttons are named like those of the other cards. */}
      <Card role="group" aria-labelledby={`card-${card.id}`}>
        <div className={classes.card}>
          <CardPicture {...{ card, metaData }} isLocked={lock.isOn} />
          <div className={classes.words}>
            <LockRow {...{ card, metaData, lock }} />
            <div>
              {!isOwn && isBeingReplaced(card.id) && (
                <Text as="p" weight="bold">
                  {texts.isBeingReplaced}
                </Text>
              )}
              {available !== undefined && (
                <p>
                  <Text weight="bold" className={classes.available}>
                    {formatCurrency(available)}
                  </Text>{' '}
                  <SecondaryText className={classes.detail}>
                    {texts.availableFundsDate(formatDisplayDate(availableDate ?? getBankToday()))}
                  </SecondaryText>
                </p>
              )}
              {Boolean(spendLimit) && (
                <SecondaryText as="p" className={cx('spend-limit', classes.detail)}>
                  {formatCurrency(spendLimit)} {texts.spendLimit}
                </SecondaryText>
              )}
              {Boolean(cashLimit) && (
                <SecondaryText as="p" className={cx('cash-limit', classes.detail)}>
                  {formatCurrency(cashLimit)} {texts.cashLimit}
                </SecondaryText>
              )}
            </div>
          </div>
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
