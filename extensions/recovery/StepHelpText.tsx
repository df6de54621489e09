import { host } from '../host-contract';
import { textsForStep } from './recoveryText';
import type { StepState } from './steps';

/** The bank's own advice for the whole flow, where it has written one. */
export function StepHelpText({ state }: { state: StepState }) {
  const { helpText } = textsForStep(state);
  return host.translate(helpText) ? <host.L10n name={helpText} tag="p" className="form-help-text" mt={2} mb={2} /> : null;
}
