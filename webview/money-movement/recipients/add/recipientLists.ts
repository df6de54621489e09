import { dispatch } from '@/core/global';
import { history } from '@/core/router';
import { AddRecipientType, RecipientRoute } from '../../model/enumerations';
import { RecipientsActions } from '../../state/recipientsSlice';

/** Where a payment may be half entered: adding its recipient must not lead away from it. */
const PAGES_TO_STAY_ON = ['/transfers/schedule', '/money-movement/multiple'];

export function showList(route: RecipientRoute, isAboveAnotherDrawer: boolean): void {
  const { pathname } = history.location;
  const staysHere = isAboveAnotherDrawer || PAGES_TO_STAY_ON.some((page) => pathname.startsWith(page));
  if (!staysHere && pathname !== route) history.push(route);
}

/** For a recipient that the store has not been told of: whoever looks at the list must see it. */
export function refreshList(route: RecipientRoute): void {
  if (history.location.pathname !== route) return;
  const isPayee = route === RecipientRoute.Payments;
  dispatch(RecipientsActions.getRecipients(isPayee ? AddRecipientType.Payments : AddRecipientType.Transfers));
}
