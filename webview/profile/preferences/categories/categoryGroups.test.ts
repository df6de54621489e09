/*
 * Checks how categories are sorted under their parents and which of them a changed form has to
 * save. The fixtures are made once at the top and shared by the tests, which spread them into new
 * objects instead of altering them.
 */
import { describe, expect, it } from 'vitest';
import type { Category } from '@/api/categories';
import { changedSubcategories, listsOf, renamedParent, shownParents, subcategoriesOf } from './categoryGroups';

/**
 * Each category gets an id of its own, so that toEqual tells apart two that are otherwise alike.
 */
let id = 0;
/**
 * The name defaults to the group because an equal name and group make a parent: category('Pets')
 * is one, category('Pets', 'Food') is a subcategory.
 */
const category = (group: string, name = group, owner: Category['owner'] = 'USER', type: Category['type'] = 'EXPENSE_FIXED'): Category => ({
  id: (id += 1),
  name,
  group,
  owner,
  type,
});

const pets = category('Pets');
const [food, vet] = [category('Pets', 'Food'), category('Pets', 'Vet')];
const rent = category('Home', 'Garden');
const home = category('Home', 'Home', 'COMPANY');
const lost = category('Nowhere', 'Lost');
/**
 * The order is part of the test: Food comes before its parent Pets, and Vet after it.
 * EXPENSE_FIXED passes the filter by its prefix, while Wages drops out.
 */
const lists = listsOf([food, pets, rent, home, vet, lost, category('Wages', 'Wages', 'USER', 'INCOME')], 'EXPENSE');

it('own categories stand under their parents, the bank’s among them, each once, and what has lost its parent under the former name', () => {
  expect(shownParents(lists)).toEqual([pets, home, { ...lost, name: 'Nowhere', owner: 'COMPANY' }]);
  expect(subcategoriesOf(pets, lists)).toEqual([food, vet]);
  expect(subcategoriesOf(home, lists)).toEqual([rent]);
});

describe('a changed form', () => {
  const initial = { parent: 'Pets', subcategories: [food, vet] };
  const moved = { ...vet, group: 'Home' };

  // The third value is the parent's new name as far as it was taken; undefined makes the function
  // fall back to Pets.
  it.each([
    ['nothing changed', initial, undefined, []],
    ['a new name takes along what was left in place', { ...initial, subcategories: [food, moved] }, 'Animals', [{ ...food, group: 'Animals' }, moved]],
    ['a name that the bank refused takes nothing along', { ...initial, subcategories: [food, moved] }, undefined, [moved]],
    ['a renamed one', { ...initial, subcategories: [{ ...food, name: 'Treats' }, vet] }, undefined, [{ ...food, name: 'Treats' }]],
  ])('%s', (_name, values, newParentName, expected) => {
    expect(changedSubcategories(initial, values, newParentName)).toEqual(expected);
  });

  it('renames the parent and its group together', () => {
    expect(renamedParent(pets, { ...initial, parent: ' Animals ' })).toEqual({ ...pets, name: 'Animals', group: 'Animals' });
    expect(renamedParent(pets, initial)).toBeUndefined();
  });
});
