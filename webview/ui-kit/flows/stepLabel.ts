import { translateWithDefault } from '@/core/l10n';

/** "Review (Step 3 of 4)"; steps count from 1. */
export const stepLabel = (title: string, stepIndex: number, totalSteps: number): string =>
  translateWithDefault('common.wizard.step.label', `${title} (Step ${stepIndex} of ${totalSteps})`, {
    title,
    stepIndex,
    totalSteps,
  });
