/*
 * Presets `MaskedField` for phone numbers; mask and unmask follow the caller's props and so cannot
 * be overridden.
 */
import { digitsOf } from '@/ui-kit/format';
import { MaskedField } from './MaskedField';
import type { PresetMaskedFieldProps } from './MaskedField';
import { PhoneMask } from './masks';

/** Holds the ten digits. */
export function PhoneField(props: PresetMaskedFieldProps) {
  return <MaskedField numeric type="tel" {...props} mask={PhoneMask} unmask={digitsOf} />;
}
