import type { FeatureModule, NavItem, RouteConfig } from '@/core/featureModule';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { moneyMovementReducer } from './state/moneyMovementSlice';
import { recipientsReducer } from './state/recipientsSlice';
import { providerPropsWorkers, recipientsWorkers } from './state/workers';
import { worksheetsReducer } from './worksheets/state/worksheetsSlice';
import { worksheetsWorkers } from './worksheets/state/worksheetsWorkers';

const EbillsPage = lazyPage(() => import('./ebills/EbillsPage'));
const BillPayEnrollmentPage = lazyPage(() => import('./enrolment/BillPayEnrollmentPage'));
const TransferNowEnrollmentPage = lazyPage(() => import('./enrolment/TransferNowEnrollmentPage'));
const RecipientsPage = lazyPage(() => import('./recipients/home/RecipientsPage'));
const PayMultipleRoutes = lazyPage(() => import('./worksheets/page/PayMultipleRoutes'));
const WireTemplatesPage = lazyPage(() => import('./transfers/wire-templates/WireTemplatesPage'));
const TransfersActivityRoutes = lazyPage(() => import('./transfers/activity/TransfersActivityRoutes'));
const ScheduleTransferRoutes = lazyPage(() => import('./transfers/ScheduleTransferRoutes'));

const payments: RouteConfig = {
  path: '/money-movement',
  permission: 'money-movement.payments.read',
  childRoutes: [
    { path: '/multiple', permission: 'money-movement.multiple.read', component: PayMultipleRoutes },
    { path: '/transfers', permission: 'money-movement.payments.read', component: TransfersActivityRoutes },
    { path: '/payees', permission: 'money-movement.payments.recipients.read', component: RecipientsPage },
    { path: '/history', permission: 'money-movement.payments.read', component: TransfersActivityRoutes },
    { path: '/ebills', permission: 'money-movement.ebills.read', component: EbillsPage },
    { path: '/enroll/bill-pay', permission: 'money-movement.enroll.read', component: BillPayEnrollmentPage },
  ],
};

const transfers: RouteConfig = {
  path: '/transfers',
  permission: 'money-movement.transfers.read',
  childRoutes: [
    { path: '/schedule', permission: 'money-movement.transfers.read', component: ScheduleTransferRoutes },
    { path: '/transfer-accounts', permission: 'money-movement.transfers.recipients.read', component: RecipientsPage },
    { path: '/enroll/transfer-now', permission: 'money-movement.transfer-now.enroll.read', component: TransferNowEnrollmentPage },
    { path: '/history', permission: 'money-movement.transfers.read', component: TransfersActivityRoutes },
    { path: '/wire-templates', permission: 'money-movement.wire-templates.read', component: WireTemplatesPage },
  ],
};

/** Sub-items in the order of the menu. */
const subitems = (parent: string, items: [title: string, href: string, role: string][]): NavItem[] =>
  items.map(([title, href, role], index) => ({
    title: `nav.${parent}.${title}`,
    href,
    role: `money-movement.${role}.read`,
    position: index + 1,
  }));

const moneyMovementFeature: FeatureModule = {
  getRouteConfig: () => [payments, transfers],
  getNavConfig: () => [
    {
      title: 'nav.payments',
      href: 'money-movement',
      key: 'payments',
      role: 'money-movement.payments.read',
      position: 2,
      subitems: subitems('payments', [
        ['schedule', 'money-movement/multiple', 'multiple'],
        ['upcoming', 'money-movement/transfers', 'payments'],
        ['payees', 'money-movement/payees', 'payments.recipients'],
        ['history', 'money-movement/history', 'payments'],
        ['ebills', 'money-movement/ebills', 'ebills'],
      ]),
    },
    {
      title: 'nav.transfers',
      href: 'transfers',
      role: 'money-movement.transfers.read',
      position: 2,
      subitems: subitems('transfers', [
        ['schedule', 'transfers/schedule', 'transfers'],
        ['transfer-accounts', 'transfers/transfer-accounts', 'transfers.recipients'],
        ['history', 'transfers/history', 'transfers'],
        ['wire-templates', 'transfers/wire-templates', 'wire-templates'],
      ]),
    },
  ],
  getSagas: () => [providerPropsWorkers, recipientsWorkers, worksheetsWorkers],
  getReducers: () => ({ moneyMovement: moneyMovementReducer, recipients: recipientsReducer, worksheets: worksheetsReducer }),
};

export default moneyMovementFeature;
