/*
 * Checks findChangedLinks, which compares a transaction before and after saving and picks the
 * links to similar ones.
 */
import { expect, it } from 'vitest';
import type { TransactionRecord } from '../../state/transactionRecords';
import { findChangedLinks } from './findChangedLinks';

/**
 * Both links are present in each case, so a missing address in the result comes from the
 * comparison.
 */
const links = [
  { rel: 'renamingMatch', href: '/names' },
  { rel: 'recategorizationMatch', href: '/categories' },
];
const one = { name: 'Cafe', categories: [{ id: 1, name: 'Food' }] } as TransactionRecord;
const two = { ...one, categories: [...one.categories!, { id: 2, name: 'Rent' }] } as TransactionRecord;
const fun = [{ id: 3, name: 'Fun' }];

it.each([
  ['a memo only', one, { memo: 'x' }, { isChanged: false }],
  ['the name', one, { name: 'Coffee' }, { isChanged: true, rename: '/names' }],
  ['both', one, { name: 'Coffee', categories: fun }, { isChanged: true, rename: '/names', recategorise: '/categories' }],
  ['the category of a split one', two, { categories: fun }, { isChanged: true }],
])('a change of %s', (_what, original, change, expected) => {
  // toEqual ignores undefined properties, so the expected objects leave out links that are not
  // given.
  expect(findChangedLinks(original, { ...original, ...change, links } as TransactionRecord)).toEqual(expected);
});
