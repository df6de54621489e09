/*
 * Draws one row of the activity list: who it concerns, its status, a note and the amount. The
 * rules in activityRules supply the wording, and this component adds the emphasis and decides
 * whether the row leads anywhere.
 */
import { ChevronRight } from 'lucide-react';
import { ZelleActivityNote, ZelleActivityStatus, type ZelleActivityRecord } from '@/api/zelle';
import { Link } from '@/ui-kit/buttons/Link';
import { Icon } from '@/ui-kit/icons/Icon';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ZellePaths } from '../paths';
import { RecipientItemDetails } from '../recipients/RecipientItem';
import { activityTexts } from '../texts/activityTexts';
import { say } from '../texts/zelleText';
import { formatActivityAmount, getCardNote, getStatusText, isClosed, isOutgoing } from './activityRules';

const useStyles = makeStyles((theme) => ({
  card: {
    'display': 'flex',
    'alignItems': 'center',
    'minHeight': theme.pxToRem(70),
    'padding': theme.spacing(2, 0),
    'borderBottom': `1px solid ${theme.palette.grey.light}`,
    'color': 'inherit',
    'textDecoration': 'none',
    '&:hover': { color: 'inherit' },
  },
}));

/** One payment, request or split of the list; it leads to its details. */
export function ZelleActivityCard({ activity }: { activity: ZelleActivityRecord }) {
  const classes = useStyles();
  // A split has numItems, and the avatar then shows that number instead of the name. Zero or no
  // number falls back to the name.
  const { id, type, status, note, fullName = '', numItems } = activity;
  // The customer's own part of a split has no details to open: it gets neither the link nor the
  // arrow, and its own text in place of a status.
  const isOwnShare = note === ZelleActivityNote.UserSplitAmount;
  // Only money that has arrived is highlighted. A closed entry is tested before this, so it stays
  // grey and struck through.
  const isReceived = status === ZelleActivityStatus.Complete && !isOutgoing(activity);
  const content = (
    <RecipientItemDetails
      name={fullName}
      avatarName={numItems ? String(numItems) : fullName}
      details={
        <>
          {isOwnShare ? say(activityTexts.ownShare) : getStatusText(status, type)}
          <br />
          {getCardNote(activity)}
        </>
      }
    >
      <Text
        weight="bold"
        color={isClosed(status) ? 'grey.dark' : isReceived ? 'primary.main' : undefined}
        textDecoration={isClosed(status) ? 'line-through' : undefined}
      >
        {formatActivityAmount(activity)}
      </Text>
      {!isOwnShare && <Icon icon={ChevronRight} />}
    </RecipientItemDetails>
  );
  if (isOwnShare) return <div className={classes.card}>{content}</div>;
  return (
    <Link to={`${ZellePaths.Activity}/${type}/${id}`} className={classes.card}>
      {content}
    </Link>
  );
}
