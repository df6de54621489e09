/*
 * Builds the validation of the contacts form from the contacts that the bank holds. Entries that
 * are read-only or unchanged get a schema without rules, and the others get the email or the phone
 * rule. The email rule also looks at the other addresses in the form, so the schema is built
 * lazily from the current values.
 */
import { EmailSubType, type ContactLists, type ProfileContact } from '@/api/profile';
import { readPhoneNumber } from '@/ui-kit/format';
import { schema } from '@/ui-kit/validation';
import { contactSettings } from './contactSettings';
import { contactTexts } from './contactTexts';

const { validation: texts } = contactTexts;

/**
 * Only an additional address may stay blank; if filled in, it must still be well formed.
 */
function emailRule({ subType }: ProfileContact, emails: ProfileContact[]) {
  const address = schema.string().trim().email(texts.incorrectEmail());
  if (subType === EmailSubType.Additional) return address;
  const hasAdditional = emails.some((email) => email.subType === EmailSubType.Additional && email.value?.trim());
  // A blank alternate address gets its own message once an additional one is filled in, and the
  // general one otherwise.
  const isFirstMissing = subType === EmailSubType.Alternate && hasAdditional;
  return address.required(isFirstMissing ? texts.alternateRequired() : texts.emailRequired());
}

/** Each entry's rule follows from its kind, and from the other entries. What the bank holds already is never in the way. */
export function contactValidationSchema(held: ContactLists) {
  // Empty values are dropped, so a blank entry does not count as known and still meets the
  // required rule.
  const known = [...held.emailAddresses, ...held.phoneNumbers].map(({ value }) => value).filter(Boolean);
  // The comparison is exact: a held value that was edited in any way, even by a space, is checked
  // like a new one.
  const isAccepted = ({ readOnly, value }: ProfileContact) => readOnly || known.includes(value);
  const phone = schema.object({
    value: schema.string().transform(readPhoneNumber).required(texts.phoneRequired()).phone(texts.phoneRange()),
  });
  return schema.lazy(({ emailAddresses }: ContactLists) =>
    schema.object({
      emailAddresses: schema
        .array()
        .of(schema.lazy((email: ProfileContact) => schema.object(isAccepted(email) ? {} : { value: emailRule(email, emailAddresses) }))),
      phoneNumbers: schema
        .array()
        .of(schema.lazy((entry: ProfileContact) => (isAccepted(entry) || !contactSettings().canChangePhones ? schema.object() : phone))),
    }),
  );
}
