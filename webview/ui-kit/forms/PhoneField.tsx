import { MaskedField } from './MaskedField';
import type { PresetMaskedFieldProps } from './MaskedField';
import { PhoneMask, unmaskDigits } from './masks';

/** Holds the ten digits. */
export function PhoneField(props: PresetMaskedFieldProps) {
  return <MaskedField numeric type="tel" {...props} mask={PhoneMask} unmask={unmaskDigits} />;
}
