/*
 * Checks both stop payment schemas by changing one field of a valid order and comparing the path
 * of the field that is refused.
 */
import { expect, test } from 'vitest';
import { createRangeSchema, createSingleSchema } from './stopPaymentSchemas';

const check = { amount: 250, checkNumber: '1043', payee: 'Smith & Sons' };
const range = { checkNumberFrom: '9', checkNumberTo: '10', payee: '' };

/**
 * Resolves to undefined for valid values and otherwise to the path in the error, so a case names
 * the field and not its message.
 */
const problemOf = async (schema: any, values: object): Promise<string | undefined> =>
  schema.validate(values).then(
    () => undefined,
    (error: { path: string }) => error.path,
  );

// Eleven nines are the highest number accepted; twelve digits are refused.
test.each([
  [{}, undefined],
  [{ checkNumber: '99999999999' }, undefined],
  [{ checkNumber: '100000000000' }, 'checkNumber'],
  [{ checkNumber: '' }, 'checkNumber'],
  [{ amount: 0 }, 'amount'],
  [{ amount: null }, 'amount'],
  [{ payee: ' ' }, 'payee'],
])('one check with %o', async (change, problem) => {
  expect(await problemOf(createSingleSchema(), { ...check, ...change })).toBe(problem);
});

// 9 to 9 passes, so a range may consist of one check; 9 to 8 is blamed on the last number.
test.each([
  [{}, undefined],
  [{ checkNumberTo: '9' }, undefined],
  [{ checkNumberTo: '8' }, 'checkNumberTo'],
  [{ checkNumberFrom: '' }, 'checkNumberFrom'],
])('several checks with %o', async (change, problem) => {
  expect(await problemOf(createRangeSchema(), { ...range, ...change })).toBe(problem);
});
