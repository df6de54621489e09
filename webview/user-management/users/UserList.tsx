/*
 * Draws the users as a list of cards, each with name, state, login and email. A card links to the
 * page of the user or, for a user whose creation is pending, to the page of that change. A pending
 * change adds a line below the card's main part, which is a link of its own if the change has
 * details. Cards are memoized, and the list draws what useDrawnSoFar returns for the given users.
 */
import { ChevronRight } from 'lucide-react';
import { memo } from 'react';
import { UserChangeType, type ListedUser, type UserChange } from '@/api/user-management';
import { formatDisplayDateTime } from '@/core/rest';
import { CardLink } from '@/ui-kit/buttons/CardLink';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { formatFullName } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { useDrawnSoFar } from '@/ui-kit/lists/useDrawnSoFar';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { userManagementL10n } from '../userTexts';
import { getUserManagementPath } from './subUser';
import { UserState } from './UserState';

const texts = userManagementL10n.list;

const useStyles = makeStyles((theme) => ({
  list: { display: 'grid', gap: theme.spacing(3), margin: 0, padding: 0, listStyle: 'none' },
  row: { display: 'flex', alignItems: 'center', gap: theme.spacing(3), overflowWrap: 'anywhere' },
  columns: { flexGrow: 1, display: 'flex', flexWrap: 'wrap', gap: theme.spacing(2, 4) },
  column: { flex: '1 1 12rem', minWidth: 0 },
}));

function UserChangeLine({ change }: { change: UserChange }) {
  const { changeType, submittedDateTime, links, id } = change;
  const text = texts.changeSummary(changeType, formatDisplayDateTime(submittedDateTime));
  // Without a details link the reader cannot open the change, so the same text is shown as plain
  // words.
  if (!links?.details) {
    return (
      <SecondaryText className="read-only" display="block">
        {text}
      </SecondaryText>
    );
  }
  return (
    <LinkButton text color="callToAction" className="pending-change-details-btn px-0 text-left" to={getUserManagementPath(id, true)}>
      {text}
    </LinkButton>
  );
}

/**
 * With memo, a card is drawn again only if its user is another object, so a record altered in
 * place would not show up.
 */
const UserListItem = memo(function UserListItem({ user }: { user: ListedUser }) {
  const classes = useStyles();
  const { id, loginId, emailAddress, pending } = user;
  const isCreation = pending?.changeType === UserChangeType.Create;
  // A user who is still to be created is reached through the change: with pending id "c7" and no
  // id of its own, the target is "c7" and the address is the one for approvals. Other pending
  // changes keep the user's own id as the target.
  const target = (isCreation && pending?.id) || id;
  // A card needs a target to open. A pending creation also needs the details link, since its page
  // is the page of the change; for other changes the user can be opened without that link.
  const isOpen = target !== undefined && target !== '' && !(isCreation && !pending?.links?.details);
  // Built once because it is used in both forms of the card, inside a link or in a plain block.
  // The arrow appears only in the first.
  const content = (
    <div className={classes.row}>
      <div className={classes.columns}>
        <div className={classes.column}>
          <Text display="block" weight="bold" className="fullname-text">
            {formatFullName(user)}
          </Text>
          <SecondaryText>
            <UserState {...user} />
          </SecondaryText>
        </div>
        <div className={classes.column}>
          <Text display="block" size="sm" className="username-text">
            <b>{texts.usernameLabel}</b> {loginId}
          </Text>
          <Text display="block" size="sm" className="email-text">
            <b>{texts.emailLabel}</b> {emailAddress}
          </Text>
        </div>
      </div>
      {isOpen && <ChevronRight aria-hidden className="flex-shrink-0" />}
    </div>
  );
  // A link may hold no button: the line of the change stands below it.
  return (
    <Card noGutters hoverable={false} disabled={!isOpen} className="user-list-item">
      {isOpen ? (
        <CardLink to={getUserManagementPath(target, isCreation)}>{content}</CardLink>
      ) : (
        <div className="p-3">{content}</div>
      )}
      {pending && (
        <>
          <Divider />
          <div className="px-4 py-1">
            <UserChangeLine change={pending} />
          </div>
        </>
      )}
    </Card>
  );
});

export function UserList({ users }: { users: readonly ListedUser[] }) {
  const classes = useStyles();
  // A user without an id is keyed by the change: pending id 12 gives "change-12". The prefix keeps
  // that key apart from an existing user whose id is 12.
  return (
    <ul className={`user-list ${classes.list}`}>
      {useDrawnSoFar(users).map((user) => (
        <li key={user.id ?? `change-${user.pending?.id}`}>
          <UserListItem user={user} />
        </li>
      ))}
    </ul>
  );
}
