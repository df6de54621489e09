import { lazy } from 'react';

/** What other feature modules may use of payments and transfers. */
export { canEnrollInBillPay } from './enrolment/enrollmentRules';
export { BillPayEnrollmentWidget } from './enrolment/EnrollmentWidgets';
export * from './model/enumerations';
export { isOutOfBandEnabled } from './recipients/add/isOutOfBandEnabled';
export { getRecipientDisplayName, getTransferMethodLabel } from './model/recipient';
export { canCreateTransferOfType } from './model/transferDisplay';
export { canLaunchExternalA2A, canLaunchP2P, ExternalA2AWidget, P2PWidget } from './partners/PartnerWidgets';
export {
  openPaymentDrawer,
  openRecurringPaymentDrawer,
  openTransferDrawer,
  openWireTransferDrawer,
  type TransferDrawerOptions,
} from './transfers/openTransferWizard';

/** The wizard as an opened drawer shows it. */
export const TransferDrawer = lazy(() => import('./transfers/wizard/drawers/TransferDrawer'));

export { QuickTransferWidget, type QuickTransferWidgetProps } from './transfers/wizard/quick/QuickTransferWidget';
export { useQuickTools } from './transfers/wizard/quick/useQuickTools';

export const OutOfBandVerification = lazy(() =>
  import('./recipients/add/OutOfBandVerification').then((module) => ({ default: module.OutOfBandVerification })),
);

/** A company's payments to its employees, or a template of them. */
export const DirectDepositWorksheetSummary = lazy(() => import('./worksheets/views/DirectDepositWorksheetSummary'));
export { fetchWorksheet } from './services/worksheetServices';

/** The page on which customers connect their accounts elsewhere. */
export const MxConnectWidget = lazy(() =>
  import('./recipients/add/MxConnectWidget').then((module) => ({ default: module.MxConnectWidget })),
);
