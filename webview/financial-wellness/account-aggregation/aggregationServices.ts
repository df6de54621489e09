import {
  AggregationApi,
  AggregationMarker,
  type AggregationChallenge as WireChallenge,
  type AggregationUserAccount,
  type Institution,
  type InstitutionRequest,
  type RefreshLinks,
} from '@/api/aggregation';
import { createApiClient, followLink } from '@/core/rest';

const api = createApiClient(AggregationApi);

/** One step of a conversation with another institution, and what the next step needs to know of the last. */
export interface AggregationChallenge extends Omit<WireChallenge, 'aggregatorBankId'> {
  institutionId?: number;
  institutionName?: string;
  institutionUrl?: string;
  /** An account that is linked already is read anew. */
  isRefresh?: boolean;
  links?: unknown;
}

/** What the customer has typed, by the names of the questions. It never leaves these requests: it holds passwords. */
export type ChallengeAnswers = Record<string, string>;

function toWireForm(challenge: AggregationChallenge): WireChallenge {
  const { institutionId, institutionName: _name, institutionUrl: _url, isRefresh: _refresh, links: _links, ...rest } = challenge;
  return { ...rest, aggregatorBankId: institutionId };
}

function toClientForm({ aggregatorBankId, ...rest }: WireChallenge, sent: AggregationChallenge): AggregationChallenge {
  const { institutionName, institutionUrl, isRefresh } = sent;
  return { ...rest, institutionId: aggregatorBankId, institutionName, institutionUrl, isRefresh };
}

/** Ends a conversation that can't go on. */
export const errorChallenge = (institutionName?: string): AggregationChallenge => ({
  marker: AggregationMarker.Error,
  institutionId: 0,
  institutionName,
  userAccounts: [],
  sessionKey: '',
  challengeKeys: [],
});

export async function sendAggregationChallenge(
  challenge: AggregationChallenge,
  links?: RefreshLinks,
): Promise<AggregationChallenge> {
  const body = toWireForm(challenge);
  if (challenge.isRefresh && links?.refresh) return toClientForm(await followLink<WireChallenge>(links.refresh, body), challenge);
  const { data } = await (challenge.isRefresh ? api.refreshAccounts(body) : api.discoverAccounts(body));
  return toClientForm(data, challenge);
}

const withAnswers = (keys: WireChallenge['challengeKeys'], answers: ChallengeAnswers) =>
  keys?.map((key) => ({ ...key, userInput: answers[key.name] }));

export const submitChallengeAnswers = (challenge: AggregationChallenge, answers: ChallengeAnswers) =>
  sendAggregationChallenge({
    ...challenge,
    marker: challenge.marker ?? AggregationMarker.Authentication,
    challengeKeys: withAnswers(challenge.challengeKeys, answers),
  });

export const saveSelectedAccounts = (challenge: AggregationChallenge, userAccounts: AggregationUserAccount[]) =>
  sendAggregationChallenge({ ...challenge, userAccounts });

export const searchInstitutions = async (q: string): Promise<Institution[]> =>
  (await api.searchForAggregatorInstitutions({ q })).data;

export const getInstitution = async (id: number): Promise<Institution> => (await api.getAggregatorInstitution(id)).data;

export const getAccountInstitution = async (accountId: number | string): Promise<Institution> =>
  (await api.getAccountInstitutionInfo(accountId)).data;

export async function requestInstitution(request: InstitutionRequest): Promise<InstitutionRequest> {
  await api.requestBank(request);
  return request;
}

/** Never fails: the error is a step of its own. */
export async function getInstitutionChallenge({ id, name, url }: Institution): Promise<AggregationChallenge> {
  try {
    const { data } = await api.getInstitutionChallenge(id);
    return toClientForm(data, { institutionName: name, institutionUrl: url });
  } catch {
    return errorChallenge(name);
  }
}

export async function refreshAggregatedAccount(institutionId: number, userAccountId: number, links?: RefreshLinks) {
  const { name: institutionName } = await getInstitution(institutionId);
  const challenge = { isRefresh: true, challengeKeys: [], userAccounts: [], userAccountId, institutionId, institutionName };
  return sendAggregationChallenge(challenge, links);
}

const DEFAULT_WAIT = 1;

/** Asks again once the institution has had its time. Never fails either. */
export async function pollAggregationChallenge(challenge: AggregationChallenge): Promise<AggregationChallenge> {
  const { waitTime, marker, institutionId, userAccounts } = challenge;
  await new Promise((resolve) => setTimeout(resolve, (waitTime || DEFAULT_WAIT) * 1000));
  try {
    if (marker !== AggregationMarker.RefreshAccounts) return await sendAggregationChallenge(challenge);
    const { id, links } = userAccounts![0]!;
    return await refreshAggregatedAccount(institutionId!, id!, links);
  } catch {
    return errorChallenge(challenge.institutionName);
  }
}

export const getCredentialsChallenge = async (accountId: number | string): Promise<AggregationChallenge> =>
  (await api.getAccountPasswordCredentials(accountId)).data;

/** What the institution says to the new credentials. */
export async function updateAccountCredentials(challenge: AggregationChallenge, answers: ChallengeAnswers) {
  const changed = { ...challenge, challengeKeys: withAnswers(challenge.challengeKeys, answers) };
  return (await api.changeAccountPassword(challenge.userAccountId!, changed)).data;
}
