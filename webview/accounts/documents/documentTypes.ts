import { DeliveryPreference } from '@/api/accounts';
import { EdocType, type EdocPreferenceGroup } from '@/api/edocs';
import { hasPermission, isEnabled } from '@/core/settings';

/** Those that have screens; the server may name others. */
export type DocumentType = (typeof EdocType)[keyof typeof EdocType];

/** The last segment of an enrolment's address. */
export const EdocRouteType = {
  Estatements: 'estatements',
  /** For accounts that get both: from now on without paper. */
  GoPaperless: 'go-paperless',
  Notices: 'notices',
  Tax: 'tax',
} as const;
export type EdocRouteType = (typeof EdocRouteType)[keyof typeof EdocRouteType];

export const edocTypeByRoute = {
  'estatements': 'Statement',
  'go-paperless': 'Statement',
  'notices': 'Notice',
  'tax': 'Tax',
} as const satisfies Record<EdocRouteType, keyof typeof EdocType>;

export const isEdocRouteType = (segment: string | undefined): segment is EdocRouteType =>
  segment !== undefined && Object.hasOwn(edocTypeByRoute, segment);

const segments = { TAX: 'tax', NOTICE: 'notices', STATEMENT: 'estatements' } as const satisfies Record<DocumentType, EdocRouteType>;

export const typeOfRoute = (route: EdocRouteType): DocumentType => EdocType[edocTypeByRoute[route]];

/** Stands in the type's addresses, and names its texts. */
export const getDocumentRouteSegment = (type: DocumentType) => segments[type];

export const getDocumentsPath = (type: DocumentType, isManaging = false): string =>
  `/accounts/documents/${isManaging ? 'manage/' : ''}${getDocumentRouteSegment(type)}`;

/** Tax documents belong to the customer, so an account makes no difference. */
export function getDocumentsEnrollmentPath(type: DocumentType, accountId?: number | string): string {
  const account = accountId === undefined || type === EdocType.Tax ? '' : `${accountId}/`;
  return `/accounts/${account}documents/enrollment/${getDocumentRouteSegment(type)}`;
}

interface DocumentTab {
  desiredTab: DocumentType;
  /** What the path says; absent when it names no type. */
  previousPath?: string;
}

export function getDocumentTabFromPath(path: string, allowsStatements: boolean, allowsNotices: boolean): DocumentTab {
  for (const desiredTab of [EdocType.Statement, EdocType.Notice, EdocType.Tax]) {
    const previousPath = `/${getDocumentRouteSegment(desiredTab)}`;
    if (path.includes(previousPath)) return { desiredTab, previousPath };
  }
  if (allowsStatements) return { desiredTab: EdocType.Statement };
  return { desiredTab: allowsNotices ? EdocType.Notice : EdocType.Tax };
}

export const isElectronic = (preference: DeliveryPreference | undefined): boolean =>
  preference === DeliveryPreference.Electronic || preference === DeliveryPreference.Both;

export const findGroup = (groups: readonly EdocPreferenceGroup[] | undefined, type: DocumentType) =>
  groups?.find(({ electronicDocumentType }) => electronicDocumentType === type);

const checkSettings = {
  STATEMENT: 'accounts.estatement.pdf.verification.enabled',
  NOTICE: 'accounts.notices.pdf.verification.enabled',
  TAX: 'user.etaxDocument.pdf.verification.enabled',
} as const satisfies Record<DocumentType, string>;

/** Whether customers first have to show that they can open a PDF file. */
export const isPdfCheckRequired = (type: DocumentType): boolean => isEnabled(checkSettings[type]);

/** Which documents the customer may see at all. */
export const getAllowedDocuments = (): Record<DocumentType, boolean> => ({
  STATEMENT: hasPermission('accounts.documents.estatements.read'),
  NOTICE: hasPermission('accounts.documents.notices.read'),
  TAX: hasPermission('accounts.documents.tax.read'),
});
