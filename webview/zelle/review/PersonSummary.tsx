/*
 * Draws the centred block with the amount as heading, the person's avatar and a line saying whom
 * it concerns. For an enrolled recipient it adds the logo on the avatar and the name of the
 * payment profile. It holds no state: the caller words both headings and passes further lines as
 * children.
 */
import type { ReactNode } from 'react';
import type { ZelleRecipient } from '@/api/zelle';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ZelleAvatar } from '../frame/ZelleAvatar';
import { getRecipientPaymentProfileName, getZelleRecipientName, isRecipientZelleEnrolled } from '../model/recipient';
import { recipientDetailsTexts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';

const useStyles = makeStyles((theme) => ({
  summary: {
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'center',
    gap: theme.spacing(2),
    textAlign: 'center',
    overflowWrap: 'anywhere',
  },
}));

interface PersonSummaryProps {
  heading: string;
  /** "to Ann Lee". */
  subheading: string;
  /**
   * May be undefined, as when a worksheet has no first recipient; the model's helpers are called
   * with it all the same.
   */
  recipient: ZelleRecipient | undefined;
  /**
   * Stands below everything else in the block.
   */
  children?: ReactNode;
}

/** The amount and whom it concerns, as on the review and after it. */
export function PersonSummary({ heading, subheading, recipient, children }: PersonSummaryProps) {
  const classes = useStyles();
  const isEnrolled = isRecipientZelleEnrolled(recipient);
  return (
    <div className={classes.summary}>
      <Text tag="h2" size="h2" weight="bold">
        {heading}
      </Text>
      <ZelleAvatar large name={getZelleRecipientName(recipient)} showZLogo={isEnrolled} />
      <Text size="lg">{subheading}</Text>
      {isEnrolled && (
        <Text size="sm">
          {say(recipientDetailsTexts.enrolledAs, { paymentProfileName: getRecipientPaymentProfileName(recipient) })}
        </Text>
      )}
      {children}
    </div>
  );
}
