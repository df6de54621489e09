import { useSelector } from 'react-redux';
import { getState } from '@/core/global';
import { Redirect, useLocation } from '@/core/router';
import { getActiveProfileId } from '@/core/session';
import { sameId } from '@/ui-kit/forms/sameId';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { PageNotFound } from '@/ui-kit/pages/PageNotFound';
import { isCorrected } from '../pay/correctedBatches';
import { WorksheetSelectors } from '../state/worksheetsSlice';
import { PayMultiplePage } from './PayMultiplePage';
import { readWorksheetAddress, worksheetPath } from './worksheetAddress';

const WorksheetDetailsPage = lazyPage(() => import('../views/WorksheetDetailsPage'));

/** Many payments on one page, and each batch of them afterwards. */
export default function PayMultipleRoutes() {
  const { pathname } = useLocation();
  // Nothing of one profile may stay in view with the next.
  const profileId = useSelector(getActiveProfileId);
  const { id, section } = readWorksheetAddress(pathname);
  if (Number.isNaN(id)) return <PageNotFound />;
  if (id !== undefined && section === 'details') return <WorksheetDetailsPage key={`${profileId} ${id}`} id={String(id)} />;
  // The one in view stays until it is known what became of it.
  const isInView = sameId(WorksheetSelectors.getCurrentWorksheet(getState())?.id, id);
  if (isCorrected(id) && !isInView) return <Redirect to={worksheetPath(undefined)} up />;
  return <PayMultiplePage key={profileId} id={id} section={section} />;
}
