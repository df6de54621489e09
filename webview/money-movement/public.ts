/** What other feature modules may use of payments and transfers. */
export { canEnrollInBillPay } from './enrolment/enrollmentRules';
export { BillPayEnrollmentWidget } from './enrolment/EnrollmentWidgets';
export { LimitPeriod, TransferType } from './model/enumerations';
export {
  DirectDepositWorksheetSummary,
  MxConnectWidget,
  OutOfBandVerification,
  TransferDrawer,
} from './lentScreens';
export { isOutOfBandEnabled } from './recipients/add/isOutOfBandEnabled';
export { getTransferMethodLabel } from './model/recipient';
export { canLaunchP2P, P2PWidget } from './partners/PartnerWidgets';
export { openTransferDrawer } from './transfers/openTransferWizard';

export { useQuickTools } from './transfers/wizard/quick/useQuickTools';

export { fetchWorksheet } from './services/worksheetServices';
