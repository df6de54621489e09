/*
 * Lists and shows statements, notices and tax documents, and keeps the choice between paper and
 * electronic delivery. Statement and notice preferences lie on each account, the tax preference in
 * a part of its own, and a list has entries only when its preference is ELECTRONIC or BOTH. The
 * verification document shows a code, which savePreferences compares with the one sent along. The
 * links of a list entry lead to viewPdf and viewPage, which both look the document up through
 * findDocument.
 */
import { defineArea, refuse, Reply, type Handler, type World } from '../area';
import { findAccount, type BankAccount } from '../data/accounts';
import { documentsOf, ownAccounts, taxDocumentsOf, type BankDocument } from '../data/documents';
import { createPdf, pdfDownload } from '../data/pdf';
import { escapeMarkup } from '../data/transactionFiles';
import { currentCustomer, profilePart, settle } from '../session';

type Preference = NonNullable<BankAccount['statementPreference']>;

const CODE = 'Ab12C';
/** The bank never manages to enrol this one. */
const ALWAYS_REFUSED = 1004;
const CHOICES: Preference[] = ['ELECTRONIC', 'PAPER', 'BOTH'];

/**
 * Which field of an account holds the preference for each type. TAX is absent, as its preference
 * isn’t kept on accounts.
 */
const fields = { STATEMENT: 'statementPreference', NOTICE: 'noticePreference' } as const;
type AccountDocumentType = keyof typeof fields;

const isAccountType = (type: unknown): type is AccountDocumentType => type === 'STATEMENT' || type === 'NOTICE';
const isElectronic = (preference?: Preference) => preference === 'ELECTRONIC' || preference === 'BOTH';

/**
 * The user “customer” starts with BOTH, others with PAPER. Callers get the object itself, so that
 * savePreferences can write to it.
 */
const taxOf = (world: World) =>
  profilePart(world, 'tax-documents', () => ({
    preference: (currentCustomer(world).userName === 'customer' ? 'BOTH' : 'PAPER') as Preference,
  }));

const describe = ({ id, name, nickname, accountNumber, balance }: BankAccount) => ({
  userAccountId: id,
  name,
  nickname,
  accountNumber,
  balance,
});

const check = (type: string) => ({ pdfUrl: `/v4/edocs/verification/${type}`, pdfText: CODE });

const listPreferences: Handler = ({ world }) => [
  ...(['STATEMENT', 'NOTICE'] as const).map((type) => ({
    electronicDocumentType: type,
    enrollAllSelected: false,
    ...check(type),
    accounts: ownAccounts(world).map((account) => ({
      ...describe(account),
      hidden: Boolean(account.hidden),
      preference: account[fields[type]],
      // Clubs have no paper.
      availablePreferences: account.name === 'Holiday Club' ? ['ELECTRONIC'] : CHOICES,
    })),
  })),
  {
    electronicDocumentType: 'TAX',
    ...check('TAX'),
    accounts: [],
    taxPreference: taxOf(world).preference,
    availableTaxPreferences: CHOICES,
  },
];

const savePreferences: Handler = ({ world, body }) => {
  const { electronicDocumentType: type, accounts = [], taxPreference, code } = body ?? {};
  // Upper and lower case don’t matter: “ab12c” passes too.
  if (code !== undefined && String(code).toLowerCase() !== CODE.toLowerCase()) {
    return refuse(400, 'This is not the code of the document.');
  }
  if (type === 'TAX') {
    if (!CHOICES.includes(taxPreference)) return refuse(400, 'Choose how to receive your tax documents.');
    taxOf(world).preference = taxPreference;
    return { accounts: [] };
  }
  if (!isAccountType(type)) return refuse(400, 'There are no such documents.');
  // The accounts are looked up for all changes before the first is applied, so one bad entry
  // leaves the others’ preferences as they were.
  const changes = (accounts as { userAccountId: number; preference: Preference; hidden?: boolean }[]).map((change) => ({
    ...change,
    account: findAccount(world, change.userAccountId),
  }));
  if (changes.some(({ account, hidden, preference }) => !account || hidden === undefined || !CHOICES.includes(preference))) {
    return refuse(400, 'Something about these accounts is missing.');
  }
  // Reached only once all checks have passed; the tax branch above returns without it.
  settle(world, 'paperless');
  return {
    accounts: changes.map(({ account, preference }) => {
      const field = fields[type];
      // The account that is always refused keeps its old preference. The answer below carries that
      // old value, so a caller can tell by comparing it with what was asked.
      if (account!.id !== ALWAYS_REFUSED) account![field] = preference;
      // Statements answer under statementPreference, but notices under plain preference.
      return { ...describe(account!), [type === 'STATEMENT' ? field : 'preference']: account![field] };
    }),
  };
};

