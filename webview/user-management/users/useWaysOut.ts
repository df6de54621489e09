import { endPage, goBackOr, useHistory } from '@/core/router';

const USERS = '/user-management';

/** The ways out of a page about users. A late answer takes nobody there who has gone elsewhere. */
export function useWaysOut() {
  const history = useHistory();
  return {
    /** The page before may be that of a user who was just deleted. */
    goToUsers: () => endPage(USERS, history),
    /** Back to where the customer came from. */
    leavePage: () => goBackOr(USERS, history),
  };
}
