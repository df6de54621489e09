/*
 * Draws one choice of the alert form as a select, or as the text of the chosen option when the
 * alert or the field is locked. Each new choice also goes through useFollowingChanges, so the
 * fields that depend on it are brought in line.
 */
import { translate } from '@/core/l10n';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { useFormField } from '@/ui-kit/forms/formState';
import { sameId } from '@/ui-kit/forms/sameId';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { useAlertProperties, useFollowingChanges } from './AlertPropertiesContext';

interface PropertySelectProps<Value extends string | number> {
  name: string;
  /** The key of its text. */
  label: string;
  placeholder?: string;
  options: readonly Value[];
  optionText(value: Value): string;
  /** Follows from other fields. */
  readOnly?: boolean;
}

/** A choice among values that have texts; a line of text while nothing can be changed. */
export function PropertySelect<Value extends string | number>(props: PropertySelectProps<Value>) {
  const { name, label, placeholder, options, optionText } = props;
  const isLocked = useAlertProperties().readOnly || props.readOnly;
  // The hooks stand before the return for locked fields, since React needs them in the same order
  // at each drawing.
  const follow = useFollowingChanges();
  const { value } = useFormField(name);
  if (isLocked) {
    const chosen = options.find((option) => sameId(option, value));
    // Compared with undefined because 0 is a real option, the last day of a month. A plain test
    // for truth would leave that line without its text.
    return <AttributeValue name={translate(label)} value={chosen !== undefined && optionText(chosen)} />;
  }
  return (
    <SelectField
      required
      name={name}
      label={translate(label)}
      placeholder={placeholder && translate(placeholder)}
      options={options}
      optionLabel={optionText}
      onChange={(option) => follow(name, option)}
    />
  );
}
