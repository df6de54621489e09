/*
 * Checks the rules of the recipient forms and the conversion of typed values into recipients,
 * without drawing a form. The table tests start from values that pass, change a few of them and
 * compare the names of the refused fields with the expected list. The conversion tests look at the
 * provider that comes out. The last test follows a described form from its start values through
 * its visible fields to its schema.
 */
import { beforeEach, expect, test } from 'vitest';
import { EndpointType, SplitType } from '@/api/money-movement-values';
import { givenState } from '@/core/givenState.testSupport';
import { achRecipientSchema, emptyAchRecipient, toBusinessAchRecipient } from '../add/achRecipient';
import { emptyIntlWireRecipient, intlWireRecipientSchema, toIntlWireRecipient } from '../add/intlWireRecipient';
import { createFieldsSchema, getStartValues, getVisibleFields, type FormConfig } from './fieldConfig';
import { accountNumberRule, nameRule, nicknameRule } from './rules';

// Sets the same bare state before each test, so that none depends on what another left behind.
beforeEach(() => {
  givenState(() => ({ systemSettings: {}, user: {} }));
});

/**
 * The one method that refusedFields needs, so that schemas of different shapes can be handed to
 * it.
 */
interface Rules {
  validate(values: unknown, options: { abortEarly: boolean }): Promise<unknown>;
}

/** Forms hand empty texts to their rules as no value. */
const withoutEmpty = (values: object): object =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) =>
      value === '' ? [] : [[name, value?.constructor === Object ? withoutEmpty(value as object) : value]],
    ),
  );

/**
 * With abortEarly off, validation gathers all problems instead of stopping at the first. A field
 * with several problems is named once, and the names are sorted, so expected lists have to be in
 * alphabetical order.
 */
const refusedFields = (rules: Rules, values: object) =>
  rules.validate(withoutEmpty(values), { abortEarly: false }).then(
    () => [],
    ({ inner }: { inner: { path: string }[] }) => [...new Set(inner.map(({ path }) => path))].sort(),
  );

/**
 * Passes as it stands with the default options below. The routing number has a correct check
 * digit: 3 × (1+4+7) + 7 × (2+5+8) + (3+6+0) = 150, a multiple of 10. Ending in 9 instead of 0 it
 * gives 159, which is the wrong number used in the table.
 */
const employee = {
  ...emptyAchRecipient,
  name: 'Lena Frost',
  fundingAccountId: 2001,
  routingNumber: '123456780',
  fiName: 'Ridgeway',
  accountType: 'CHECKING' as const,
  accountNumber: '55512',
};
/**
 * Brings no split type and no share, so the rows have to add them; the row that doesn't is refused
 * for splitAmount.
 */
const secondAccount = {
  secondaryRoutingNumber: '123456780',
  secondaryFiName: 'Ridgeway',
  secondaryAccountType: 'SAVINGS' as const,
  secondaryAccountNumber: '77',
};

// Each row has a title, the changed values, the refused fields and, where needed, other schema
// options. The masked number is itself only 8 characters long, so its refusal shows that the 18
// typed ones are measured. The shares of 101 and 100 stand on either side of the upper limit.
test.each<[string, object, string[], Partial<Parameters<typeof achRecipientSchema>[0]>?]>([
  ['all that is needed', {}, []],
  ['a number of 18 characters', { accountNumber: '1'.repeat(18) }, ['accountNumber']],
  ['a masked number that was typed too long', { accountNumber: '****1111', unmaskedAccountNumber: '1'.repeat(18) }, ['accountNumber']],
  ['a wrong check digit', { routingNumber: '123456789' }, ['routingNumber']],
  ['a bank that is still looked up', { fiName: '' }, ['routingNumber']],
  ['a bank that nobody knows', {}, ['routingNumber'], { rtnValues: { routingNumber: false } }],
  ['an address begun', { address: { line1: '1 Elm Street' } }, ['address.city', 'address.postalCode', 'address.state']],
  ['an employee id with a slash', { employeeId: '12/3456' }, ['employeeId']],
  ['a company without its own number', {}, ['secondaryAccountNumber'], { type: EndpointType.Company }],
  ['a second account without a share', secondAccount, ['splitAmount'], { showSecondaryAccount: true }],
  ['a share of 101 percent', { ...secondAccount, splitType: 'PERCENT', splitPercent: 101 }, ['splitPercent'], { showSecondaryAccount: true }],
  ['a share of all', { ...secondAccount, splitType: 'PERCENT', splitPercent: 100 }, [], { showSecondaryAccount: true }],
])('a company adds an employee: %s', async (_title, typed, refused, options) => {
  // Empty rtnValues mean that no lookup has ended yet. The row's options are spread last, so they
  // win over these defaults.
  const rules = achRecipientSchema({
    type: EndpointType.Person,
    requireFundingAccount: true,
    showSecondaryAccount: false,
    rtnValues: {},
    rtnValidationEnabled: true,
    requireAccountType: true,
    ...options,
  });
  // The whole list is compared, so a row also fails when a field is refused that it doesn't name.
  expect(await refusedFields(rules, { ...employee, ...typed })).toEqual(refused);
});