const toListEntry = (path: string, { id, date, name }: BankDocument) => ({
  documentDate: date,
  documentName: name,
  endpoints: { file: `${path}/${id}`, html: `${path}/${id}/html` },
});

const ofAccount =
  (answer: (account: BankAccount, world: World) => unknown): Handler =>
  ({ world, params }) => {
    const account = ownAccounts(world).find(({ id }) => String(id) === params.id);
    return account ? answer(account, world) : refuse(404, 'We couldn’t find this account.');
  };

/**
 * Both types are in the answer even when one goes by paper alone; its list is then empty.
 */
const listLinks = ofAccount((account, world) => ({
  accountDocumentLinks: Object.fromEntries(
    (['STATEMENT', 'NOTICE'] as const).map((type) => [
      type,
      isElectronic(account[fields[type]])
        ? documentsOf(world, account, type).map((one) => toListEntry(`/v4/edocs/view/${account.id}/${type}`, one))
        : [],
    ]),
  ),
}));

const findDocument: (request: Parameters<Handler>[0]) => BankDocument | undefined = ({ world, params }) => {
  // The tax paths carry neither accountId nor type, so type falls back to TAX and no account
  // matches, which leads to the tax documents. An unknown account with another type gets an empty
  // list, and the callers answer 404.
  const { accountId, type = 'TAX', documentId } = params;
  const account = ownAccounts(world).find(({ id }) => String(id) === accountId);
  const all = account ? documentsOf(world, account, type) : type === 'TAX' ? taxDocumentsOf(world) : [];
  return all.find(({ id }) => id === documentId);
};

const noDocument = () => refuse(404, 'We couldn’t find this document.');

const viewPdf: Handler = (request) => {
  const found = findDocument(request);
  return found ? pdfDownload(found.lines, found.fileName) : noDocument();
};

const viewPage: Handler = (request) => {
  const found = findDocument(request);
  if (!found) return noDocument();
  // The longest line sets the size of the text. With 80 characters on a screen 375px wide it is
  // (375 - 20) / 80 / 0.61, about 7.3px; on a wide screen the limit of 13px holds.
  const width = Math.max(...found.lines.map(({ length }) => length));
  // The amounts stand at the far end of the lines: a phone shows them whole.
  const look = `pre{font-size:min(13px,calc((100vw - 20px)/${width}/0.61))}`;
  // The name and the lines are escaped, or an ampersand or angle bracket in them would be read as
  // markup.
  const page = `<!doctype html><html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escapeMarkup(found.name)}</title><style>${look}</style></head><body><pre>${found.lines.map(escapeMarkup).join('\n')}</pre></body></html>`;
  return new Reply(200, page, { 'content-type': 'text/html; charset=utf-8' });
};

export default defineArea({
  routes: {
    'GET /v4/edocs/preferences': listPreferences,
    'PUT /v4/edocs/preferences': savePreferences,
    'GET /v4/edocs/accounts/:id/preferences': ofAccount(({ statementPreference, noticePreference }) => ({
      preferences: { STATEMENT: { preference: statementPreference }, NOTICE: { preference: noticePreference } },
    })),
    'GET /v4/edocs/accounts/:id/links': listLinks,
    'GET /v4/edocs/verification/:type': () =>
      new Reply(200, createPdf(['Quorvan Bank', '', 'You can read this document. Type this code to go on:', '', `    ${CODE}`]), {
        'content-type': 'application/pdf',
      }),
    'GET /v4/edocs/TAX': ({ world }) =>
      isElectronic(taxOf(world).preference)
        ? taxDocumentsOf(world).map((one) => toListEntry('/v4/edocs/view/TAX', one))
        : [],
    'GET /v4/edocs/view/TAX/:documentId': viewPdf,
    'GET /v4/edocs/view/TAX/:documentId/html': viewPage,
    'GET /v4/edocs/view/:accountId/:type/:documentId': viewPdf,
    'GET /v4/edocs/view/:accountId/:type/:documentId/html': viewPage,
  },
});
