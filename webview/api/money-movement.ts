import type { LinkRecord } from '@/core/rest';
import { answer, apiPath, body, del, get, model, post, put, query, serviceClass, type PathValue } from './frame';
import type {
  AutoPaySettings,
  EBill,
  EBillActivation,
  EBillDetail,
  EBillEnrollment,
  EBillFiling,
  EBillPageForm,
  EBillPageSubmission,
} from './money-movement-ebills';
import type {
  MicroDeposits,
  Merchant,
  ModelAttribute,
  PayeeReminder,
  PostalAddress,
  ProviderProps,
  RecipientGroup,
  RecipientProvider,
  RecipientRequest,
  RoutingNumberAddressPage,
  RoutingNumberInstitution,
  SecondaryAccount,
  ServerRecipient,
  VerificationCodeRequest,
} from './money-movement-records';
import type {
  AchWorksheetPage,
  ScheduledTransfer,
  ServerSourceOption,
  SourceOptionsQuery,
  Transfer,
  TransferLimit,
  TransferLimitsQuery,
  TransferNowMetadata,
  TransferPage,
  TransferRequest,
  ValidationAnswer,
  WireTemplate,
  WireTemplateList,
} from './money-movement-transfers';
import type { EndpointType, TransferMethod, TransferMode, WorksheetStatus } from './money-movement-values';

export type * from './money-movement-ebills';
export type * from './money-movement-records';
export type * from './money-movement-transfers';

