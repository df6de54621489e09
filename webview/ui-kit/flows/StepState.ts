/**
 * Serves both as constants and as the union of their values.
 */
export const StepState = {
  ACTIVE: 'ACTIVE',
  COMPLETED: 'COMPLETED',
  PENDING: 'PENDING',
  ERROR: 'ERROR',
} as const;
export type StepState = (typeof StepState)[keyof typeof StepState];
