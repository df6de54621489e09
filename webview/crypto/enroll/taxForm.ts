/*
 * Describes the tax form from its empty state through its checks to the request. The form starts
 * from emptyTaxForm, createTaxSchema judges what was entered, and toTaxInformation converts it for
 * sending. The conversion checks nothing itself, so it relies on values that passed the schema.
 */
import { CryptoTaxClassification, type CryptoTaxInformation } from '@/api/crypto';
import { schema } from '@/ui-kit/validation';
import { cryptoText } from '../cryptoText';

/**
 * The payee code is text while it is being typed, and null when none was chosen; every other field
 * keeps the type of the request.
 */
export type TaxFormValues = Omit<CryptoTaxInformation, 'exemptPayeeCode'> & { exemptPayeeCode: string | null };

/**
 * The certification starts unticked, which the schema refuses until the customer ticks it.
 */
export const emptyTaxForm: TaxFormValues = {
  firstName: '',
  middleName: '',
  lastName: '',
  taxClassification: CryptoTaxClassification.Individual,
  taxIdNumber: '',
  exemptPayeeCode: null,
  address: '',
  city: '',
  state: '',
  postalCode: '',
  userCertification: false,
};

const text = () => schema.string().textFieldPattern();

/**
 * Built on each call, so the messages are looked up then and not when the module loads. The tax
 * number must be nine digits without hyphens. The payee code runs from 1 to 12 with an optional
 * leading zero: 5, 05 and 12 pass, 0 and 13 don't.
 */
export const createTaxSchema = () =>
  schema.object({
    firstName: text().required(cryptoText('drawerEnrollTaxInfoFirstNameRequiredValidation')),
    middleName: text(),
    lastName: text().required(cryptoText('drawerEnrollTaxInfoLastNameRequiredValidation')),
    taxClassification: schema.string().required(cryptoText('drawerEnrollTaxInfoTaxClassificationRequiredValidation')),
    taxIdNumber: schema
      .string()
      .required(cryptoText('drawerEnrollTaxInfoTaxIdNumberRequiredValidation'))
      .matches(/^\d{9}$/, { message: cryptoText('drawerEnrollTaxInfoTaxIdNumberLengthValidation'), excludeEmptyString: true })
      .taxIdNumber(cryptoText('drawerEnrollTaxInfoTaxIdNumberSequenceValidation')),
    exemptPayeeCode: schema
      .string()
      .nullable()
      .matches(/^(0?[1-9]|1[0-2])$/, {
        message: cryptoText('drawerEnrollTaxInfoExemptPayeeCodeValidation'),
        excludeEmptyString: true,
      }),
    address: text().required(cryptoText('drawerEnrollTaxInfoResidentialAddressRequiredValidation')),
    city: text().required(cryptoText('drawerEnrollTaxInfoCityRequiredValidation')),
    state: schema.string().required(cryptoText('drawerEnrollTaxInfoStateRequiredValidation')),
    postalCode: schema
      .string()
      .required(cryptoText('drawerEnrollTaxInfoPostalCodeRequiredValidation'))
      .zip(cryptoText('drawerEnrollTaxInfoPostalCodeValidation')),
    userCertification: schema.boolean().oneOf([true], cryptoText('drawerEnrollTaxInfoCertifyRequiredValidation')),
  });

/** What the bank gets: the payee code as a number, or none. */
export function toTaxInformation({ exemptPayeeCode, ...values }: TaxFormValues): CryptoTaxInformation {
  // "05" is sent as 5. For null or empty text the key is left out altogether, as Number would turn
  // either into 0.
  return exemptPayeeCode ? { ...values, exemptPayeeCode: Number(exemptPayeeCode) } : values;
}