export class MoneyMovementApi extends serviceClass({
  getUploads: get('/v3/ach/file-upload', query()),
  uploadAchFile: post('/v3/ach/file-upload', body()),
  getAsyncAction: get('/v3/async/{actionId}'),
  getEBills: get('/v3/mm/ebills', answer<EBill[]>()),
  getPastEBills: get('/v3/mm/ebills/history'),
  deactivateEBill: del('/v3/mm/ebills/providers/{endpointProviderId}'),
  getEBillProviderDetails: get('/v3/mm/ebills/providers/{endpointProviderId}'),
  getEBillActivationForm: get('/v3/mm/ebills/providers/{endpointProviderId}/activation-form', answer<EBillPageForm>()),
  processEBillActivationFormV3: put(
    '/v3/mm/ebills/providers/{endpointProviderId}/activation-form',
    body<EBillPageSubmission>(),
    answer<EBillPageForm>(),
  ),
  disableAutoPay: del('/v3/mm/ebills/providers/{endpointProviderId}/autopay'),
  enableAutoPay: post(
    '/v3/mm/ebills/providers/{endpointProviderId}/autopay',
    body<AutoPaySettings>(),
    answer<AutoPaySettings>(),
  ),
  updateAutoPayDetails: put(
    '/v3/mm/ebills/providers/{endpointProviderId}/autopay',
    body<AutoPaySettings>(),
    answer<AutoPaySettings>(),
  ),
  getEBillPaperSuppressionForm: get(
    '/v3/mm/ebills/providers/{endpointProviderId}/paper-suppression-form',
    answer<EBillPageForm>(),
  ),
  processEBillPaperSuppressionForm: put(
    '/v3/mm/ebills/providers/{endpointProviderId}/paper-suppression-form',
    body<EBillPageSubmission>(),
    answer<EBillPageForm>(),
  ),
  fileEBill: post('/v3/mm/ebills/{ebillId}/file', body<EBillFiling>()),
  getEBillDetails: get('/v3/mm/ebills/{ebillId}', answer<EBill & EBillDetail>()),
  createEndpoint: post('/v3/mm/endpoints', body<RecipientRequest>(), query(), answer<ServerRecipient>()),
  getEndpointsWithDetails: get('/v3/mm/endpoints', answer<ServerRecipient[]>()),
  getExternalEndpoints: get('/v3/mm/endpoints', answer<ServerRecipient[]>()),
  getEbillEndpointsWithDetails: get('/v3/mm/endpoints/ebill'),
  getActiveSourcesEligibleForTransferMethod: get('/v3/mm/endpoints/eligible', answer<ServerRecipient[]>()),
  createEndpointGroup: post('/v3/mm/endpoints/groups', body<{ name: string }>(), answer<RecipientGroup>()),
  getEndpointGroups: get('/v3/mm/endpoints/groups', answer<{ groups: RecipientGroup[] }>()),
  updateEndpoints: put('/v3/mm/endpoints/groups', body()),
  getVisibleEndpointGroups: get('/v3/mm/endpoints/groups/visible'),
  deleteEndpoint$DELETE$v3_mm_endpoints_groups_groupId: del('/v3/mm/endpoints/groups/{groupId}'),
  updateEndpoint$PUT$v3_mm_endpoints_groups_groupId: put(
    '/v3/mm/endpoints/groups/{groupId}',
    body<RecipientGroup>(),
    answer<RecipientGroup>(),
  ),
  searchMerchants: get('/v3/mm/endpoints/merchants', answer<Merchant[]>()),
  getMerchantAddresses: get('/v3/mm/endpoints/merchants/{merchantId}/addresses', answer<PostalAddress[]>()),
  searchP2PRecipients: get('/v3/mm/endpoints/p2precipients', query()),
  getQuickPayEndpointsWithDetails: get('/v3/mm/endpoints/quickpay'),
  getTransferNowEndpointsWithDetails: get('/v3/mm/endpoints/transfernow'),
  deleteEndpoint$DELETE$v3_mm_endpoints_endpointId: del('/v3/mm/endpoints/{endpointId}'),
  getEndpointWithEbillDetails: get(
    '/v3/mm/endpoints/{endpointId}',
    query<{ ebillDetails?: boolean; reminderDetails?: boolean }>(),
    answer<ServerRecipient>(),
  ),
  updateEndpoint$PUT$v3_mm_endpoints_endpointId: put(
    '/v3/mm/endpoints/{endpointId}',
    body<RecipientRequest>(),
    answer<ServerRecipient>(),
  ),
  createEndpointProvider: post('/v3/mm/endpoints/{endpointId}/providers', body(), query()),
  deleteEndpointProvider: del('/v3/mm/endpoints/{endpointId}/providers/{providerId}'),
  updateEndpointProvider: put(
    '/v3/mm/endpoints/{endpointId}/providers/{providerId}',
    body<RecipientProvider>(),
    answer<RecipientProvider>(),
  ),
  validateEndpointProvider: get('/v3/mm/endpoints/{endpointId}/providers/{providerId}/validate'),
  verifyEndpointProvider: put(
    '/v3/mm/endpoints/{endpointId}/providers/{providerId}/verification',
    body<MicroDeposits>(),
    answer<RecipientProvider>(),
  ),
  getProviderMetadata: get('/v3/mm/meta', answer<ProviderProps>()),
  getTransfers$GET$v3_mm_transfers: get('/v3/mm/transfers'),
  scheduleTransfer: post('/v3/mm/transfers', body<TransferRequest>(), answer<ScheduledTransfer>()),
  getLatestTransfers: get('/v3/mm/transfers/latest', answer<Transfer[]>()),
  getTransferRecurringEarliestEndDate: get('/v3/mm/transfers/recurring/earliest-end-date', query()),
  getTransferSendDate: get('/v3/mm/transfers/send-date', query<SendDateQuery>(), answer<string>()),
  getTransferSourceOptions: get('/v3/mm/transfers/source-options'),
  getTransferSourceOptionsByQuery: get(
    '/v3/mm/transfers/source-options',
    query<SourceOptionsQuery>(),
    answer<ServerSourceOption[]>(),
  ),
  getTransferSourceOptionsForDestination: get(
    '/v3/mm/transfers/source-options/{destinationSource}:{destinationId}',
    query<Pick<SourceOptionsQuery, 'preferredOptions'>>(),
    answer<ServerSourceOption[]>(),
  ),
  getTransferSourceOptionsWithDetails: get(
    '/v3/mm/transfers/source-options/{destinationSource}:{destinationId}/details',
    query(),
  ),
  getUpcomingTransfers: get('/v3/mm/transfers/upcoming'),
  getTransfer: get('/v3/mm/transfers/{transferId}', answer<Transfer>()),
  updateTransfer: put('/v3/mm/transfers/{transferId}', body(), query()),
  getTransferSourceOptions$GET$v3_mm_transfers_transferId_sourceoptions: get(
    '/v3/mm/transfers/{transferId}/source-options',
    answer<ServerSourceOption[]>(),
  ),
  createWorksheet: post('/v3/mm/worksheets', body<Worksheet>(), query(), answer<Worksheet>()),
  getActiveWorksheetsV3: get('/v3/mm/worksheets'),
  getDefaultWorksheet: get('/v3/mm/worksheets/default', query<DefaultWorksheetQuery>(), answer<ServerWorksheet>()),
  validateWorksheetItem: post('/v3/mm/worksheets/items/validate', body(), query()),
  deleteWorksheet: del('/v3/mm/worksheets/{worksheetId}', query(), answer<Worksheet>()),
  getWorksheet: get('/v3/mm/worksheets/{worksheetId}', answer<ServerWorksheet>()),
  updateWorksheet: put('/v3/mm/worksheets/{worksheetId}', body<Worksheet>(), query(), answer<Worksheet>()),
  getEBillActivation: get('/v4/mm/ebills/endpoints/{endpointId}/activation', answer<EBillActivation>()),
  processEBillActivationFormV4: post('/v4/mm/ebills/endpoints/{endpointId}/activation', body()),
  getEBillEnrollment: get('/v4/mm/ebills/endpoints/{endpointId}/enroll', answer<EBillEnrollment>()),
  processEBillEnrollment: post('/v4/mm/ebills/endpoints/{endpointId}/enroll', body()),
  getEBillPaperSuppression: get('/v4/mm/ebills/endpoints/{endpointId}/paper-suppression', answer<EBillPageForm>()),
  processEBillPaperSuppression: post('/v4/mm/ebills/endpoints/{endpointId}/paper-suppression', body()),
  createEndpointReminder: post('/v4/mm/endpoints/reminders', body<PayeeReminder>(), answer<PayeeReminder>()),
  deleteEndpointReminder: del('/v4/mm/endpoints/reminders/{reminderId}'),
  updateEndpointReminder: put('/v4/mm/endpoints/reminders/{reminderId}', body<PayeeReminder>(), answer<PayeeReminder>()),
  skipEndpointReminder: put(
    '/v4/mm/endpoints/reminders/{reminderId}/skip',
    body<PayeeReminder>(),
    answer<PayeeReminder>(),
  ),
  addSecondaryAccount: put(
    '/v4/mm/endpoints/{endpointId}/providers/{providerId}/secondaryaccount',
    body<SecondaryAccount>(),
  ),
  deleteSecondaryAccount: del('/v4/mm/endpoints/{endpointId}/providers/{providerId}/secondaryaccount'),
  createEnrollment: post('/v4/mm/enrollment', body()),
  getTransfers$GET$v4_mm_transfers: get('/v4/mm/transfers', query(), answer<TransferPage>()),
  getLimits: get('/v4/mm/transfers/limits', query<TransferLimitsQuery>(), answer<TransferLimit>()),
  getThirdPartyMeta: get(
    '/v4/mm/transfers/third-party-meta',
    query<ThirdPartyMetaQuery>(),
    answer<TransferNowMetadata>(),
  ),
  validateTransfer: post('/v4/mm/transfers/validate', body<TransferRequest>(), answer<ValidationAnswer | undefined>()),
  getCheckImage: get('/v4/mm/transfers/{transferId}/checkimage'),
  createWireTemplate: post('/v4/mm/wire-templates', body<WireTemplate>(), answer<WireTemplate>()),
  getWireTemplates: get('/v4/mm/wire-templates', answer<WireTemplateList>()),
  deleteWireTemplate: del('/v4/mm/wire-templates/{templateId}'),
  getWireTemplate: get('/v4/mm/wire-templates/{templateId}'),
  updateWireTemplate: put('/v4/mm/wire-templates/{templateId}', body()),
  getActiveWorksheetsV4: get('/v4/mm/worksheets', answer<AchWorksheetPage>()),
  getActiveTemplates: get('/v4/mm/worksheets/templates', answer<WorksheetTemplate[]>()),
  validateWorksheet: post('/v4/mm/worksheets/validate', body(), answer<WorksheetValidation>()),
  cancelWorksheet: put('/v4/mm/worksheets/{worksheetId}/cancel'),
  getRoutingNumberInstitution: get('/v4/rtn/institutions/{routingNumber}', answer<RoutingNumberInstitution>()),
  getRoutingNumberAddresses: get(
    '/v4/rtn/institutions/{routingNumber}/addresses',
    query<{ page?: number }>(),
    answer<RoutingNumberAddressPage>(),
  ),
  sendVerificationCode: post('/v3/users/current/auth', body<VerificationCodeRequest>()),
  verifyVerificationCode: post('/v3/users/current/auth/{code}', body<VerificationCodeRequest>()),
}) {}

