/*
 * Registers approvals with the app: the routes, the navigation entries and the saga that keeps the
 * badge. Routes and navigation are both derived from one list of queues, so a path and its
 * permission cannot drift apart between them.
 */
import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { approvalsBadgeWorker } from './badges';

const ApprovalsQueue = lazyPage(() => import('./queue/ApprovalsQueue'));

/**
 * The order here is the order in the menu: the third entry becomes approvals/stop-payments at
 * position 3. All three paths open the same page component, which is loaded when first needed.
 */
const queues = [
  { path: '/payments-transfers', title: 'nav.approvals.paymentsTransfers', permission: 'approvals.money-movement.read' },
  { path: '/ach-templates', title: 'nav.approvals.achTemplates', permission: 'approvals.ach-template.read' },
  { path: '/stop-payments', title: 'nav.approvals.stopPayments', permission: 'approvals.stop-payment.read' },
];

const approvalsFeature: FeatureModule = {
  getRouteConfig: () => [
    {
      path: '/approvals',
      permission: 'approvals.read',
      childRoutes: queues.map(({ path, permission }) => ({ path, permission, component: ApprovalsQueue })),
    },
  ],
  getNavConfig: () => [
    {
      title: 'nav.approvals',
      href: 'approvals',
      role: 'approvals.read',
      ariaLabel: 'nav.approvals.ariaLabel',
      position: 6,
      subitems: queues.map(({ path, title, permission }, index) => ({
        title,
        href: `approvals${path}`,
        role: permission,
        ariaLabel: `${title}.ariaLabel`,
        position: index + 1,
      })),
    },
  ],
  getSagas: () => [approvalsBadgeWorker],
};

export default approvalsFeature;
