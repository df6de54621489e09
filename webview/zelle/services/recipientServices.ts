import type { AxiosRequestConfig } from 'axios';
import { ZelleTokenType, type ZelleRecipient } from '@/api/zelle';
import { cleanZelleToken, getZelleTokenType } from '../model/tokens';
import { createRecipientTexts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';
import { paymentsApi as api } from './zelleApi';

type Options = AxiosRequestConfig;

export const loadZelleRecipients = async (): Promise<ZelleRecipient[]> =>
  (await api.getRecipients({ transferMethod: 'P2P' })).data;

/** Saves a new person, reached by e-mail address, phone number or tag. */
export async function createZelleRecipient(name: string, token: string, options?: Options): Promise<ZelleRecipient> {
  const cleanToken = cleanZelleToken(token);
  const type = getZelleTokenType(cleanToken);
  if (!type) throw new Error(say(createRecipientTexts.error));
  const field = { EMAIL: 'email', PHONE: 'phoneNumber', ZELLETAG: 'recipientExternalId' }[type];
  const provider = { lastUsed: String(new Date()), transferMethod: 'P2P' as const, [field]: cleanToken };
  return (await api.createRecipient({ name, providers: [provider], save: true, type: 'PERSON' }, options)).data;
}

/** Saves a person's new name. The bank takes the whole record: how the person is reached stays as it is by now. */
export async function updateZelleRecipient(recipient: ZelleRecipient, options?: Options): Promise<ZelleRecipient> {
  const { id, nickname } = recipient;
  const latest = (await loadZelleRecipients()).find((one) => one.id === id);
  return (await api.updateRecipient(id, { ...recipient, ...latest, nickname }, options)).data;
}

export const deleteZelleRecipient = (id: string, options?: Options) => api.deleteRecipient(id, options);

/** Rejects when the recipient can't be paid or asked at present. */
export async function checkZelleRecipient({ id, providers }: ZelleRecipient): Promise<true> {
  const { data: isReady } = await api.validateRecipient(id, providers[0]?.id ?? '');
  if (!isReady) throw new Error(say(createRecipientTexts.notReady));
  return true;
}

/** The first name that the network has for a token. Without one, or without an answer, there is nothing to compare. */
export async function getRegisteredFirstName(token: string): Promise<string | undefined> {
  const type = getZelleTokenType(token);
  const field = type === ZelleTokenType.ZelleTag ? 'recipientExternalId' : type === ZelleTokenType.Email ? 'email' : 'phone';
  try {
    return (await api.searchP2PRecipients({ [field]: token })).data[0]?.firstName || undefined;
  } catch {
    return undefined;
  }
}
