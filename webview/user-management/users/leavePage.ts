import { history } from '@/core/router';

/** The page before may be that of a user who was just deleted. */
export const goToUsers = (): void => history.replace('/user-management');

/** Back to where the customer came from. Whoever opened the address itself has no such page. */
export function leavePage(): void {
  if (window.history.state?.index > 0) history.goBack();
  else goToUsers();
}