test('an employee is sent without what was left empty, and with the share that was chosen', () => {
  const { provider } = toBusinessAchRecipient(
    { ...employee, ...secondAccount, splitType: SplitType.Percent, splitPercent: 25 },
    EndpointType.Person,
  );
  // The funding account 2001 goes out under the name preferredAccountId.
  expect(provider).toMatchObject({ preferredAccountId: 2001, splitType: 'PERCENT', splitPercent: 25 });
  expect(provider.splitAmount).toBeUndefined();
  expect(provider.primaryAddress).toBeUndefined();
  // Without a second account there is nothing to split, so no split type is sent.
  expect(toBusinessAchRecipient(employee, EndpointType.Person).provider.splitType).toBeUndefined();
});

/**
 * Serves as the address of both the recipient and the bank.
 */
const address = { line1: 'Hafengasse 3', city: 'Bremen', countryCode: 'DE' };
const abroad = {
  ...emptyIntlWireRecipient,
  name: 'Sørensen Keramik',
  intlRecipientAddress: address,
  intlFiAddress: address,
  accountNumber: 'DE89 3704 0044 0532 0130 00',
  intlFiName: 'Hansebank',
  intlFiCode: 'HANSDEHH',
};

// The last column tells whether banks are looked up, and is false when left out. It decides where
// a missing name of the bank in between is reported: at the name field without a lookup, at the
// routing number with one.
test.each<[string, object, string[], boolean?]>([
  ['no bank in between', {}, []],
  ['a code of 9 characters', { intlFiCode: 'HANSDEHH1' }, ['intlFiCode']],
  ['an account number with a hyphen', { accountNumber: 'DE-1' }, ['accountNumber']],
  ['an account number of 35 characters', { accountNumber: 'D'.repeat(35) }, ['accountNumber']],
  ['a bank in between of 8 digits', { intermediaryDomesticRoutingNumber: '12345678' }, ['intermediaryDomesticRoutingNumber']],
  ['a bank in between without its name', { intermediaryDomesticRoutingNumber: '123456780' }, ['intermediaryDomesticFiName']],
  ['a bank in between that is still looked up', { intermediaryDomesticRoutingNumber: '123456780' }, ['intermediaryDomesticRoutingNumber'], true],
  ['a bank in between abroad', { intermediaryType: 'INTERNATIONAL', intermediaryIntlFiCode: 'X' }, ['intermediaryIntlFiCode']],
])('a recipient of wires abroad: %s', async (_title, typed, refused, looksUp = false) => {
  expect(await refusedFields(intlWireRecipientSchema(undefined, looksUp), { ...abroad, ...typed })).toEqual(refused);
});

// The account number is typed with five blanks and has to come out as 22 characters.
test('a number abroad is sent without its blanks, and a masked one as it was typed', () => {
  const typed = {
    ...abroad,
    intermediaryDomesticAccountNumber: '****6789',
    unmaskedIntermediaryDomesticAccountNumber: '123456789',
  };
  const { provider } = toIntlWireRecipient(typed, EndpointType.Company);
  expect(provider).toMatchObject({ accountNumber: 'DE89370400440532013000', intermediaryDomesticAccountNumber: '123456789' });
  // Searches the whole provider as text, so that a leftover helper field is noticed at any depth.
  expect(JSON.stringify(provider)).not.toContain('unmasked');
  // The domestic number is still among the typed values here, but has to be dropped once the bank
  // in between is abroad.
  const elsewhere = toIntlWireRecipient({ ...typed, intermediaryType: 'INTERNATIONAL' }, EndpointType.Company);
  expect(elsewhere.provider.intermediaryDomesticAccountNumber).toBeUndefined();
});

test('a described form checks what it shows, and keeps what was typed over what was stored', async () => {
  const component = () => null;
  const config: FormConfig = {
    name: { component, initialValue: 'Old name', validation: nameRule() },
    nickname: { component, initialValue: 'Nick', validation: nicknameRule() },
    accountNumber: { component, hidden: true, validation: accountNumberRule('accountNumber') },
    'primaryAddress.line1': { component, required: true, disabled: true, validation: nameRule() },
  };
  // An empty nickname counts as not typed, so the stored 'Nick' comes back. The unmasked number
  // has no field in the config and is carried over for its prefix alone.
  const typed = { name: 'New name', nickname: '', unmaskedAccountNumber: '123' };
  expect(getStartValues(config, typed)).toMatchObject({ name: 'New name', nickname: 'Nick', unmaskedAccountNumber: '123' });

  const fields = getVisibleFields(config, ['nickname']);
  // The nickname is left out by the list, the account number by its own hidden flag. A field that
  // never set required keeps undefined, while a required but disabled one turns to false.
  expect(fields.map(({ name, required }) => [name, required])).toEqual([['name', undefined], ['primaryAddress.line1', false]]);
  // The name 'x' is below the minimum of 2 characters, and line1 is missing. That line1 is refused
  // although disabled shows that disabling a field doesn't lift its rule.
  expect(await refusedFields(createFieldsSchema(fields), { name: 'x' })).toEqual(['name', 'primaryAddress.line1']);
});
