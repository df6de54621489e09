import { useLocation } from '@/core/router';
import TransferDetailsPage from './details/TransferDetailsPage';
import ScheduleTransferPage from './ScheduleTransferPage';

/** Where money is moved, and what stands in the list beside it. */
export default function ScheduleTransferRoutes() {
  const { pathname } = useLocation();
  const id = /^\/transfers\/schedule\/(\d+)$/.exec(pathname)?.[1];
  return id ? <TransferDetailsPage id={id} /> : <ScheduleTransferPage />;
}
