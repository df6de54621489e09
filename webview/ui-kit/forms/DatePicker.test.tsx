import { render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import type { ComponentProps } from 'react';
import { DatePickerField } from './DatePickerField';
import { Form } from './Form';
import { FormContainer } from './FormContainer';

const onSubmit = vi.fn();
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
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime(new Date(2026, 11, 10, 23, 30));
});

afterEach(() => {
  vi.useRealTimers();
  process.env.TZ = homeZone;
});

describe.each(['America/Los_Angeles', 'Pacific/Auckland'])('late in the evening in %s', (zone) => {
  beforeEach(() => {
    process.env.TZ = zone;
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

describe('what is left of a mistyped date', () => {
  it.each([
    ['no such day', '02302027', {}, null],
    ['out of range', '12012026', { startDate: '2026-12-10' }, null],
    ['a blocked day', '12252026', { isDayBlocked: (day: { date(): number }) => day.date() === 25 }, null],
    ['half a date', '1225', {}, null],
    ['a stand-in', '02302027', { fallBackDate: '2026-12-20' }, '2026-12-20'],
    ['a stand-in out of range', '02302027', { fallBackDate: '2026-12-20', endDate: '2026-12-19' }, null],
    ['a range still to come', '02302027', { startDate: '2027-01-05' }, '2027-01-06'],
    ['no stand-in wanted', '02302027', { fallBackDate: '2026-12-20', clearInvalidInputOnBlur: true }, null],
  ])('%s', async (_case, keys, props, expected) => {
    const onDatePickerBlur = vi.fn();
    const input = renderField({ ...props, onDatePickerBlur }, '2026-12-15');
    await user.clear(input);
    await user.type(input, keys);
    await user.tab();
    await user.tab();
    const shown = expected?.replace(/(\d+)-(\d+)-(\d+)/, '$2/$3/$1') ?? '';
    expect(input.value).toBe(shown);
    expect(onDatePickerBlur.mock.lastCall?.[0]?.format('YYYY-MM-DD') ?? null).toBe(expected);
    expect(await send()).toBe(expected);
  });

  it('Enter does not send another date than the one that shows', async () => {
    const input = renderField({}, '2026-12-15');
    await user.clear(input);
    await user.type(input, '02302027{Enter}');
    expect(onSubmit).not.toHaveBeenCalled();
    await user.type(input, '12312026{Enter}');
    await waitFor(() => expect(onSubmit).toHaveBeenCalledWith('2026-12-31'));
  });

  it('passing through leaves a saved date alone, even one that could not be chosen now', async () => {
    const input = renderField({ startDate: '2026-12-10' }, '2026-12-01');
    await user.click(input);
    expect(await send()).toBe('2026-12-01');
  });
});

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
    outside.mockClear();
    await user.keyboard('{Escape}');
    expect(screen.queryByRole('grid')).toBeNull();
    expect(outside).not.toHaveBeenCalled();
    expect(document.activeElement).toBe(screen.getByRole('button'));
  });

  it('offers the months and years of the range, and keeps to them when the year changes', async () => {
    renderField({ startDate: '2026-11-20', endDate: '2027-02-10' });
    await openCalendar();
    const months = () => screen.getByRole('combobox', { name: /month/ });
    const names = () => within(months()).getAllByRole('option').map((option) => option.textContent);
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
  expect(screen.getByText('January 2027').getAttribute('aria-live')).toBe('polite');
});
