import { useSelector } from 'react-redux';
import { Redirect, useLocation } from '@/core/router';
import { getActiveProfileId } from '@/core/session';
import { isBusinessProfile } from '../../model/recipient';
import WorksheetDetailsPage from '../../worksheets/views/WorksheetDetailsPage';
import TransferDetailsPage from '../details/TransferDetailsPage';
import { getActivityScreen } from './activityScreen';
import { TransferHistoryHome } from './TransferHistoryHome';
import { UpcomingPaymentsHome } from './UpcomingPaymentsHome';

/** The lists of what is scheduled and paid, and what each of their rows leads to. */
export default function TransfersActivityRoutes() {
  const { pathname } = useLocation();
  // Nothing of one profile may stay in view with the next.
  const profileId = useSelector(getActiveProfileId);
  const screen = getActivityScreen(pathname, isBusinessProfile());
  switch (screen.name) {
    case 'redirect':
      return <Redirect to={screen.to} />;
    case 'details':
      return <TransferDetailsPage key={profileId} id={screen.id} />;
    case 'batch':
      return <WorksheetDetailsPage key={profileId} id={screen.id} />;
    case 'upcoming':
      return <UpcomingPaymentsHome key={profileId} tab={screen.tab} />;
    default:
      return <TransferHistoryHome key={profileId} transferContentType={screen.type} tab={screen.tab} />;
  }
}
