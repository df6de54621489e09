import { endPage, goBackOr, useHistory } from '@/core/router';

const USERS = '/user-management';

/** The ways out of a page about users. A late answer takes nobody there who has gone elsewhere. */
export function useWaysOut() {
  const history = useHistory();
  return {
    goToUsers: () => history.goUpTo(USERS),
    /** From the page of a user who is no more. */
    leaveDeleted: () => endPage(USERS, history),
    /** Back to where the customer came from. */
    leavePage: () => goBackOr(USERS, history),
  };
}
