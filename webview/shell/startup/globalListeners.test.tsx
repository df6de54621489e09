/*
 * Installs the global listeners once and checks what reaches a fake native app when events, route
 * visits and page errors occur, and how typed text is held to its limit. Each fake method on
 * `window.Android` parses the JSON it is given and adds its own name and one member to `sent`,
 * which is emptied before each test. The listeners stay in place for the whole file.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { eventService } from '@/core/events';
import { velto } from '@/core/global';
import { installGlobalListeners } from './globalListeners';

let sent: [type: string, payload: unknown][] = [];
const ratingNames = () => sent.flatMap(([type, data]) => (type === 'inAppRatingEvent' ? [data] : []));

beforeAll(async () => {
  // The typing tests at the end render into this element.
  document.body.innerHTML = '<div id="root"></div>';
  velto.mobile = 'android';
  const take = (type: string, member: string) => (text: string) => void sent.push([type, JSON.parse(text)[member]]);
  window.Android = {
    inAppRatingEvent: take('inAppRatingEvent', 'eventName'),
    sectionRequiresUpdate: take('sectionRequiresUpdate', 'section'),
    log: take('log', 'message'),
  };
  installGlobalListeners(() => {});
  // Waits for modules that the installation imports dynamically, so that no test sends its event
  // before they have arrived.
  await vi.dynamicImportSettled();
});

beforeEach(() => {
  sent = [];
});

afterAll(() => {
  delete velto.mobile;
  delete velto.store;
  delete window.Android;
});

// Each row holds an event, its detail and the rating names expected in order; an empty list means
// that none is sent. One event can give two names, and a missing step counts like `DETAILS`. For a
// new company the transfer method decides: `BILL_PAY` and `ACH` give different names, `FEDWIRE`
// none.
it.each([
  ['cardControls:toggled', 'activate', ['cardControls:toggled', 'cardControls:card:toggledOn']],
  ['cardControls:toggled', 'deactivate', ['cardControls:toggled', 'cardControls:card:toggledOff']],
  ['transfer:confirmed', undefined, ['transfer:confirmed']],
  ['transfer:step:completed', undefined, ['transfer:infoAdded:continue']],
  ['transfer:step:completed', { step: 'DETAILS' }, ['transfer:infoAdded:continue']],
  ['transfer:step:completed', { step: 'REVIEW' }, []],
  ['transfer:step:cancelled', { step: 'REVIEW' }, ['transfer:infoAdded:cancel:touched']],
  ['recipient:transferMethod:selected', 'ACH', ['manageRecipients:customRecipient:touched']],
  ['recipient:added', { type: 'COMPANY', transferMethod: 'BILL_PAY' }, ['manageRecipients:addPayee:confirm']],
  ['recipient:added', { type: 'COMPANY', transferMethod: 'ACH' }, ['manageRecipients:companyAdded:save']],
  ['recipient:added', { type: 'COMPANY', transferMethod: 'FEDWIRE' }, []],
  ['recipient:added', { type: 'ACCOUNT', transferMethod: 'ACH' }, ['manageRecipients:save']],
  ['recipient:added', { type: 'PERSON' }, ['manageRecipients:personAdded:save']],
  ['recipient:type:selected', { type: 'PERSON' }, ['manageRecipients:setUpPerson']],
  ['recipient:type:selected', undefined, []],
  ['recipient:add:cancelled', { type: 'COMPANY' }, ['manageRecipients:companyAdded:cancel:touched']],
  ['manageRecipients:cancel', 'PERSON', ['manageRecipients:person:cancel']],
  ['payMultiple:submit', undefined, ['payMultiple:submit']],
  ['payMultiple:cancel', undefined, ['payMultiple:cancel']],
  ['documents:type:viewed', { edocType: 'STATEMENT' }, ['accounts:statements:touched']],
  ['documents:type:viewed', { edocType: 'TAX' }, []],
  ['navigation', 'accounts/12/transactions', ['account:viewed']],
  ['navigation', 'accounts', ['accounts:statements:touched']],
  ['navigation', 'accounts/overview', []],
  ['navigation', 'money-movement/payees', ['manageRecipients:touched']],
  ['recipient:add:opened', undefined, ['manageRecipients:addRecipient:touched']],
])('%s with %j asks for a rating as %j', (event, detail, names) => {
  eventService.dispatchEvent(event, detail);
  expect(ratingNames()).toEqual(names);
});

it('the schedule button of a recipient counts once per click, however often the page is visited', async () => {
  render(
    <section className="pay-transfer-tools">
      <button className="expandable-card-header">Schedule</button>
    </section>,
  );
  // Visiting twice is the point: if each visit added another click listener, one click would send
  // the name twice.
  eventService.executeRouteListeners('money-movement/payees/7');
  eventService.executeRouteListeners('money-movement/payees/7');
  await userEvent.click(screen.getByRole('button'));
  expect(ratingNames()).toEqual(['payeeDetails:schedule']);
});

it.each([
  ['account:hidden', 'settings'],
  ['preferencesAccount:toggled', 'accounts'],
  ['transfer:confirmed', 'accounts'],
])('%s makes the native app read its %s again', (event, section) => {
  eventService.dispatchEvent(event);
  // Looks for one entry among all, since an event such as `transfer:confirmed` also sends a
  // rating.
  expect(sent).toContainEqual(['sectionRequiresUpdate', section]);
});

it('accounts are read again only where they show', () => {
  const dispatch = vi.fn();
  velto.store = { dispatch } as any;
  // A single account's page is open here, so nothing may be dispatched; the overview below is
  // where the accounts are loaded again.
  window.location.hash = '#accounts/12';
  eventService.dispatchEvent('sectionRequiresUpdate:accounts');
  expect(dispatch).not.toHaveBeenCalled();
  window.location.hash = '#accounts/overview';
  eventService.dispatchEvent('sectionRequiresUpdate:accounts');
  expect(dispatch).toHaveBeenCalledExactlyOnceWith({ type: 'GET_ACCOUNTS' });
});

it('errors of the page reach the native log', () => {
  const error = new Error('boom');
  window.dispatchEvent(Object.assign(new Event('error'), { message: 'boom', filename: 'a.js', lineno: 3, colno: 4, error }));
  const [type, report] = sent[0]!;
  expect(type).toBe('log');
  // The report is JSON inside JSON: `take` has parsed the outer text, and its `message` is parsed
  // here. The error arrives as text, because a plain `Error` would serialise to `{}`.
  expect(JSON.parse(report as string)).toEqual({
    message: 'boom',
    filename: 'a.js',
    lineno: 3,
    colno: 4,
    error: expect.stringContaining('boom'),
    type: 'error',
  });
});

describe('typing past the limit of an input', () => {
  // A controlled input with its state shown beside it, so that a test can compare what the DOM
  // holds with what React knows.
  function Memo({ limit }: { limit?: number }) {
    const [memo, setMemo] = useState('');
    return (
      <>
        <input type="text" maxLength={limit} value={memo} onChange={({ target }) => setMemo(target.value)} />
        <output>{memo}</output>
      </>
    );
  }

  // With limit 5 the seven typed letters end as `abcde`; without a limit all seven stay.
  it.each([
    [5, 'abcde'],
    [undefined, 'abcdefg'],
  ])('with the limit %s the form holds what the input shows', async (limit, kept) => {
    render(<Memo limit={limit} />, { container: document.getElementById('root')! });
    const input = screen.getByRole<HTMLInputElement>('textbox');
    // Keyboards of some phones ignore the limit; here it is taken off while the text arrives.
    input.removeAttribute('maxlength');
    // React doesn't put the attribute back while typing, as the `maxLength` prop stays the same,
    // so all seven letters get in.
    await userEvent.type(input, 'abcdefg');
    if (limit) input.setAttribute('maxlength', String(limit));
    // Shift adds no character but fires key events, which gives the listener its chance to cut the
    // text now that the limit is back.
    await userEvent.keyboard('{Shift}');
    expect(input.value).toBe(kept);
    // Shortening the DOM value alone would not do: the state behind the input must be cut as well.
    expect(screen.getByRole('status').textContent).toBe(kept);
  });
});
