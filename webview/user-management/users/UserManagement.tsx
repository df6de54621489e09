import { matchPath, useLocation } from '@/core/router';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import UserManagementHome from './UserManagementHome';

const UserDetailPage = lazyPage(() => import('./UserDetailPage'));

/** The list, one user, or one change of a user, as the address says. */
export default function UserManagement() {
  const { pathname } = useLocation();
  const change = matchPath<{ id: string }>(pathname, { path: '/user-management/approvals/:id', exact: true });
  const user = matchPath<{ id: string }>(pathname, { path: '/user-management/:id', exact: true });
  const id = (change ?? user)?.params.id;
  if (!id) return <UserManagementHome />;
  return <UserDetailPage key={pathname} id={id} isPendingApprovalsView={Boolean(change)} />;
}
