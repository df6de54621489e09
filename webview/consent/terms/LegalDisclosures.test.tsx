/*
 * Renders `LegalDisclosures` and checks both what the customer sees and what the screen hears
 * through `setAllowConfirm`. The cases draw on a few shared records: one with an acceptance due,
 * one that is only read, one that is disabled. They go from the first report, through ticking and
 * replaced terms, to texts behind a button.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import type { Disclosure } from './fetchDisclosure';
import { LegalDisclosures } from './LegalDisclosures';

const accept = async () => ({});
const due: Disclosure = { content: '<p>Read <a href="https://a.example">this</a><script>x</script></p>', format: 'TEXT', usageType: 'R', accept };
const seen: Disclosure = { content: 'For your information', format: 'TEXT', usageType: 'V' };
/**
 * Its LINK format would call for the button, but a block with nothing to show returns before the
 * format is looked at.
 */
const disabled: Disclosure = { content: 'Hidden', format: 'LINK', usageType: 'D' };

const boxes = () => screen.queryAllByRole<HTMLInputElement>('checkbox');

// The last three columns are the first report, the number of checkboxes and the number of text
// regions. For `[seen, due]` one record has `accept`, so false is reported and one box drawn;
// `hideCheckbox` turns that into true and no box, while both texts stay.
it.each<[string, (Disclosure | undefined)[], { hideCheckbox?: boolean }, allowed: boolean, boxes: number, texts: number]>([
  ['nothing to show', [], {}, true, 0, 0],
  ['an absent and a disabled text', [undefined, disabled], {}, true, 0, 0],
  ['a text to read', [seen], {}, true, 0, 1],
  ['terms to accept beside it', [seen, due], {}, false, 1, 2],
  ['the same without asking', [seen, due], { hideCheckbox: true }, true, 0, 2],
])('%s: allows confirming only when nothing is due', async (_name, fetched, props, allowed, boxCount, textCount) => {
  const setAllowConfirm = vi.fn();
  const services = fetched.map((_one, index) => `MM_A2A_${index}`);
  render(<LegalDisclosures {...props} services={services} fetchedDisclosures={fetched} setAllowConfirm={setAllowConfirm} />);
  // Holds for the empty cases too: a block that draws nothing must still report, or the screen
  // would wait for its permission.
  expect(setAllowConfirm).toHaveBeenCalledExactlyOnceWith(allowed);
  expect(boxes()).toHaveLength(boxCount);
  expect(screen.queryAllByRole('region')).toHaveLength(textCount);
});

it('shows the bank’s markup without its scripts, under the class of its service', async () => {
  render(<LegalDisclosures services={['RECIPIENT_A2A']} fetchedDisclosures={[due]} />);
  // `findByRole` retries, so the test also holds when the markup is drawn after the first render.
  expect((await screen.findByRole('link', { name: 'this' })).getAttribute('href')).toBe('https://a.example');
  // Had the script element been kept, its content would count as text and this would read "Read
  // thisx".
  expect(document.querySelector('.disclosure.recipient-a-2-a')?.textContent).toBe('Read this');
});

// Both blocks show the same service. If their labels pointed to one shared id, a click on the
// second label would tick the first box.
it('a tick by the label counts for its own block, and is taken back by another', async () => {
  const allow = [vi.fn(), vi.fn()];
  render(
    allow.map((setAllowConfirm, index) => (
      <LegalDisclosures key={index} services={['MM_ACH']} fetchedDisclosures={[due]} setAllowConfirm={setAllowConfirm} />
    )),
  );
  await userEvent.click(screen.getAllByText('legal.accept.disclosure.label')[1]!);
  expect(boxes().map(({ checked }) => checked)).toEqual([false, true]);
  // The first block's last call is still the one from its mounting.
  expect(allow.map((one) => one.mock.lastCall)).toEqual([[false], [true]]);
  await userEvent.click(boxes()[1]!);
  expect(allow[1]).toHaveBeenLastCalledWith(false);
});

it('asks again when other terms take the place of accepted ones', async () => {
  const setAllowConfirm = vi.fn();
  // Copies the record at each call, so a rerender brings a new array and new objects even where
  // the service is the same.
  const draw = (service: string) => (
    <LegalDisclosures services={[service]} fetchedDisclosures={[{ ...due }]} setAllowConfirm={setAllowConfirm} />
  );
  const { rerender } = render(draw('MM_ACH'));
  await userEvent.click(boxes()[0]!);
  rerender(draw('MM_ACH'));
  // Same service, so the same key: the block isn't mounted anew, and the tick and the permission
  // survive the new objects.
  expect([boxes()[0]!.checked, setAllowConfirm.mock.lastCall]).toEqual([true, [true]]);
  // Another service changes the key, which gives an unticked box, and reruns the effect, which
  // reports false although acceptance was required before as well.
  rerender(draw('MM_EXPEDITED'));
  expect([boxes()[0]!.checked, setAllowConfirm.mock.lastCall]).toEqual([false, [false]]);
});

it('terms behind a button can be accepted once they were opened, by keyboard too', async () => {
  const setAllowConfirm = vi.fn();
  // One record in LINK format is enough to put the whole block behind the button, the TEXT record
  // included.
  const fetched = [{ ...due, format: 'LINK' as const }, seen];
  render(
    <LegalDisclosures
      services={['MM_ACH', 'MM_A2A']}
      fetchedDisclosures={fetched}
      setAllowConfirm={setAllowConfirm}
      showDisclosureText="Read"
      displayInline
      hasSubmitted
    />,
  );
  expect(boxes()[0]!.disabled).toBe(true);
  // `getByText` throws when nothing matches, so this line is a check in itself: `hasSubmitted` is
  // set while the texts are still unopened.
  screen.getByText('legal.open.disclosure.warning');
  // The first stop is the opening button, as the closed box is hidden and its close button can't
  // be reached.
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  // Queries by role leave out hidden elements, so two regions means that the box is really open.
  expect(screen.getAllByRole('region')).toHaveLength(2);
  expect(document.activeElement?.className).toContain('disclosure-close-btn');
  await userEvent.click(boxes()[0]!);
  expect(setAllowConfirm).toHaveBeenLastCalledWith(true);
  // This is the close button: it carries the same words as its `aria-label`, and the opening
  // button is gone while the box is open.
  await userEvent.click(screen.getByRole('button', { name: 'Read' }));
  expect(document.activeElement?.className).toContain('toggle-disclosure-btn');
  expect(boxes()[0]!.checked).toBe(true);
});
