import { EdocsApi, EdocType, type EdocDocument } from '@/api/edocs';
import { createApiClient } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';
import type { AccountId } from '../state/accountRequests';

const edocsApi = createApiClient(EdocsApi);

/** Pairs of a year and its documents, the newest year first. */
export type DocumentsByYear = [year: number, documents: EdocDocument[]][];

/** The dates are calendar dates: the year stands in the text, whatever the time zone. What has no date comes last, under 0. */
function groupByYear(documents: Partial<EdocDocument>[] = []): DocumentsByYear {
  const years = new Map<number, EdocDocument[]>();
  for (const { documentName, documentDate, endpoints } of documents) {
    const document = { documentName: documentName ?? '', documentDate: documentDate ?? '', endpoints: endpoints ?? {} };
    const year = Number(document.documentDate.slice(0, 4));
    years.set(year, [...(years.get(year) ?? []), document]);
  }
  return [...years].sort(([a], [b]) => b - a);
}

/** A failed read is shown, and gives nothing. */
async function readDocuments(read: () => Promise<EdocDocument[] | undefined>): Promise<DocumentsByYear | undefined> {
  try {
    return groupByYear(await read());
  } catch (error) {
    notifyError({ message: error });
    return undefined;
  }
}

export const loadAccountDocuments = (accountId: AccountId, type: EdocType) =>
  readDocuments(async () => (await edocsApi.getAccountDocumentLinks(accountId)).data.accountDocumentLinks?.[type]);

export const loadTaxDocuments = () =>
  readDocuments(async () => (await edocsApi.getUserEdocumentListByType(EdocType.Tax)).data);

/** Tax documents belong to the customer; statements and notices to an account. */
export async function loadDocuments(type: EdocType, accountId?: AccountId): Promise<DocumentsByYear | undefined> {
  if (type === EdocType.Tax) return loadTaxDocuments();
  if (accountId && (type === EdocType.Statement || type === EdocType.Notice)) return loadAccountDocuments(accountId, type);
  throw new Error(`Documents of the type ${type} can only be read for an account.`);
}
