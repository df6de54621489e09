/*
 * Tells the customer that a transaction can't be disputed here, and offers other ways: the
 * controls of the account's cards, where it has any, and the numbers to call. `DisputeContacts` is
 * separate so that it can also stand without the notice.
 */
import { CircleAlert, Info } from 'lucide-react';
import type { Account } from '@/api/accounts';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { makeStyles } from '@/ui-kit/style';
import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import { Text } from '@/ui-kit/text/Text';
import { DisputeHeader } from './DisputeHeader';
import { disputeTexts } from './disputeTexts';

interface DisputeNoticeProps {
  /**
   * Needed for the link to its cards; it is not shown in the header.
   */
  account: Account;
  /**
   * Plain text, unlike the contacts, which are markup and go through `SafeHtml`.
   */
  text: string;
  /** Somebody else may be spending the customer's money. */
  isUrgent?: boolean;
}

const texts = disputeTexts.notice;

const useStyles = makeStyles(({ palette, spacing }) => ({
  bar: {
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(3),
    padding: spacing(3),
    backgroundColor: palette.common.white,
    color: palette.common.black,
    '& svg': { flexShrink: 0 },
    '& .urgent': { color: palette.callToAction.main },
  },
  // A number to call is pressed with the thumb.
  contact: { margin: 0, '& a': { display: 'inline-block', padding: spacing(2, 0), whiteSpace: 'nowrap' } },
}));

/** Whom to call. */
export function DisputeContacts() {
  // Shares its styles with the notice, but calls the hook itself, since it can be drawn alone.
  const classes = useStyles();
  return (
    <>
      <Divider my={3} />
      <Text as="p" weight="bold">
        {texts.contactLabel}
      </Text>
      <SafeHtml tag="p" html={texts.contacts.first} className={classes.contact} />
      <SafeHtml tag="p" html={texts.contacts.second} className={classes.contact} />
    </>
  );
}

/** Why this can't be disputed here, and where to turn. */
export function DisputeNotice({ account, text, isUrgent }: DisputeNoticeProps) {
  const classes = useStyles();
  // Urgency changes only the icon and its colour. The icon is hidden from screen readers, so
  // `text` has to carry the urgency in words.
  const Icon = isUrgent ? CircleAlert : Info;
  // The header gets no transaction and shows just the title. The card section appears only if the
  // account says that it is eligible; missing capabilities count as a no.
  return (
    <Card>
      <DisputeHeader title={texts.title} />
      <div className={`notification-bar ${classes.bar}`}>
        <Icon size="1.5rem" className={isUrgent ? 'urgent' : undefined} aria-hidden />
        <Text weight="bold">{text}</Text>
      </div>
      {account.capabilities?.eligibleForCards && (
        <div className="dispute-card-controls-section">
          <Text as="p" mb={2}>
            {texts.cardControls}
          </Text>
          <LinkButton outlined className="dispute-card-controls-btn" to={`/accounts/${account.id}/cards`}>
            {texts.cardControlsBtn}
          </LinkButton>
        </div>
      )}
      <DisputeContacts />
    </Card>
  );
}
