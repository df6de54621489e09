/*
 * Holds the answers, checks and requests of joining. The starting values and the schema both
 * follow the customer's eligibility, so a question that isn't asked starts out answered and goes
 * unchecked. The answers stay strings while the form is filled in and become booleans only in
 * enroll, which waits for the acceptances before it asks for the account. If anything fails on the
 * way, enroll looks up the customer's status before it gives up.
 */
import {
  CryptoAgreementAcknowledgement,
  CryptoEnrollmentStatus,
  type CryptoEligibility,
  type CryptoTaxInformation,
} from '@/api/crypto';
import { followLink } from '@/core/rest';
import { schema } from '@/ui-kit/validation';
import type { CryptoLinks } from '../cryptoLinks';
import { enrollUser, getEligibility } from '../cryptoRequests';
import { cryptoText } from '../cryptoText';

/** Who answers True may join. */
export const AgeVerification = { True: 'AGE_VERIFICATION_TRUE', False: 'AGE_VERIFICATION_FALSE' } as const;
/** Who answers False may join. */
export const AdditionalVerification = {
  True: 'ADDITIONAL_VERIFICATION_TRUE',
  False: 'ADDITIONAL_VERIFICATION_FALSE',
} as const;

export const CryptoEnrollStep = { SignUp: 'sign-up', TaxInformation: 'tax-information' } as const;
export type CryptoEnrollStep = (typeof CryptoEnrollStep)[keyof typeof CryptoEnrollStep];

export interface SignUpValues {
  ageVerification: string;
  additionalVerification: string;
  agreementAcknowledgement: boolean;
}

/**
 * Filled step by step: the answers come first, the number only after joining, so both may be
 * absent.
 */
export interface EnrollData {
  signUpData?: SignUpValues;
  userAccountId?: number;
}

/** A question that isn't asked counts as answered with true. */
export const emptySignUp = ({ ageVerification, additionalVerification }: CryptoEligibility): SignUpValues => ({
  ageVerification: ageVerification ? '' : AgeVerification.True,
  additionalVerification: additionalVerification ? '' : AdditionalVerification.True,
  agreementAcknowledgement: false,
});

export function createCryptoSignUpSchema(
  eligibility: CryptoEligibility,
  support: { callUsNumber: string; supportPage: string },
) {
  // An empty value passes the second check, so that it gets only the message for a required
  // answer. The wanted answer differs: AGE_VERIFICATION_FALSE fails the age question, while
  // ADDITIONAL_VERIFICATION_FALSE is what the additional one needs.
  const question = (isAsked: boolean | undefined, answer: string, name: 'Age' | 'Additional') =>
    isAsked
      ? schema
          .string()
          .required(cryptoText(`drawerEnrollQuestion${name}RequiredValidation`))
          .test('answer', cryptoText(`drawerEnrollQuestion${name}Validation`, support), (value) => !value || value === answer)
      : schema.string();
  return schema.object({
    ageVerification: question(eligibility.ageVerification, AgeVerification.True, 'Age'),
    additionalVerification: question(eligibility.additionalVerification, AdditionalVerification.False, 'Additional'),
  });
}

/** Accepts the terms that wait for it, then joins: gives the number of the new account. */
export async function enroll(
  signUp: SignUpValues,
  w9: CryptoTaxInformation,
  disclosures: CryptoLinks['cryptoDisclosureLinks'],
): Promise<number | undefined> {
  const { Accept, Cancelled } = CryptoAgreementAcknowledgement;
  try {
    // One failed acceptance rejects the whole and enrollUser isn't reached, though the other
    // requests are already under way.
    await Promise.all(
      Object.values(disclosures).flatMap((disclosure) => {
        // Only a disclosure with a POST link still gets a request: of three disclosures with one
        // such link, one is sent. With none, joining goes on directly.
        const link = disclosure?.links?.disclosureAcceptance;
        return link?.type === 'POST' ? [followLink(link)] : [];
      }),
    );
    const { userAccountId } = await enrollUser({
      ageVerification: signUp.ageVerification === AgeVerification.True,
      additionalVerification: signUp.additionalVerification === AdditionalVerification.True,
      agreementAcknowledgement: signUp.agreementAcknowledgement ? Accept : Cancelled,
      w9,
    });
    return userAccountId;
  } catch (failure) {
    // If only the answer was lost, the customer has joined, and every further try would be refused.
    const known = await getEligibility().catch(() => undefined);
    // If the status can't be read either, known is undefined and the first failure is the one
    // thrown.
    if (known?.enrollmentStatus === CryptoEnrollmentStatus.Enrolled) return known.userAccountId;
    throw failure;
  }
}
