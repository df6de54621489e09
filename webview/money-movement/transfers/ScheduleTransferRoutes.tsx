import { useLocation } from '@/core/router';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import ScheduleTransferPage from './ScheduleTransferPage';

const TransferDetailsPage = lazyPage(() => import('./details/TransferDetailsPage'));

/** Where money is moved, and what stands in the list beside it. */
export default function ScheduleTransferRoutes() {
  const { pathname } = useLocation();
  const id = /^\/transfers\/schedule\/(\d+)$/.exec(pathname)?.[1];
  return id ? <TransferDetailsPage id={id} /> : <ScheduleTransferPage />;
}
