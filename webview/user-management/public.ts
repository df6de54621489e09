/** What other feature modules may use of approvals and business users. Their pages stay out: payments show the summary, and the queue shows payments. */
export { ApprovalSummary } from './lentScreens';
