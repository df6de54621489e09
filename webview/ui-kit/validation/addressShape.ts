import { translate } from '@/core/l10n';
import { readZipCode } from '@/ui-kit/format';
import type { SchemaLibrary } from './SchemaLibrary';

export interface AddressMessages {
  line1Required: string;
  cityRequired: string;
  stateRequired: string;
  postalCodeRequired: string;
  postalCodeRange: string;
}

export interface AddressOptions {
  additionalLines?: boolean;
  addressRequired?: boolean;
}

export const getAddressMessages = (): AddressMessages => ({
  line1Required: translate('pattern.address.line1.required'),
  cityRequired: translate('pattern.address.city.required'),
  stateRequired: translate('pattern.address.state.required'),
  postalCodeRequired: translate('pattern.address.postalCode.required'),
  postalCodeRange: translate('pattern.address.postalCode.range'),
});

/** A record without an address holds null for it, which is an address with nothing filled in. */
export const emptyAddressForNull = (address: unknown) => address ?? undefined;

/** The members of an address: either required, or empty as a whole or complete. */
export function addressShape(library: SchemaLibrary, messages: AddressMessages, options: AddressOptions) {
  const text = () => library.string().textFieldPattern();
  const extraLines = options.additionalLines ? { line3: text(), line4: text() } : {};
  if (options.addressRequired) {
    return {
      ...extraLines,
      line1: text().required(messages.line1Required),
      line2: text(),
      city: text().required(messages.cityRequired),
      state: library.string().required(messages.stateRequired),
      postalCode: library.string().transform(readZipCode).zip(messages.postalCodeRange).required(messages.postalCodeRequired),
    };
  }
  const members = ['line1', 'city', 'state', 'postalCode', 'line2', ...Object.keys(extraLines)];
  const whenOthersFilled = (name: string, message: string) =>
    library.string().conditionallyRequireField(
      message,
      name,
      members.filter((member) => member !== name),
    );
  return {
    ...extraLines,
    line1: whenOthersFilled('line1', messages.line1Required).textFieldPattern(),
    line2: text(),
    city: whenOthersFilled('city', messages.cityRequired).textFieldPattern(),
    state: whenOthersFilled('state', messages.stateRequired).textFieldPattern(),
    postalCode: whenOthersFilled('postalCode', messages.postalCodeRequired).transform(readZipCode).zip(messages.postalCodeRange),
  };
}
