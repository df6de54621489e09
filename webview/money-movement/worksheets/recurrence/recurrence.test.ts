/*
 * Checks the rules by which a batch may repeat, table by table. The form is filled from a known
 * model and read back into one, then batches are asked whether they can repeat and whether their
 * end leaves them ready to go. All the functions are pure, so a row names just what differs from a
 * shared base.
 */
import { expect, test } from 'vitest';
import type { WorksheetView } from '../model/worksheetView';
import { canRepeat, isRecurringModelValid } from './recurrence';
import { formToModel, modelToForm } from './recurringModel';

const noted = { id: 7, frequency: 'EVERY_WEEK', endOption: 'OCCURRENCES', maxOccurrences: 4 };
const often = { frequency: 'EVERY_MONTH' };

test.each<[object, object | undefined]>([
  [{}, { id: 7, frequency: 'EVERY_WEEK', endOption: 'OCCURRENCES', maxOccurrences: 4 }],
  [{ ...often, endOption: 'INDEFINITE' }, { id: 7, ...often, endOption: 'INDEFINITE' }],
  [{ maxOccurrences: 1 }, undefined],
  [{ maxOccurrences: 9999 }, { ...noted, maxOccurrences: 9999 }],
  [{ maxOccurrences: 10_000 }, undefined],
  [{ maxOccurrences: '' }, undefined],
  [{ endOption: 'END_DATE' }, undefined],
  [{ endOption: 'END_DATE', endDate: '2030-01-31' }, { id: 7, frequency: 'EVERY_WEEK', endOption: 'END_DATE', endDate: '2030-01-31' }],
  [{ recurring: false }, undefined],
])('a series changed by %o', (change, model) => {
  // The form still holds the count of 4 when a row changes only the end, yet the model must drop
  // it: formToModel strips both ends from what was noted and puts back the one chosen. The id
  // survives.
  expect(formToModel({ ...modelToForm(noted, true), ...change }, noted)).toEqual(model);
});

const wage = { date: '2030-02-01', source: { profileType: 'BUSINESS' }, destination: { type: 'PERSON', transferMethod: 'ACH' } };
const batch = (fields: object) => ({ items: [wage, wage], ...fields }) as unknown as WorksheetView;

test.each<[string, object, boolean]>([
  ['a new one', {}, true],
  ['one with a wage that has no account yet', { items: [wage, { ...wage, source: undefined }] }, false],
  ['a saved one that goes out once', { id: 5 }, false],
  ['a saved series', { id: 5, recurring: true }, true],
  ['a template', { id: 5, template: true }, true],
])('whether a batch can repeat: %s', (_, fields, isPossible) => {
  expect(canRepeat(batch(fields))).toBe(isPossible);
});

test.each<[object, boolean]>([
  [{}, true],
  [{ recurring: true }, false],
  [{ recurring: true, recurringModel: { endOption: 'INDEFINITE' } }, true],
  [{ recurring: true, recurringModel: { endDate: '2030-01-31' } }, false],
  [{ recurring: true, recurringModel: { endDate: '2030-02-01' } }, true],
])('whether a batch of 1 February can go out: %o', (fields, isReady) => {
  // Days are compared as text, and strictly: '2030-01-31' comes before '2030-02-01' and fails,
  // while an end on the first day itself passes.
  expect(isRecurringModelValid(batch(fields))).toBe(isReady);
});
