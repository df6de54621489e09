import type { ReactNode } from 'react';
import { ButtonBase } from '@/ui-kit/buttons/ButtonBase';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ZelleAvatar } from '../frame/ZelleAvatar';
import { selectRecipientTexts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';

const useStyles = makeStyles((theme) => ({
  // With large text the amount goes below the name, which would else be broken into letters.
  row: {
    'display': 'flex',
    'flexWrap': 'wrap',
    'alignItems': 'center',
    'gap': theme.spacing(0, 3),
    'width': '100%',
    'minWidth': 0,
    '& > :nth-child(3)': { marginLeft: 'auto' },
  },
  texts: { 'flex': '1 1 5.5rem', 'minWidth': 0, 'textAlign': 'left', 'overflowWrap': 'anywhere', '& > *': { display: 'block' } },
  button: {
    'justifyContent': 'flex-start',
    'minHeight': theme.pxToRem(70),
    'padding': theme.spacing(2, 0),
    'borderRadius': 0,
    'borderBottomColor': theme.palette.grey.light,
    'boxShadow': 'none',
    'fontWeight': 'inherit',
    '&:hover': { background: theme.palette.default.main },
  },
}));

export interface RecipientItemDetailsProps {
  name: string;
  /** Where the name on the avatar is another one. */
  avatarName?: string;
  isEnrolled?: boolean;
  details?: ReactNode;
  children?: ReactNode;
}

/** A person on one row: avatar, name, and below it how they are reached. What stands inside comes to the right. */
export function RecipientItemDetails({ name, avatarName = name, isEnrolled, details, children }: RecipientItemDetailsProps) {
  const classes = useStyles();
  return (
    <span className={cx('zelle-recipient', classes.row)}>
      <ZelleAvatar name={avatarName} showZLogo={isEnrolled} />
      <span className={classes.texts}>
        <Text weight="bold">{name}</Text>
        {details && <Text size="sm">{details}</Text>}
      </span>
      {children}
    </span>
  );
}

export interface RecipientItemButtonProps {
  id?: string;
  displayName: string;
  /** Where the name on the avatar is another one. */
  avatarName?: string;
  formattedToken?: string;
  isEnrolled?: boolean;
  showSendAndInvite?: boolean;
  onClick: () => void;
}

export function RecipientItemButton({
  id,
  displayName,
  avatarName,
  formattedToken,
  isEnrolled,
  showSendAndInvite = false,
  onClick,
}: RecipientItemButtonProps) {
  const classes = useStyles();
  return (
    <ButtonBase id={id} block onClick={onClick} className={classes.button}>
      <RecipientItemDetails name={displayName} avatarName={avatarName} details={formattedToken} isEnrolled={isEnrolled}>
        {showSendAndInvite && <Text size="sm">{say(selectRecipientTexts.sendAndInvite)}</Text>}
      </RecipientItemDetails>
    </ButtonBase>
  );
}
