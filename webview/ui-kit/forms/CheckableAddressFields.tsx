import type { ComponentProps } from 'react';
import { AddressFields } from './AddressFields';
import type { AddressFieldsProps } from './AddressFields';
import { Checkbox } from './Checkbox';

interface CheckableAddressFieldsProps extends AddressFieldsProps {
  checkbox?: Omit<ComponentProps<typeof Checkbox>, 'onChange'> & { onChange?(checked: boolean): void };
}

/** An address block below a checkbox, such as one that copies another address into it. */
export function CheckableAddressFields({ checkbox, required = true, ...props }: CheckableAddressFieldsProps) {
  return (
    <>
      {checkbox && (
        <div data-field="">
          <Checkbox {...checkbox} onChange={(_event, checked) => checkbox.onChange?.(checked)} />
        </div>
      )}
      <div className="address-container">
        <AddressFields {...props} required={required} />
      </div>
    </>
  );
}
