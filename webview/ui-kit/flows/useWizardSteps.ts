/*
 * Keeps the step index and the data in one state, so that both change in the same render. The ref
 * called latest holds the newest data, including what keep stored without a render, and the moves
 * fall back on it when they get no data. Moves go through goToStep, which refuses while a change
 * is under way or after its step has been left; finish lets one call of done run at a time.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import type { WizardStep, WizardStepProps } from './wizardStep';

/** The step and the data of a wizard page, and the ways from one step to another. */
export function useWizardSteps<Data>(
  steps: readonly WizardStep<Data>[],
  initialData: Data,
  done: (data: Data) => unknown,
): WizardStepProps<Data> {
  const [state, setState] = useState({ currentStep: 0, data: initialData });
  const latest = useRef(state);
  // Set from the request for a step until its render is committed, so a quick second press on the
  // same button does not count.
  const isChanging = useRef(false);
  const isFinishing = useRef(false);

  useLayoutEffect(() => {
    latest.current = state;
    isChanging.current = false;
  }, [state]);

  const { currentStep, data } = state;
  // Not a plain equality, so an empty list (0 >= -1) or one that has become shorter also counts as
  // being at the end.
  const isLastStep = currentStep >= steps.length - 1;
  // A late answer of a step that the user has left moves nothing.
  const isBlocked = () => isChanging.current || latest.current.currentStep !== currentStep;

  const goToStep = (index: number, nextData = latest.current.data) => {
    if (isBlocked()) return;
    window.scrollTo({ top: 0, behavior: 'smooth' });
    if (index < 0 || index >= steps.length) return;
    // Must stay below the range check: a refused index sets no state, so the effect that clears
    // this flag would not run.
    isChanging.current = true;
    setState({ currentStep: index, data: nextData });
  };

  const finish = async (nextData: Data) => {
    if (isFinishing.current) return;
    isFinishing.current = true;
    // The flag is also cleared when done throws or rejects, so that finishing can be tried again.
    try {
      await done(nextData);
    } finally {
      isFinishing.current = false;
    }
  };

  return {
    currentStep,
    data,
    isLastStep,
    goToStep,
    // Writes only to the ref, so nothing is drawn again and the data prop keeps its old value
    // until the next move.
    keep: (nextData) => {
      if (!isBlocked()) latest.current = { ...latest.current, data: nextData };
    },
    next: (nextData = latest.current.data) => {
      if (!isLastStep) goToStep(currentStep + 1, nextData);
      else if (!isBlocked()) void finish(nextData);
    },
    back: (nextData) => {
      if (currentStep > 0) goToStep(currentStep - 1, nextData);
    },
    done: (nextData = latest.current.data) => finish(nextData),
  };
}