/** Files are fetched by the browser or the phone, which take an address. */
export const paymentFiles = {
  transferPdf: (id: PathValue) => apiPath('/v3/mm/transfers/{id}.pdf', [id]),
  worksheetPdf: (id: PathValue) => apiPath('/v3/mm/worksheets/{id}.pdf', [id]),
};

class AttributedFields {
  attributes?: ModelAttribute[];
  captureAttributes?: unknown;
}

/** An account or a payee; a request names it by the id alone. */
export interface WorksheetParty {
  id: number | string;
  [field: string]: any;
}

/** One payment of a worksheet. */
export const WorksheetItem = model(class extends AttributedFields {
  amount?: number;
  confirmationNumber?: string;
  destination?: WorksheetParty;
  earliestScheduleDate?: string;
  ebill?: EBill;
  /** Absent while the item is new. */
  id?: number | string;
  leadDays?: number;
  links?: Record<string, LinkRecord | undefined>;
  memo?: string;
  /** The payment goes out as a paper check. */
  paperPaymentRequired?: boolean;
  providerOption?: WorksheetParty;
  scheduledDate?: string;
  /** The part that goes to the recipient's second account. */
  secondarySplitAmount?: number;
  source?: WorksheetParty;
  sourceOptions?: ServerSourceOption[];
  status?: string;
  statusText?: string;
  transferMethod?: TransferMethod;
});
export type WorksheetItem = InstanceType<typeof WorksheetItem>;

