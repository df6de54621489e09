import { useSelector } from 'react-redux';
import { matchPath, useLocation } from '@/core/router';
import { getActiveProfileId } from '@/core/session';
import { lazyPage } from '@/core/shell/lazyPage';
import UserManagementHome from './UserManagementHome';

const UserDetailPage = lazyPage(() => import('./UserDetailPage'));

/** The list, one user, or one change of a user, as the address says. */
export default function UserManagement() {
  const { pathname } = useLocation();
  // Nothing of one company may stay in view with the next.
  const profileId = useSelector(getActiveProfileId);
  const change = matchPath<{ id: string }>(pathname, { path: '/user-management/approvals/:id', exact: true });
  const user = matchPath<{ id: string }>(pathname, { path: '/user-management/:id', exact: true });
  const id = (change ?? user)?.params.id;
  if (!id) return <UserManagementHome key={profileId} />;
  return <UserDetailPage key={`${profileId} ${pathname}`} id={id} isPendingApprovalsView={Boolean(change)} />;
}
