/*
 * Works out which payment methods the profile in use is offered, each with its own settings.
 * Permissions decide which methods appear: one that isn't permitted has no key in the result at
 * all, rather than an empty entry. destinationsOf in recipients.ts relies on this, since it keeps
 * a recipient only if one of its transfer methods is a key here.
 */
import type { MethodProps, ProviderProps } from '../../webview/api/money-movement';
import type { World } from '../area';
import { currentProfile } from '../session';

/** The bank's own routing numbers. */
const OWN_ROUTING_NUMBERS = ['110000000', '220000000'];

/**
 * Each method below spreads this first, so a setting of its own with the same name would win. The
 * copy is shallow: the two arrays are shared by all methods and calls, so changing one in place
 * changes it for all of them.
 */
const recurring: MethodProps = {
  recurringFrequencies: [
    'EVERY_WEEK',
    'EVERY_TWO_WEEKS',
    'EVERY_FOUR_WEEKS',
    'EVERY_MONTH',
    'EVERY_MONTH_ON_LAST_DAY',
    'EVERY_THREE_MONTHS',
    'EVERY_SIX_MONTHS',
    'EVERY_YEAR',
    'TWICE_A_MONTH',
  ],
  recurringEndOptions: ['INDEFINITE', 'OCCURRENCES', 'END_DATE'],
};

/** What the profile in use is offered, by method: the body of /v3/mm/meta. */
export function providerPropsOf(world: World): ProviderProps {
  const { profileType, servicePermissions } = currentProfile(world);
  // A missing area and an empty access list both come out as false; the optional chaining keeps a
  // profile without the area from throwing.
  const may = (area: string) => Boolean(servicePermissions[`money-movement.${area}`]?.access.length);
  const isBusiness = profileType === 'BUSINESS';
  // Spreading false adds no keys. With only `transfers`, the result has ACH, ON_US, FEDWIRE,
  // INTL_WIRE and INTERNAL; with none of the three areas it is {}.
  return {
    ...(may('payments') && {
      BILL_PAY: {
        ...recurring,
        providerName: 'HarborPay',
        availableEndpointTypes: ['COMPANY', 'PERSON'],
        attributes: { memoMaxLength: 40 },
        leadDaysCalculateOperator: 'Minus',
        transferRecurringEditDisabledFields: ['startDate'],
        remindersEnabled: true,
        reminderFrequencies: ['ONCE', 'EVERY_WEEK', 'EVERY_TWO_WEEKS', 'EVERY_MONTH', 'EVERY_THREE_MONTHS', 'EVERY_YEAR'],
        autoPayPayOnTriggers: ['DUE_DATE', 'RECEIPT', 'LEAD_DAYS'],
        autoPayAlertsConfigurable: true,
        transferRecurringAlertsConfigurable: true,
      },
    }),
    ...(may('transfers') && {
      ACH: {
        ...recurring,
        providerName: 'ACH',
        availableEndpointTypes: isBusiness ? ['ACCOUNT', 'COMPANY', 'PERSON'] : ['ACCOUNT', 'PERSON'],
        availableAccountTypes: ['CHECKING', 'SAVINGS'],
        endpointAccountTypeRequired: true,
        attributes: { mxInstantAccountVerification: true, memoMaxLength: 80 },
        worksheets: [
          { destinationType: 'PERSON', singleSourceRequired: true, singleDateRequired: true },
          { destinationType: 'COMPANY', singleSourceRequired: true, singleDateRequired: true },
        ],
      },
      ON_US: {
        ...recurring,
        providerName: 'OnUs',
        availableEndpointTypes: ['ACCOUNT', 'PERSON'],
        attributes: { routingNumbers: OWN_ROUTING_NUMBERS.join(', ') },
      },
      FEDWIRE: { ...recurring, providerName: 'Fedwire', availableEndpointTypes: ['COMPANY', 'PERSON'] },
      INTL_WIRE: { ...recurring, providerName: 'IntlWire', availableEndpointTypes: ['COMPANY', 'PERSON'] },
      INTERNAL: {
        ...recurring,
        providerName: 'Internal',
        transferHiddenFields: ['memo'],
        weekendAllowed: true,
        closedDatesAllowed: true,
      },
    }),
    ...(may('transfer-now') && {
      TRANSFER_NOW: { ...recurring, providerName: 'TransferNow', availableEndpointTypes: ['ACCOUNT'] },
    }),
  };
}
