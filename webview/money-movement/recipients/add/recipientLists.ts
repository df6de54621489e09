import { dispatch, getState } from '@/core/global';
import { history } from '@/core/router';
import { AddRecipientType, RecipientRoute } from '../../model/enumerations';
import { getRecipientsSearch, MoneyMovementActions } from '../../state/moneyMovementSlice';
import { RecipientsActions, RecipientsSelectors } from '../../state/recipientsSlice';
import { findRecipients } from '../list/findRecipients';

/** Where a payment may be half entered: adding its recipient must not lead away from it. */
const PAGES_TO_STAY_ON = ['/transfers/schedule', '/money-movement/multiple'];

export function showList(route: RecipientRoute, isAboveAnotherDrawer: boolean): void {
  const { pathname } = history.location;
  const staysHere = isAboveAnotherDrawer || PAGES_TO_STAY_ON.some((page) => pathname.startsWith(page));
  if (!staysHere && pathname !== route) history.push(route);
}

const contentOf = (route: RecipientRoute) =>
  route === RecipientRoute.Payments ? AddRecipientType.Payments : AddRecipientType.Transfers;

/**
 * People look for somebody before they add them: a search that still hides them makes it look as if they weren't there.
 * Who has left the form may be searching for somebody else by now, and keeps what finds anybody.
 */
export function endSearch(route: RecipientRoute, isFormLeft: boolean): void {
  const search = getRecipientsSearch(getState(), contentOf(route));
  const isOfUse = isFormLeft && findRecipients(RecipientsSelectors.getRecipients(getState()) ?? [], search).length > 0;
  if (search && !isOfUse) dispatch(MoneyMovementActions.setRecipientsSearch('', contentOf(route)));
}

/** For a recipient that the store has not been told of: whoever looks at the list must see it. */
export function refreshList(route: RecipientRoute): void {
  if (history.location.pathname !== route) return;
  dispatch(RecipientsActions.getRecipients(contentOf(route)));
}
