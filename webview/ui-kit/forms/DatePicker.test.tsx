/*
 * Tests the date field inside a real form, from keys and clicks to the value that is submitted.
 * `renderField` sets up one field with a saved date or none, `openCalendar` waits for the
 * calendar, and `send` submits and returns what the mock received. The clock stands at half past
 * eleven in the evening on December 10, 2026, so that a mix-up of local time and UTC would show as
 * a wrong day.
 */
import { render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import type { ComponentProps } from 'react';
import { DatePickerField } from './DatePickerField';
import { Form } from './Form';
import { FormContainer } from './FormContainer';
import { useFormState } from './formState';

const onSubmit = vi.fn();
/**
 * There are no fake timers to advance, since only `Date` is replaced.
 */
const user = userEvent.setup({ advanceTimers: () => {} });
const homeZone = process.env.TZ;

function renderField(props: Partial<ComponentProps<typeof DatePickerField>> = {}, date: string | null = null) {
  render(
    <FormContainer initialValues={{ date }} onSubmit={(values) => onSubmit(values.date)}>
      <Form>
        <DatePickerField name="date" label="Send on" {...props} />
        <button type="submit">Send</button>
      </Form>
    </FormContainer>,
  );
  return screen.getByRole<HTMLInputElement>('textbox', { name: 'Send on' });
}

/**
 * `findByRole` waits, because the calendar is loaded lazily.
 */
const openCalendar = async () => {
  await user.click(screen.getByRole('button', { name: 'Toggle date picker for Send on' }));
  return screen.findByRole('grid');
};
const send = async () => {
  await user.click(screen.getByRole('button', { name: 'Send' }));
  await waitFor(() => expect(onSubmit).toHaveBeenCalled());
  return onSubmit.mock.lastCall?.[0] as unknown;
};

// The calendar loads when it first opens, which a busy machine may take its time for.
beforeAll(() => import('./Calendar'));

beforeEach(() => {
  onSubmit.mockClear();
  // Only `Date` is faked: `waitFor` and the `find` queries need timers that really run.
  vi.useFakeTimers({ toFake: ['Date'] });
  // Months count from 0, so 11 is December.
  vi.setSystemTime(new Date(2026, 11, 10, 23, 30));
});

afterEach(() => {
  vi.useRealTimers();
  process.env.TZ = homeZone;
});

// The two zones lie on either side of UTC. In Los Angeles this moment is already December 11 in
// UTC. In Auckland, 13 hours ahead in December, a local midnight still belongs to the day before
// in UTC.
describe.each(['America/Los_Angeles', 'Pacific/Auckland'])('late in the evening in %s', (zone) => {
  beforeEach(() => {
    process.env.TZ = zone;
    // The outer `beforeEach` ran before the zone changed, and `new Date` with parts reads them in
    // the current zone, so the clock is set again.
    vi.setSystemTime(new Date(2026, 11, 10, 23, 30));
  });

  it('a typed date is sent as typed', async () => {
    const input = renderField();
    await user.type(input, '12312026');
    expect(input.value).toBe('12/31/2026');
    expect(await send()).toBe('2026-12-31');
  });

  it('the picked day is the day that is sent and shown', async () => {
    const input = renderField();
    const grid = await openCalendar();
    await user.click(within(grid).getByRole('button', { name: /December 15, 2026/ }));
    expect(input.value).toBe('12/15/2026');
    expect(screen.queryByRole('grid')).toBeNull();
    expect(await send()).toBe('2026-12-15');
  });

  it('today is the last day of a range that ends today', async () => {
    // `endDate` is a moment and not a date string, so it must be read as the local day. A UTC
    // reading would let December 11 through in Los Angeles.
    renderField({ startDate: '2026-12-09', endDate: new Date() });
    const grid = await openCalendar();
    const enabled = within(grid).getAllByRole<HTMLButtonElement>('button').filter((day) => !day.disabled);
    expect(enabled.map((day) => day.textContent)).toEqual(['9', '10']);
  });
});

it('a date may be typed with slashes and without zeroes', async () => {
  const input = renderField();
  await user.type(input, '1/5/2027');
  expect(input.value).toBe('01/05/2027');
});

describe('a mistyped date', () => {
  // Matches the 25th of any month.
  const christmas = (day: { date(): number }) => day.date() === 25;
  // This range crosses a year, so the message gives both years. Where both ends fall in 2027, the
  // first one is shortened to "01/04".
  const window = { startDate: '2026-12-10', endDate: '2027-01-18' };

  it.each([
    ['no such day', '02302027', {}, 'pattern.date'],
    ['half a date', '1225', window, 'Choose a day from 12/10/2026 to 01/18/2027.'],
    ['too early', '12012026', window, 'Choose a day from 12/10/2026 to 01/18/2027.'],
    ['too late', '02202027', { ...window, startDate: '2027-01-04' }, 'Choose a day from 01/04 to 01/18/2027.'],
    ['a blocked day', '12252026', { isDayBlocked: christmas }, 'This day can’t be chosen. The next one is 12/26/2026.'],
    ['the last day, blocked', '12252026', { endDate: '2026-12-25', isDayBlocked: christmas }, 'This day can’t be chosen. Choose an earlier one.'],
    ['a stand-in out of range', '02302027', { ...window, fallBackDate: '2027-01-20' }, 'Choose a day from 12/10/2026 to 01/18/2027.'],
    ['no stand-in wanted', '02302027', { fallBackDate: '2026-12-20', clearInvalidInputOnBlur: true }, 'pattern.date'],
  ])('%s: stays as it was typed, says why, and nothing is sent', async (_case, keys, props, reason) => {
    const onDatePickerBlur = vi.fn();
    // The form starts with a valid date, so the test would also notice if the old date were sent
    // in place of the mistyped one.
    const input = renderField({ ...props, onDatePickerBlur }, '2026-12-15');
    await user.clear(input);
    await user.type(input, keys);
    const typed = input.value;
    await user.click(screen.getByRole('button', { name: 'Send' }));
    const message = await screen.findByText(reason);
    expect(input.value).toBe(typed);
    // The id that describes the input sits on the message's parent, not on the element with the
    // text.
    expect(input.getAttribute('aria-describedby')).toBe(message.parentElement!.id);
    expect(onDatePickerBlur).toHaveBeenCalledWith(null);
    expect(onSubmit).not.toHaveBeenCalled();
  });

  it('gives way to the stand-in of the caller', async () => {
    const input = renderField({ fallBackDate: '2026-12-20' });
    await user.type(input, '02302027');
    await user.tab();
    await user.tab();
    expect(input.value).toBe('12/20/2026');
    expect(await send()).toBe('2026-12-20');
  });

  it('goes with Escape where no date is as good as one', async () => {
    const input = renderField({ clearInvalidInputOnBlur: true });
    await user.type(input, '02302027{Escape}');
    expect(input.value).toBe('');
  });

  // The form holds December 15 while the input shows an impossible day. Enter must send neither,
  // and works again once a real date is typed.
  it('Enter does not send another date than the one that shows', async () => {
    const input = renderField({}, '2026-12-15');
    await user.clear(input);
    await user.type(input, '02302027{Enter}');
    expect(onSubmit).not.toHaveBeenCalled();
    await user.clear(input);
    await user.type(input, '12312026{Enter}');
    await waitFor(() => expect(onSubmit).toHaveBeenCalledWith('2026-12-31'));
  });

  // December 1 lies before the start of the range, yet nothing was typed, so entering and leaving
  // the field must not judge it.
  it('passing through leaves a saved date alone, even one that could not be chosen now', async () => {
    const input = renderField({ startDate: '2026-12-10' }, '2026-12-01');
    await user.click(input);
    expect(await send()).toBe('2026-12-01');
  });

  it('is taken once another field has moved the limits, and goes when the form begins anew', async () => {
    // Reads the form's state and so has to be rendered inside `FormContainer`. The first date is
    // the lower limit of the second.
    const Trip = () => {
      const { values, resetForm } = useFormState<{ first: string | null }>();
      return (
        <>
          <DatePickerField name="first" label="From" />
          <DatePickerField name="last" label="To" startDate={values.first} endDate="2027-12-31" />
          <button onClick={() => resetForm()}>Clear</button>
        </>
      );
    };
    render(
      <FormContainer initialValues={{ first: '2027-01-10', last: null }} onSubmit={(values) => onSubmit(values.last)}>
        {() => <Trip />}
      </FormContainer>,
    );
    const [from, to] = screen.getAllByRole<HTMLInputElement>('textbox');
    await user.type(to!, '01052027');
    await user.tab();
    await user.tab();
    // January 5 is too early while the first date is January 10. Moving that to January 4 makes
    // the same text valid without another key in the second field.
    await screen.findByText('Choose a day from 01/10 to 12/31/2027.');
    await user.clear(from!);
    await user.type(from!, '01042027');
    await waitFor(() => expect(screen.queryByText(/Choose a day/)).toBeNull());
    expect(to!.value).toBe('01/05/2027');
    await user.clear(to!);
    // January 1 is again before the limit, so the form has not taken it. The reset must therefore
    // clear text that the form's value doesn't contain.
    await user.type(to!, '01012027');
    await user.click(screen.getByRole('button', { name: 'Clear' }));
    expect(to!.value).toBe('');
    expect(screen.queryByText(/Choose a day/)).toBeNull();
  });
});

// Focus starts on the chosen day, the 15th, and ArrowRight passes the blocked 16th to land on the
// 17th.
describe('the calendar by keyboard', () => {
  it('moves over blocked days, picks, and closes on Escape without closing what is around it', async () => {
    const outside = vi.fn();
    render(
      <div role="presentation" onKeyDown={outside}>
        <FormContainer initialValues={{ date: '2026-12-15' }} onSubmit={(values) => onSubmit(values.date)}>
          <DatePickerField name="date" label="Send on" isDayBlocked={(day) => day.date() === 16} />
        </FormContainer>
      </div>,
    );
    await openCalendar();
    expect(document.activeElement?.textContent).toBe('15');
    await user.keyboard('{ArrowRight}{Enter}');
    expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('12/17/2026');
    await openCalendar();
    // Earlier keys may have reached the outer element, and only Escape is to be judged.
    outside.mockClear();
    await user.keyboard('{Escape}');
    expect(screen.queryByRole('grid')).toBeNull();
    expect(outside).not.toHaveBeenCalled();
    // With the calendar closed, the toggle is the one button left, and it has the focus back.
    expect(document.activeElement).toBe(screen.getByRole('button'));
  });

  it('offers the months and years of the range, and keeps to them when the year changes', async () => {
    renderField({ startDate: '2026-11-20', endDate: '2027-02-10' });
    await openCalendar();
    const months = () => screen.getByRole('combobox', { name: /month/ });
    const names = () => within(months()).getAllByRole('option').map((option) => option.textContent);
    // The range starts in November 2026 and ends in February 2027, so each year offers just two
    // months. After the change to 2027 the grid must show a month from the new list, here January.
    expect(names()).toEqual(['November', 'December']);
    await user.selectOptions(screen.getByRole('combobox', { name: /year/ }), '2027');
    expect(names()).toEqual(['January', 'February']);
    expect(screen.getByRole('grid').getAttribute('aria-label')).toBe('January 2027');
  });
});

it('says which month an arrow has turned to', async () => {
  renderField();
  await openCalendar();
  await user.click(screen.getByRole('button', { name: 'Go to the Next Month' }));
  // The clock stands in December 2026, so one step forward also crosses the year. The polite live
  // region lets a screen reader announce it.
  expect(screen.getByText('January 2027').getAttribute('aria-live')).toBe('polite');
});
