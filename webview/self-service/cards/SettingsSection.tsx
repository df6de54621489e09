import type { ReactNode } from 'react';
import { FieldError } from '@/ui-kit/forms/FieldError';
import { useFormField } from '@/ui-kit/forms/formState';
import { ToggleField } from '@/ui-kit/forms/ToggleField';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { Text } from '@/ui-kit/text/Text';

interface SettingsSectionProps {
  /** The record in the form that the switch turns on. */
  name: string;
  /** "region-controls" begins the id of its switch and the names of its classes. */
  part: string;
  label: string;
  /** The list in that record of which something has to be chosen. */
  list?: string;
  unmountOnClose?: boolean;
  children: ReactNode;
}

/** A switch, and what belongs to it while it is on. */
export function SettingsSection({ name, part, label, list, unmountOnClose, children }: SettingsSectionProps) {
  const { value: isOn } = useFormField<boolean>(`${name}.enabled`);
  const { valid, error, nodeRef } = useFormField(list ? `${name}.${list}` : name);
  return (
    <div className={`${part}-section`} ref={list ? nodeRef : undefined}>
      <ToggleField name={`${name}.enabled`} id={`${part}-toggle`} className="mb-0" label={<Text weight="bold">{label}</Text>} />
      {list && !valid && typeof error === 'string' && <FieldError>{error}</FieldError>}
      <Collapse isOpen={Boolean(isOn)} unmountOnClose={unmountOnClose} className={`${part}-collapse`}>
        {children}
      </Collapse>
    </div>
  );
}
