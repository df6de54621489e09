import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { translateWithDefault } from '@/core/l10n';
import type { ProfileAddress } from '@/core/session';
import { cx, styleClass } from '@/ui-kit/style';
import { ComboboxField } from './ComboboxField';
import { PostalCodeField } from './PostalCodeField';
import { TextField } from './TextField';

export type Address = ProfileAddress;

type AddressPart = keyof Address;

interface StateRecord {
  name: string;
  abbreviation: string;
}

export interface AddressFieldsProps {
  /** Prefix of the field names. */
  name?: string;
  labels?: Partial<Record<AddressPart | 'address', ReactNode>>;
  placeholders?: Partial<Record<Exclude<AddressPart, 'postalCode'>, string>>;
  color?: string;
  required?: boolean;
  compact?: boolean;
  addressLines?: 2 | 3 | 4;
  /** Shows the country, which cannot be changed here. */
  countryCode?: boolean | string;
}

// Beside each other only while there is room for what is typed.
const shortPartClass = styleClass({ '&&': { flexGrow: 1, minWidth: '7rem', maxWidth: '100%' } });

const extraLines = ['line2', 'line3', 'line4'] as const;
const noTexts = {};
const noStates: StateRecord[] = [];

/** The address block of a form. */
export function AddressFields({
  name = 'address',
  labels = noTexts,
  placeholders = noTexts,
  color,
  required,
  compact,
  addressLines = 2,
  countryCode,
}: AddressFieldsProps) {
  const states = useSelector((state: RootState) => (state.states as StateRecord[] | undefined) ?? noStates);
  const lineColumn = compact ? 'col-12' : 'col-12 col-md-6';
  const wide = compact ? '' : countryCode ? 'col-md-3' : 'col-md-4';
  const shortColumn = cx('col-6', wide, shortPartClass);

  const line = (part: 'line1' | (typeof extraLines)[number]) => (
    <div key={part} className={lineColumn}>
      <TextField
        name={`${name}.${part}`}
        label={part === 'line1' ? (labels.address ?? labels.line1) : labels[part]}
        placeholder={placeholders[part]}
        color={color}
        maxLength={40}
        required={part === 'line1' && required}
        // Browsers know three lines.
        autoComplete={part === 'line4' ? undefined : `address-${part}`}
      />
    </div>
  );

  return (
    <div className={cx('address', compact && 'compact')}>
      <div className="row">
        {line('line1')}
        {line('line2')}
      </div>
      {addressLines > 2 && <div className="row">{extraLines.slice(1, addressLines - 1).map((part) => line(part))}</div>}
      <div className="row">
        <div className={cx('col-12', wide)}>
          <TextField
            name={`${name}.city`}
            label={labels.city}
            placeholder={placeholders.city}
            color={color}
            maxLength={32}
            required={required}
            autoComplete="address-level2"
          />
        </div>
        <div className={shortColumn}>
          <ComboboxField
            name={`${name}.state`}
            label={labels.state ?? placeholders.state ?? translateWithDefault('common.address.state', 'State')}
            hideLabel={!labels.state}
            placeholder={placeholders.state}
            color={color}
            required={required}
            options={states}
            optionLabel="name"
            fieldValue="abbreviation"
          />
        </div>
        <div className={shortColumn}>
          <PostalCodeField
            name={`${name}.postalCode`}
            label={labels.postalCode}
            color={color}
            required={required}
            autoComplete="postal-code"
          />
        </div>
        {countryCode && (
          <div className={shortColumn}>
            <TextField
              name={`${name}.countryCode`}
              label={labels.countryCode}
              placeholder={placeholders.countryCode}
              color={color}
              maxLength={40}
              autoComplete="country"
              disabled
            />
          </div>
        )}
      </div>
    </div>
  );
}
