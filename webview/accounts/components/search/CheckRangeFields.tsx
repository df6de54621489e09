/*
 * Renders the inputs for a range of check numbers. Labels and placeholders come from the caller,
 * while the field names are fixed, so a form can hold one such range.
 */
import { TextField } from '@/ui-kit/forms/TextField';

export interface CheckRangeFieldsProps {
  startLabel: string;
  endLabel: string;
  startPlaceholder: string;
  endPlaceholder: string;
}

/**
 * The numeric mode only asks for a number keyboard; letters can still be typed or pasted.
 */
const inputProps = { inputMode: 'numeric', autoComplete: 'off', maxLength: 10 } as const;

/** The first and the last check number of a search, side by side. */
export const CheckRangeFields = ({ startLabel, endLabel, startPlaceholder, endPlaceholder }: CheckRangeFieldsProps) => (
  <div className="row">
    <div className="col-6">
      <TextField name="startCheckNumber" label={startLabel} placeholder={startPlaceholder} {...inputProps} />
    </div>
    <div className="col-6">
      <TextField name="endCheckNumber" label={endLabel} placeholder={endPlaceholder} {...inputProps} />
    </div>
  </div>
);
