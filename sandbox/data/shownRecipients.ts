import type { RecipientProvider } from '../../webview/api/money-movement';
import type { World } from '../area';
import { ebillLinksOf } from './ebillActivation';
import { daysUntilReminder, type BankRecipient } from './recipients';

/** The application sees only the ends of these. */
export const NUMBERS = ['accountNumber', 'secondaryAccountNumber', 'intermediaryDomesticAccountNumber', 'intermediaryIntlAccountNumber'] as const;

/** The last four characters stay; a number that has no more is marked as masked all the same. */
const mask = (number: string) => number.replace(/.(?=.{4})/g, '*').replace(/^[^*]/, '*$&');
export const isMasked = (number?: string) => Boolean(number?.includes('*'));

/** As the application may see it; `attributes` come with the details alone. */
export function showProvider(world: World, provider: RecipientProvider, withDetails: boolean): RecipientProvider {
  const shown = { ...provider };
  for (const name of NUMBERS) if (shown[name]) shown[name] = mask(shown[name]);
  const days = daysUntilReminder(world, provider);
  if (days !== undefined) {
    shown.reminder = { ...shown.reminder, reminderActiveInDays: days };
    shown.reminderActiveInDays = days;
  }
  const { attributes = [] } = provider;
  const isKnown = attributes.some(({ name }) => name === 'leadDays');
  if (withDetails) shown.attributes = isKnown ? attributes : [{ name: 'leadDays', value: '2', type: 'INTEGER' }, ...attributes];
  else delete shown.attributes;
  return shown;
}

export const showRecipient = (world: World, recipient: BankRecipient, withDetails = true) => ({
  ...recipient,
  links: ebillLinksOf(recipient),
  providers: recipient.providers.map((provider) => showProvider(world, provider, withDetails)),
});
