import { EmailSubType, type ContactLists, type ProfileContact } from '@/api/profile';
import { schema } from '@/ui-kit/validation';
import { contactTexts } from './contactTexts';

const { validation: texts } = contactTexts;

function emailRule({ subType }: ProfileContact, emails: ProfileContact[]) {
  const address = schema.string().trim().email(texts.incorrectEmail());
  if (subType === EmailSubType.Additional) return address;
  const hasAdditional = emails.some((email) => email.subType === EmailSubType.Additional && email.value?.trim());
  const isFirstMissing = subType === EmailSubType.Alternate && hasAdditional;
  return address.required(isFirstMissing ? texts.alternateRequired() : texts.emailRequired());
}

/** Each entry's rule follows from its kind, and from the other entries. */
export const contactValidationSchema = schema.lazy(({ emailAddresses }: ContactLists) =>
  schema.object({
    emailAddresses: schema.array().of(schema.lazy((email: ProfileContact) => schema.object({ value: emailRule(email, emailAddresses) }))),
    phoneNumbers: schema
      .array()
      .of(schema.object({ value: schema.string().required(texts.phoneRequired()).phone(texts.phoneRange()) })),
  }),
);
