import { beforeEach, describe, expect, test } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import {
  canDeleteTransfer,
  canDeleteTransferSeries,
  canEditTransfer,
  canEditTransferSeries,
  formatAttributeValue,
  getPrimarySplitAmount,
  getTransferDetailAttributes,
} from './transferDisplay';
import { joinMemoLines, splitMemoLines } from './wireMemo';

let memoMaxLength: number | undefined;

beforeEach(() => {
  memoMaxLength = undefined;
  givenState(() => ({ moneyMovement: { props: { FEDWIRE: { attributes: { memoMaxLength } } } }, systemSettings: {} }));
});

describe('the memo of a wire', () => {
  test('keeps each line in its place', () => {
    const memo = joinMemoLines(['ABC', '', 'DEF'], 'FEDWIRE');
    expect([memo.length, splitMemoLines(memo, 'FEDWIRE')]).toEqual([105, ['ABC', '', 'DEF', '']]);
    expect(splitMemoLines(undefined, 'FEDWIRE')).toEqual(['', '', '', '']);
  });

  test('loses nothing when its length is no multiple of four', () => {
    memoMaxLength = 142;
    expect(splitMemoLines(`${'x'.repeat(140)}yz`, 'FEDWIRE').at(-1)).toBe('yz');
  });
});

test.each([
  ['12.5', 'LONG', '12.50'],
  ['12.5', 'INTEGER', '12'],
  ['1234.5', 'MONEY', '$1,234.50'],
  ['abc', 'MONEY', 'abc'],
  ['TRUE', 'STRING', 'Yes'],
  ['2024-03-05', 'DATE_ONLY', '03/05/2024'],
  ['7', 'PERCENT', '7%'],
  ['as it is', undefined, 'as it is'],
])('%s of the type %s reads %s', (value, type, expected) => {
  expect(formatAttributeValue(value, type)).toBe(expected);
});

test.each([
  [100.1, '0.30', '$99.80'],
  [100, 150, '$0.00'],
  [100, undefined, '$0.00'],
])('of %s without %s remain %s', (amount, split, expected) => {
  expect(getPrimarySplitAmount(amount, split)).toBe(expected);
});

test('the links of a series say nothing about a single transfer', () => {
  const link = { href: '/x' };
  const may = (links: object, recurring = true) =>
    [canEditTransfer, canEditTransferSeries, canDeleteTransfer, canDeleteTransferSeries].map((test) => test({ recurring, links } as never));
  expect(may({ editSeries: link, deleteSeries: link })).toEqual([false, true, false, true]);
  expect(may({ editRequiresApproval: link, delete: link, editSeries: link }, false)).toEqual([true, false, true, false]);
});

test('the bank’s further facts are listed without those that stand elsewhere', () => {
  const details = ['deliveryDate', 'debitDate', 'trackingNumber'].map((name) => ({ name, value: '2024-03-05' }));
  expect(getTransferDetailAttributes({ id: 1, detailAvailable: true, details })).toMatchObject([{ key: 'deliveryDate', value: '03/05/2024' }]);
  expect(getTransferDetailAttributes({ id: 1, detailAvailable: false, details })).toEqual([]);
});
