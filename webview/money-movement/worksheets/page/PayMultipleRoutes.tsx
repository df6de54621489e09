import { useSelector } from 'react-redux';
import { useLocation } from '@/core/router';
import { getActiveProfileId } from '@/core/session';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { PageNotFound } from '@/ui-kit/pages/PageNotFound';
import { PayMultiplePage } from './PayMultiplePage';
import { readWorksheetAddress } from './worksheetAddress';

const WorksheetDetailsPage = lazyPage(() => import('../views/WorksheetDetailsPage'));

/** Many payments on one page, and each batch of them afterwards. */
export default function PayMultipleRoutes() {
  const { pathname } = useLocation();
  // Nothing of one profile may stay in view with the next.
  const profileId = useSelector(getActiveProfileId);
  const { id, section } = readWorksheetAddress(pathname);
  if (Number.isNaN(id)) return <PageNotFound />;
  if (id !== undefined && section === 'details') return <WorksheetDetailsPage key={`${profileId} ${id}`} id={String(id)} />;
  return <PayMultiplePage key={profileId} id={id} section={section} />;
}
