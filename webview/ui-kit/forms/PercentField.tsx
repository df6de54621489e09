import { MaskedField } from './MaskedField';
import type { PresetMaskedFieldProps } from './MaskedField';
import { PercentMask, readPercent } from './masks';

const unmaskPercent = (text: string) => readPercent(text) ?? '';

/** Holds a whole number of at most three digits, or the empty text. */
export function PercentField(props: PresetMaskedFieldProps) {
  return <MaskedField numeric {...props} mask={PercentMask} unmask={unmaskPercent} />;
}
