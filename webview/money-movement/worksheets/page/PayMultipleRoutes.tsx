import { useSelector } from 'react-redux';
import { useLocation } from '@/core/router';
import { getActiveProfileId } from '@/core/session';
import WorksheetDetailsPage from '../views/WorksheetDetailsPage';
import { PayMultiplePage } from './PayMultiplePage';

/** Many payments on one page, and each batch of them afterwards. */
export default function PayMultipleRoutes() {
  const { pathname } = useLocation();
  // Nothing of one profile may stay in view with the next.
  const profileId = useSelector(getActiveProfileId);
  const id = /^\/money-movement\/multiple\/(\d+)(\/|$)/.exec(pathname)?.[1];
  if (id) return <WorksheetDetailsPage key={`${profileId} ${id}`} id={id} />;
  return <PayMultiplePage key={profileId} />;
}