/** Payments made at once, or a template of them. */
export const Worksheet = model(class extends AttributedFields {
  allowDuplicatePayments?: boolean;
  /** The change that waits for approval. */
  approvalAction?: string;
  approvalItemId?: number | string;
  description?: string;
  destinationType?: EndpointType;
  /** Absent while the worksheet is new. */
  id?: number | string;
  items?: WorksheetItem[];
  name?: string;
  provider?: { transferMethod?: TransferMethod; name?: string };
  recurring?: boolean;
  recurringModel?: Record<string, any>;
  sourceOptions?: ServerSourceOption[];
  status?: WorksheetStatus;
  statusText?: string;
  template?: boolean;
});
export type Worksheet = InstanceType<typeof Worksheet>;

/** As the server answers it, with what may be done about it. */
export interface ServerWorksheet extends Worksheet {
  links?: Record<string, LinkRecord | undefined>;
}

/** One entry of the list of templates. */
export interface WorksheetTemplate {
  /** Absent for the one that the bank makes of all payees. */
  id?: number | string;
  name?: string;
  status?: WorksheetStatus;
  transferMethod?: TransferMethod;
  destinationType?: EndpointType;
  links?: Record<string, LinkRecord | undefined>;
}

export interface WorksheetValidation {
  items: { destinationId: string; rule: string }[];
}

export interface SendDateQuery {
  providerName: TransferMethod;
  providerOption: number | string;
  date: string;
}

export interface ThirdPartyMetaQuery {
  sourceId: number | string;
  destinationId: number | string;
  transferMethod: TransferMethod;
  mode: TransferMode;
}

export interface DefaultWorksheetQuery {
  transferMethod: TransferMethod;
  destinationType: EndpointType;
}
