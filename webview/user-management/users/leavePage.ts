import { goBackOr, history } from '@/core/router';

const USERS = '/user-management';

/** The page before may be that of a user who was just deleted. */
export const goToUsers = (): void => history.replace(USERS);

/** Back to where the customer came from. */
export const leavePage = (): void => goBackOr(USERS);
