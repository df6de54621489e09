import type { DeliveryPreference } from './accounts';
import { answer, body, get, put, serviceClass, type ServerValue } from './frame';

export class EdocsApi extends serviceClass({
  getAccountDocumentLinks: get('/v4/edocs/accounts/{accountId}/links', answer<AccountDocumentLinks>()),
  getSingleAccountDeliveryPreference: get(
    '/v4/edocs/accounts/{accountId}/preferences',
    answer<AccountDeliveryPreference>(),
  ),
  getPreferences: get('/v4/edocs/preferences', answer<EdocPreferenceGroup[]>()),
  updatePreferences: put('/v4/edocs/preferences', body<EdocPreferenceUpdate>(), answer<EdocPreferenceOutcome>()),
  userWasPrompted: put('/v4/edocs/prompted/{promptType}'),
  viewEdocumentPdf$GET$v4_edocs_view_type_documentId: get('/v4/edocs/view/{type}/{documentId}'),
  viewEdocumentHtml$GET$v4_edocs_view_type_documentId_html: get('/v4/edocs/view/{type}/{documentId}/html'),
  viewEdocumentPdf$GET$v4_edocs_view_userAccountId_type_documentId: get(
    '/v4/edocs/view/{userAccountId}/{type}/{documentId}',
  ),
  viewEdocumentHtml$GET$v4_edocs_view_userAccountId_type_documentId_html: get(
    '/v4/edocs/view/{userAccountId}/{type}/{documentId}/html',
  ),
  getUserEdocumentListByType: get('/v4/edocs/{type}', answer<EdocDocument[]>()),
}) {}

export const EdocType = { Tax: 'TAX', Notice: 'NOTICE', Statement: 'STATEMENT' } as const;
export type EdocType = ServerValue<typeof EdocType>;

export interface EdocDocument {
  /** "YYYY-MM-DD". */
  documentDate: string;
  documentName: string;
  endpoints: { file?: string; html?: string };
}

export interface AccountDocumentLinks {
  accountDocumentLinks?: Record<string, EdocDocument[] | undefined>;
}

export interface AccountDeliveryPreference {
  preferences?: Partial<Record<EdocType, { preference: DeliveryPreference }>>;
}

/** The delivery of one type of document. */
export interface EdocPreferenceGroup {
  electronicDocumentType: EdocType;
  accounts?: EdocAccountPreference[];
  /** A file that the customer has to be able to open before enrolling. */
  pdfUrl?: string;
  /** The code printed in that file. */
  pdfText?: string;
  enrollAllSelected?: boolean;
  /** Tax documents belong to the customer, not to an account. */
  taxPreference?: DeliveryPreference;
  availableTaxPreferences?: DeliveryPreference[];
}

export interface EdocAccountPreference {
  userAccountId: number;
  preference: DeliveryPreference;
  availablePreferences?: DeliveryPreference[];
  hidden?: boolean;
  nickname?: string;
  name?: string;
  accountNumber?: string;
  balance?: number;
}

export interface EdocPreferenceUpdate {
  electronicDocumentType: EdocType;
  accounts?: Pick<EdocAccountPreference, 'userAccountId' | 'preference' | 'hidden'>[];
  taxPreference?: DeliveryPreference;
  /** The code of the file that the customer was able to open. */
  code?: string;
}

export interface EdocPreferenceOutcome {
  accounts?: EdocAccountOutcome[];
}

/** An account after a change of its delivery, which may have failed for it alone. */
export interface EdocAccountOutcome extends Partial<Omit<EdocAccountPreference, 'availablePreferences' | 'hidden'>> {
  id?: number;
  /** In place of `preference` where statements are concerned. */
  statementPreference?: DeliveryPreference;
}
