/*
 * Describes fields and states as two separate lists, so that any field can be drawn in any state.
 * A field entry has a sample value and a function that draws it; a state entry has the extra props
 * that make the state. The extra props are all optional members of what draw accepts, which is
 * what lets the two lists be crossed freely. Nothing here holds form state: the name passed to
 * draw ties a field to its value.
 */
import type { ReactElement } from 'react';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { ComboboxField } from '@/ui-kit/forms/ComboboxField';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { NumberField } from '@/ui-kit/forms/NumberField';
import { PercentField } from '@/ui-kit/forms/PercentField';
import { PhoneField } from '@/ui-kit/forms/PhoneField';
import { PostalCodeField } from '@/ui-kit/forms/PostalCodeField';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextAreaField } from '@/ui-kit/forms/TextAreaField';
import { TextField } from '@/ui-kit/forms/TextField';
import { ToggleField } from '@/ui-kit/forms/ToggleField';
import { UnderlinedTextField } from '@/ui-kit/forms/UnderlinedTextField';
import { accounts, cities } from './galleryData';

interface StateProps {
  /**
   * Must differ for each drawn copy, or copies would share one form value, and the radio buttons
   * would also repeat element ids.
   */
  name: string;
  label: string;
  disabled?: boolean;
  required?: boolean;
  color?: string;
  helperText?: string;
}

/**
 * The value is unknown because its type changes with the field: a string for text, a number for
 * money, a boolean for a checkbox.
 */
interface FieldExhibit {
  key: string;
  title: string;
  /** What the field holds where it is not empty. */
  value: unknown;
  /**
   * A function instead of a ready element, so one entry can be drawn many times under different
   * names.
   */
  draw(props: StateProps): ReactElement;
}

/** For fields without a mark for required ones. */
const plain = ({ name, label, disabled, color, helperText }: StateProps) => ({
  name,
  label,
  disabled,
  color,
  helperText,
});

/**
 * Stores the id of an account and shows its name, so the value 'savings' reads as Rainy Day
 * Savings. With as const the two property names stay literals instead of widening to string.
 */
const common = { optionLabel: 'name', fieldValue: 'id', options: accounts, placeholder: 'Choose' } as const;

/**
 * Each value has the form its field keeps. The number field holds the string '0042', as a real
 * number would lose the leading zeros, while money and percent hold numbers. Dates are written
 * year, month, day.
 */
export const fieldExhibits: FieldExhibit[] = [
  {
    key: 'text',
    title: 'Text',
    value: 'Rent for March',
    draw: (props) => <TextField {...props} placeholder="Type here" />,
  },
  { key: 'area', title: 'Long text', value: 'Two lines\nof text', draw: (props) => <TextAreaField {...props} /> },
  { key: 'money', title: 'Money', value: 1234.5, draw: (props) => <MoneyField {...props} placeholder="$0.00" /> },
  { key: 'percent', title: 'Percent', value: 40, draw: (props) => <PercentField {...props} /> },
  { key: 'number', title: 'Number', value: '0042', draw: (props) => <NumberField {...props} maxLength={6} /> },
  { key: 'phone', title: 'Phone', value: '9375550142', draw: (props) => <PhoneField {...props} /> },
  { key: 'postal', title: 'Postal code', value: '45402', draw: (props) => <PostalCodeField {...props} /> },
  { key: 'date', title: 'Date', value: '2026-03-15', draw: (props) => <DatePickerField {...props} /> },
  {
    key: 'select',
    title: 'Select',
    value: 'savings',
    // None of the shared options has the name of a state prop, so the second spread overwrites
    // nothing from the first.
    draw: (props) => <SelectField {...props} {...common} allowClear />,
  },
  {
    key: 'combobox',
    title: 'Type-ahead',
    value: 'Dayton',
    // The cities are plain strings, so the option is its own label and value, and no property
    // names are needed.
    draw: (props) => <ComboboxField {...props} options={cities} />,
  },
  { key: 'code', title: 'One-time code', value: '482913', draw: (props) => <UnderlinedTextField {...props} /> },
  {
    key: 'radio',
    title: 'Radio buttons',
    value: 'email',
    // Takes disabled out of the props and sets it on each button instead of on the group. The ids
    // are built from the field's name: a field called 'a' gets 'a-email' and 'a-text', which keeps
    // several groups on one page apart.
    draw: ({ disabled, ...props }) => (
      <RadioGroupField
        {...props}
        items={['email', 'text'].map((value) => ({
          id: `${props.name}-${value}`,
          value,
          label: value === 'email' ? 'By email' : 'By text message',
          disabled,
        }))}
      />
    ),
  },
  { key: 'checkbox', title: 'Checkbox', value: true, draw: (props) => <CheckboxField {...plain(props)} /> },
  { key: 'toggle', title: 'Switch', value: true, draw: (props) => <ToggleField {...plain(props)} /> },
];

/**
 * Empty and filled differ in the value a field is given, not in a prop that switches between them.
 * The invalid state merely marks the field as required and brings no error text. Checkbox and
 * switch drop that mark through plain, so for them it adds nothing.
 */
export const states = [
  { key: 'empty', label: 'Empty', props: { helperText: 'Help stands here' } },
  { key: 'filled', label: 'Filled', props: {} },
  { key: 'primary', label: 'In the primary colour', props: { color: 'primary' } },
  { key: 'disabled', label: 'Disabled', props: { disabled: true } },
  { key: 'invalid', label: 'Missing', props: { required: true } },
];
