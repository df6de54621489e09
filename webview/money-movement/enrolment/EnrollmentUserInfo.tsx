/*
 * Displays the email, phone number and postal address from the profile, read-only, under labels
 * chosen by the enrolment type.
 */
import type { Profile } from '@/core/session';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { formatPhoneNumber } from '@/ui-kit/format';
import { getContact, type EnrollmentType } from './enrollmentRules';
import { enrollmentL10nByType } from './enrollmentTexts';

/** With what the customer is enrolled. */
export function EnrollmentUserInfo({ profile, type }: { profile: Profile; type: EnrollmentType }) {
  const texts = enrollmentL10nByType[type];
  // The same getContact fills the initial values of BillPayEnrollmentForm, so what is shown here
  // matches what that form starts with.
  const { email, phoneNumber } = getContact(profile);
  // A profile without an address yields undefined parts instead of an error. Empty address lines
  // are skipped, but the class numbers keep their places: with line2 empty, line3 is still
  // physical-address-line-3.
  const { line1, line2, line3, line4, city, state, postalCode } = profile.physicalAddress ?? {};
  return (
    <div className="user-info mb-4">
      <AttributeValue name={texts.emailLabel} value={email} />
      <AttributeValue name={texts.phoneNumberLabel} value={formatPhoneNumber(phoneNumber)} />
      <AttributeValue
        multiline
        name={texts.addressLabel}
        nameTextWeight="bold"
        value={
          <>
            {[line1, line2, line3, line4].map(
              (line, index) =>
                line && (
                  <span key={index} className={`physical-address-line-${index + 1} d-block`}>
                    {line}
                  </span>
                ),
            )}
            <span className="city-state d-block">
              {city}, {state}
            </span>
            <span className="postal-code d-block">{postalCode}</span>
          </>
        }
      />
    </div>
  );
}
