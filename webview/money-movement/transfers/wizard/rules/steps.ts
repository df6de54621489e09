/**
 * Fixes the order of the wizard's steps and works out which of them a transfer passes through. The
 * order of the entries here is the order on the way: addSteps sorts by it, so moving an entry
 * moves the step. Optional steps join through addSteps and drop out again through stepsFrom.
 */
export const TransferWizardStep = {
  Details: 'DETAILS',
  ValidateAddress: 'VALIDATE_ADDRESS',
  Verification: 'VERIFICATION',
  Review: 'REVIEW',
  OTP: 'OTP',
  Confirmation: 'CONFIRMATION',
} as const;
export type TransferWizardStep = (typeof TransferWizardStep)[keyof typeof TransferWizardStep];

const { Details, ValidateAddress, Verification, Review, OTP, Confirmation } = TransferWizardStep;

const allSteps: readonly TransferWizardStep[] = Object.values(TransferWizardStep);
const optionalSteps: readonly TransferWizardStep[] = [ValidateAddress, Verification, OTP];

/** What the bank asks for before it takes the transfer. */
export interface StepDemands {
  requiresAddress?: boolean;
  requiresVerification?: boolean;
  requiresOtp?: boolean;
}

export const firstSteps: readonly TransferWizardStep[] = [Details, Review, Confirmation];

export function addSteps(steps: readonly TransferWizardStep[], demands: StepDemands): readonly TransferWizardStep[] {
  const added: unknown[] = [
    demands.requiresAddress && ValidateAddress,
    demands.requiresVerification && Verification,
    demands.requiresOtp && OTP,
  ];
  // Demands that are unset leave false or undefined in the list, which match no step. With
  // firstSteps and requiresOtp the result is DETAILS, REVIEW, OTP, CONFIRMATION; a step that is
  // there already is not doubled.
  return allSteps.filter((step) => steps.includes(step) || added.includes(step));
}

/** Who goes back is asked anew: the optional steps behind the active one are dropped. */
export const stepsFrom = (
  steps: readonly TransferWizardStep[],
  active: TransferWizardStep,
): readonly TransferWizardStep[] =>
  steps.filter((step, index) => !optionalSteps.includes(step) || index <= steps.indexOf(active));
