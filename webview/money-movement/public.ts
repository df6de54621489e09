/** What other feature modules may use of payments and transfers. */
export { canEnrollInBillPay } from './enrolment/enrollmentRules';
export { BillPayEnrollmentWidget } from './enrolment/EnrollmentWidgets';
export * from './model/enumerations';
export {
  DirectDepositWorksheetSummary,
  MxConnectWidget,
  OutOfBandVerification,
  TransferDrawer,
} from './lentScreens';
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

export { QuickTransferWidget, type QuickTransferWidgetProps } from './transfers/wizard/quick/QuickTransferWidget';
export { useQuickTools } from './transfers/wizard/quick/useQuickTools';

export { fetchWorksheet } from './services/worksheetServices';
