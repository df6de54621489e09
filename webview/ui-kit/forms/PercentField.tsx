import { digitsOf } from '@/ui-kit/format';
import { MaskedField } from './MaskedField';
import type { PresetMaskedFieldProps } from './MaskedField';
import { PercentMask } from './masks';

const unmaskPercent = (text: string) => (digitsOf(text) === '' ? '' : Number(digitsOf(text)));

/** Holds a whole number of at most three digits, or the empty text. */
export function PercentField(props: PresetMaskedFieldProps) {
  return <MaskedField numeric {...props} mask={PercentMask} unmask={unmaskPercent} />;
}
