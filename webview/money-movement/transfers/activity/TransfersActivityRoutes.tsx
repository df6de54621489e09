/*
 * Picks the page for an activity address. getActivityScreen turns the path and the kind of profile
 * into a named screen, and the switch renders it with the id, tab or type that the screen carries.
 */
import { Redirect, useLocation } from '@/core/router';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { isBusinessProfile } from '../../model/recipient';
import { getActivityScreen } from './activityScreen';
import { TransferHistoryHome } from './TransferHistoryHome';
import { UpcomingPaymentsHome } from './UpcomingPaymentsHome';

/**
 * Both detail pages are loaded by dynamic import, and are defined outside the component so that a
 * render does not create them anew.
 */
const TransferDetailsPage = lazyPage(() => import('../details/TransferDetailsPage'));
const WorksheetDetailsPage = lazyPage(() => import('../../worksheets/views/WorksheetDetailsPage'));

/** The lists of what is scheduled and paid, and what each of their rows leads to. */
export default function TransfersActivityRoutes() {
  const { pathname } = useLocation();
  const screen = getActivityScreen(pathname, isBusinessProfile());
  switch (screen.name) {
    case 'redirect':
      return <Redirect to={screen.to} />;
    case 'details':
      return <TransferDetailsPage id={screen.id} />;
    case 'batch':
      return <WorksheetDetailsPage id={screen.id} />;
    case 'upcoming':
      return <UpcomingPaymentsHome tab={screen.tab} />;
    // The remaining screen is the history, the one that needs a content type.
    default:
      return <TransferHistoryHome transferContentType={screen.type} tab={screen.tab} />;
  }
}
