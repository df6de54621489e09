/*
 * Drives the search through its button, panel and form, with a single text field as the filter.
 * How far the panel has come is read from its class, `entered` or `exiting`, and from its absence
 * once it is closed. The `onSearch` mock is shared by the tests and reset before each.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { initTranslations } from '@/core/l10n';
import { TextField } from '@/ui-kit/forms/TextField';
import { schema } from '@/ui-kit/validation';
import { AdvancedSearch } from './AdvancedSearch';

const onSearch = vi.fn();
/**
 * `hidden: true` keeps the panel findable while it closes, when it is already `aria-hidden`.
 */
const panel = () => screen.queryByRole('dialog', { hidden: true });

async function openPanel(initialValues?: object) {
  render(
    <>
      <p>Elsewhere</p>
      <AdvancedSearch
        SearchColumns={() => <TextField name="city" label="City" />}
        searchParams={{ city: 'Boston' }}
        searchValidation={schema.object({ city: schema.string().required('Where?') })}
        initialValues={initialValues}
        onSearch={onSearch}
      >
        Filters
      </AdvancedSearch>
    </>,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Filters' }));
  // Presses outside are listened for in this state only, so a test that went on sooner would see
  // them ignored.
  await vi.waitFor(() => expect(panel()?.className).toContain('entered'));
  // Lets updates that are still pending settle inside `act`.
  await act(async () => {});
}

/**
 * The panel reads `button` to tell the main button, 0, from the others, and a `MouseEvent` carries
 * it. The event has to bubble, as the listener sits on the document.
 */
const press = (element: Element, button: number) =>
  fireEvent(element, new MouseEvent('pointerdown', { bubbles: true, button }));

beforeEach(() => {
  onSearch.mockReset();
  initTranslations({ 'search.advanced.btn.apply': 'Show results', 'search.advanced.btn.reset': 'Reset' });
});

test('searches with valid values only, and not before the panel is gone', async () => {
  await openPanel();
  // The field starts with "Boston" from `searchParams`; emptied, it fails `required`, and the
  // panel stays open for the correction.
  await userEvent.clear(screen.getByLabelText('City'));
  await userEvent.click(screen.getByRole('button', { name: 'Show results' }));
  expect(await screen.findByText('Where?')).toBeTruthy();
  await userEvent.type(screen.getByLabelText('City'), 'Salem');
  await userEvent.click(screen.getByRole('button', { name: 'Show results' }));
  await vi.waitFor(() => expect(panel()?.className).toContain('exiting'));
  // The values wait in `AdvancedSearch` until `onClosed`, so nothing may be searched while the
  // panel is still leaving.
  expect(onSearch).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(panel()).toBeNull());
  expect(onSearch.mock.calls).toEqual([[{ city: 'Salem' }]]);
});

test.each([
  ['the given values', { city: 'Concord' }, 'Concord'],
  ['no values', undefined, ''],
])('a reset searches at once with %s and leaves the panel open', async (_name, initialValues, shown) => {
  await openPanel(initialValues);
  await userEvent.click(screen.getByRole('button', { name: 'Reset' }));
  // Without `initialValues`, the reset keeps the key of `searchParams` and empties its value:
  // "Boston" becomes undefined.
  expect(onSearch.mock.calls).toEqual([[initialValues ?? { city: undefined }]]);
  expect(screen.getByLabelText<HTMLInputElement>('City').value).toBe(shown);
  expect(panel()?.className).toContain('entered');
});

test('closes by Escape and by a press outside, but not by another button of the mouse', async () => {
  await openPanel();
  const outside = screen.getByText('Elsewhere');
  // Button 2 is the secondary one, and the next press lies within the panel; neither may close it.
  press(outside, 2);
  press(screen.getByLabelText('City'), 0);
  expect(panel()?.className).toContain('entered');
  press(outside, 0);
  await vi.waitFor(() => expect(panel()).toBeNull());
  await userEvent.click(screen.getByRole('button', { name: 'Filters' }));
  await act(() => userEvent.keyboard('{Escape}'));
  await vi.waitFor(() => expect(panel()).toBeNull());
  // Neither way of closing stores any values, so `onClosed` has nothing to search by.
  expect(onSearch).not.toHaveBeenCalled();
});
