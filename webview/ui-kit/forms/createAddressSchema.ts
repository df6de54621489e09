/*
 * Builds the validation schema of an address, in which the first line decides whether city, state
 * and postal code are demanded. The second line is never required.
 */
import { readZipCode } from '@/ui-kit/format';
import { schema } from '@/ui-kit/validation';
import { emptyAddressForNull, getAddressMessages } from '@/ui-kit/validation/addressShape';

/** An address that is not required may stay empty; once its first line is filled it must be complete. */
export function createAddressSchema(required = false) {
  const messages = getAddressMessages();
  const text = () => schema.string().textFieldPattern();
  // With `required` false and an empty `line1` the field may be empty or null; with '1 Main St' in
  // `line1` the given rule applies. The rule is a function, so it is built only in that case.
  const whenUsed = (rule: () => ReturnType<typeof text>) =>
    schema.string().when('line1', ([line1], base) => (required || line1 ? rule() : base.nullable()));
  const address = schema.object({
    line1: required ? text().required(messages.line1Required) : text(),
    line2: text(),
    city: whenUsed(() => text().required(messages.cityRequired)),
    state: whenUsed(() => schema.string().required(messages.stateRequired)),
    postalCode: whenUsed(() => schema.string().transform(readZipCode).zip(messages.postalCodeRange).required(messages.postalCodeRequired)),
  });
  return address.transform(emptyAddressForNull);
}
