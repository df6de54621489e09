import { httpClient } from '@/core/rest';

export const accounts = [
  { id: 'checking', name: 'Everyday Checking', number: '*4821', balance: 2310.75, kind: 'Cash' },
  { id: 'savings', name: 'Rainy Day Savings', number: '*9034', balance: 18250.4, kind: 'Cash' },
  { id: 'card', name: 'Travel Card', number: '*1177', balance: -412.09, kind: 'Credit' },
  { id: 'closed', name: 'Old Joint Account', number: '*0006', balance: 0, kind: 'Credit', closed: true },
];

export const cities = ['Albany', 'Boston', 'Chicago', 'Dayton', 'El Paso', 'Fresno', 'Green Bay', 'Houston'];

/** How the stand-in bank is asked to answer. */
export const answers = [
  { id: 'accept', label: 'Accepts at once', value: 'accept' },
  { id: 'slow', label: 'Accepts after 2 seconds', value: 'slow' },
  { id: 'refuse', label: 'Refuses', value: 'refuse' },
  { id: 'slow-refuse', label: 'Refuses after 2 seconds', value: 'slow-refuse' },
];

/** Sends values to the stand-in bank, which gives them back. */
export async function sendToBank(values: object, answer: string): Promise<unknown> {
  const params = {
    delay: answer.startsWith('slow') ? 2000 : undefined,
    refuse: answer.endsWith('refuse') ? 'yes' : undefined,
  };
  const { data } = await httpClient.post<unknown>('/v4/gallery/form', values, { params });
  return data;
}

/** Markup as a partner sends it: with a look, a link, and a script that must not run. */
export const partnerPage = `
<style>body { font-family: sans-serif; }</style>
<p onclick="this.textContent = 'A script ran'">Bills from the water company. <a href="https://example.com/terms" target="_blank">Terms</a></p>`;
