import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { useFormField } from '@/ui-kit/forms/formState';
import { cx } from '@/ui-kit/style';

interface SwitchListProps<Label extends string> {
  /** The list in the form. */
  name: string;
  /** The member of its entries that names them. */
  label: Label;
  className?: string;
}

/** A checkbox for each entry of a list, which keeps what else the entries hold. */
export function SwitchList<Label extends string>({ name, label, className }: SwitchListProps<Label>) {
  const { value: entries } = useFormField<Record<Label, string>[] | undefined>(name);
  return (
    <div className={cx('row', className)}>
      {entries?.map((entry, index) => (
        // The names of two lists may be the same, and then a press would reach the wrong one.
        <CheckboxField
          key={entry[label]}
          name={`${name}[${index}].enabled`}
          className="col-12 col-md-6 mb-0"
          label={entry[label]}
        />
      ))}
    </div>
  );
}
