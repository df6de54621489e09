import type { RecoveryTextDefinition } from './texts/defaultsOf';
import { forgotPasswordDefaults } from './texts/forgotPasswordDefaults';
import { forgotUsernameDefaults } from './texts/forgotUsernameDefaults';
import { selfEnrollmentDefaults } from './texts/selfEnrollmentDefaults';

/** What the server's text bundles of the recovery pages hold until a bank writes its own texts; no page reads it. */
export const DefaultRecoveryTexts: Record<string, RecoveryTextDefinition> = {
  ...forgotPasswordDefaults,
  ...forgotUsernameDefaults,
  ...selfEnrollmentDefaults,
};
