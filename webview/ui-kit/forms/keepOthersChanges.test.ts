/*
 * Checks a three-way merge: what a user was shown, what the user made of it and what is stored by
 * now give the value to save. Changes from both sides survive where they touch different parts,
 * and the user's own wins where both changed the same one.
 */
import { expect, test } from 'vitest';
import { keepOthersChanges } from './keepOthersChanges';

const ann = { id: 1, name: 'Ann' };
const dan = { id: 2, name: 'Dan' };

// The columns after the title are shown, edited, latest and expected. List entries with ids are
// matched by id and keep the latest order; a list of records without ids is taken whole from the
// edited side.
test.each<[string, unknown, unknown, unknown, unknown]>([
  ['a field that only others changed', { a: 1, b: 1 }, { a: 2, b: 1 }, { a: 1, b: 3 }, { a: 2, b: 3 }],
  ['a field that both changed', { a: 1 }, { a: 2 }, { a: 3 }, { a: 2 }],
  ['a record deeper down', { x: { a: 1, b: 1 } }, { x: { a: 2, b: 1 } }, { x: { a: 1, b: 3 } }, { x: { a: 2, b: 3 } }],
  ['a field emptied here', { a: 'x', b: 1 }, { a: '', b: 1 }, { a: 'x', b: 2 }, { a: '', b: 2 }],
  ['an empty text for an absent field', {}, { a: '' }, { a: 'theirs' }, { a: 'theirs' }],
  ['a field that others took away', { a: 1, b: 1 }, { a: 1, b: 2 }, { b: 1 }, { b: 2 }],
  ['no change here', { a: 1 }, { a: 1 }, { a: 2, c: 3 }, { a: 2, c: 3 }],
  ['rights granted here and elsewhere', ['pay'], ['pay', 'read'], ['pay', 'approve'], ['pay', 'approve', 'read']],
  ['a right taken here', ['pay', 'read'], ['read'], ['pay', 'read', 'approve'], ['read', 'approve']],
  ['entries by their ids, in any order', [ann, dan], [{ ...ann, name: 'Anna' }, dan], [{ ...dan, name: 'Daniel' }, ann], [{ ...dan, name: 'Daniel' }, { ...ann, name: 'Anna' }]],
  ['an entry that others deleted', [ann, dan], [ann, dan, { name: 'New' }], [ann], [ann, { name: 'New' }]],
  ['ids as text and as number', [ann], [{ ...ann, name: 'Anna' }], [{ id: '1', name: 'Ann', age: 5 }], [{ id: '1', name: 'Anna', age: 5 }]],
  ['a list whose entries have no ids', [{ day: 1 }], [{ day: 2 }], [{ day: 3 }], [{ day: 2 }]],
])('%s', (_title, shown, edited, latest, expected) => {
  expect(keepOthersChanges(shown, edited, latest)).toEqual(expected);
});

test('entries that something else than an id tells apart', () => {
  // Shown has both switches off, edited turns on cash and latest turns on fuel. Matched by label,
  // both end up on.
  const [shown, edited, latest] = ['', 'cash', 'fuel'].map((blocked) => ['cash', 'fuel'].map((label) => ({ label, isOn: label === blocked })));
  expect(keepOthersChanges(shown, edited, latest, ({ label }) => label)).toEqual([
    { label: 'cash', isOn: true },
    { label: 'fuel', isOn: true },
  ]);
});
