/*
 * Turns the type of the current enrolment challenge into a position among four fixed steps and
 * shows it in a WizardNav that can't be used to move.
 */
import type { AuthChallenge } from '@/api/challenges';
import { translate } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import { WizardNav } from '@/ui-kit/flows/WizardNav';
import { cx, styleClass } from '@/ui-kit/style';

const stepKeys = [
  'credentials.mfa-factor.step.type-of-destination',
  'credentials.mfa-factor.step.destination',
  'credentials.mfa-factor.step.enter-code',
  'credentials.mfa-factor.step.confirmation',
];

/**
 * Zero-based indexes into stepKeys, so the order of both must match. MFA_ENROLL_CODE gives 2, the
 * step for entering the code; a type that isn't listed, such as MFA_ENROLL, falls back to 0.
 */
const positions: Partial<Record<AuthChallenge['type'], number>> = {
  MFA_ENROLL_EMAIL: 1,
  MFA_ENROLL_SMS: 1,
  MFA_ENROLL_VOICE: 1,
  MFA_ENROLL_CODE: 2,
  MFA_ENROLL_ANOTHER: 3,
  MFA_ENROLL_COMPLETE: 3,
};

/**
 * With "safe", steps too wide for the column align to its start instead of being cut off there.
 */
const centredClass = styleClass({
  overflowWrap: 'anywhere',
  [mediaQueries.md.min]: { display: 'flex', justifyContent: 'safe center' },
});

const stay = () => {};

/** How far the enrolment has come; the bank decides where it goes, so the steps lead nowhere. */
export function MFAEnrollNav({ currentMFAStep }: { currentMFAStep: AuthChallenge['type'] }) {
  const steps = stepKeys.map((key) => ({ title: translate(key), preventNavigation: true }));
  return (
    <div className={cx('py-2 py-md-0', centredClass)}>
      <WizardNav steps={steps} currentStep={positions[currentMFAStep] ?? 0} onStepClick={stay} />
    </div>
  );
}
