import type { ZelleRecipient } from '@/api/zelle';
import { isMobileApp, requestNative } from '@/core/bridge';
import { notifyError } from '@/ui-kit/notifications';
import { findRecipientByToken, getRecipientToken } from '../model/recipient';
import { normalizeZelleToken } from '../model/tokens';
import { isDeviceContact, type ReadyContact, type RecipientChoice } from '../recipients/choices';
import { checkZelleRecipient } from './recipientServices';
import { zelleApi } from './zelleApi';

let contactCount = 0;

async function findActiveTokens(tokens: string[]): Promise<string[]> {
  try {
    return (await zelleApi.getZelleActiveUserProfiles({ tokens }, { isForNoProfile: true })).data;
  } catch (error) {
    notifyError({ message: error });
    return [];
  }
}

/** The phone's contacts, each token once, without those of saved recipients. */
export async function loadReadyContacts(recipients: ZelleRecipient[], areEnabled: boolean): Promise<ReadyContact[]> {
  if (!isMobileApp()) return [];
  const contacts = (await requestNative('getZelleContacts')) ?? [];
  const known = new Set(recipients.map((recipient) => normalizeZelleToken({ token: getRecipientToken(recipient) })));
  // Phones keep contacts without a name, too, and such without an address or a number.
  const found = contacts.flatMap(({ name, tokens }) =>
    (tokens ?? [])
      .filter((token) => {
        const key = normalizeZelleToken({ token });
        return !known.has(key) && known.add(key);
      })
      .map((token) => ({ name: name?.trim() ?? '', token })),
  );
  if (!found.length) return [];
  const active = areEnabled ? await findActiveTokens(found.map(({ token }) => token)) : [];
  const activeKeys = new Set(active.map((token) => normalizeZelleToken({ token })));
  return found.map(({ name, token }) => ({
    id: `device-contact-${++contactCount}`,
    name,
    token,
    enrolled: activeKeys.has(normalizeZelleToken({ token })),
  }));
}

/**
 * The choices as saved recipients, in their order. `create` saves a contact of the phone; one whose token somebody has
 * already is not saved again. Undefined when the customer gave up meanwhile.
 */
export async function resolveSelectedRecipients(
  choices: RecipientChoice[],
  saved: ZelleRecipient[],
  create: (contact: ReadyContact) => Promise<ZelleRecipient | undefined>,
): Promise<ZelleRecipient[] | undefined> {
  const resolved: ZelleRecipient[] = [];
  for (const choice of choices) {
    const recipient = isDeviceContact(choice)
      ? (findRecipientByToken(choice.token, [...saved, ...resolved]) ?? (await create(choice)))
      : choice;
    if (!recipient) return undefined;
    resolved.push(recipient);
  }
  return resolved;
}

/** Rejects when one of them can't be paid or asked. */
export const checkSelectedRecipients = (recipients: ZelleRecipient[]) => Promise.all(recipients.map(checkZelleRecipient));
