/*
 * Pairs the postal code mask with `digitsOf`, which reduces the text to its digits, leaving
 * separators out.
 */
import { digitsOf } from '@/ui-kit/format';
import { MaskedField } from './MaskedField';
import type { PresetMaskedFieldProps } from './MaskedField';
import { PostalCodeMask } from './masks';

/** Holds 5 digits, or 9 for the long form. */
export function PostalCodeField(props: PresetMaskedFieldProps) {
  return <MaskedField numeric {...props} mask={PostalCodeMask} unmask={digitsOf} />;
}
