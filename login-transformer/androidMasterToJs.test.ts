/*
 * Checks that values from the app's script engine, which arrive as wrapper objects, reach the
 * scripts as plain strings, booleans and numbers.
 */
import { expect, test } from 'vitest';
import { androidMasterToJs, type AndroidMaster } from './androidMasterToJs';

/** As the script engine shows the app's values: objects all of them. */
const asObject = (value: unknown) => Object(value) as never;

test('what crosses from the app is plain', () => {
  let seen: unknown;
  const master: AndroidMaster = {
    translate: (key, parameters) => {
      // Copies the parameters at the moment of the call, to show that the numbers had become
      // strings by then.
      seen = { ...parameters };
      return asObject(`text of ${key}`);
    },
    stringCompanyAttribute: (key) => (key === 'unset' ? null : asObject('/help')),
    booleanCompanyAttribute: (key) => asObject(key === 'on'),
    intCompanyAttribute: () => asObject('12'),
    performOobRequest: () => undefined,
  };
  const { l10nTranslator, companyAttributesProvider: settings } = androidMasterToJs(master);
  const limits = { minLength: 8, maxLength: 12 };
  expect(l10nTranslator.translate('range', limits)).toBe('text of range');
  expect(seen).toEqual({ minLength: '8', maxLength: '12' });
  // The caller's own object is converted in place: 8 has become '8' in `limits` itself.
  expect(limits).toEqual(seen);
  expect([settings.stringValueFor('url'), settings.stringValueFor('unset')]).toEqual(['/help', '']);
  // A wrapped false is truthy in JavaScript, so "off" shows that the value is really unwrapped.
  expect([settings.boolValueFor('on'), settings.boolValueFor('off'), settings.intValueFor('max')]).toEqual([true, false, 12]);
});
