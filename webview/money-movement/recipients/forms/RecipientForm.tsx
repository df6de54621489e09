import { useState, type ComponentType } from 'react';
import { TransferMethod } from '@/api/money-movement-values';
import { readProviderProps } from '../../state/providerProps';
import { getProviderForm } from './getProviderForm';
import type { ProviderFormProps } from './providerFormProps';
import { RecipientGroupPicker } from './RecipientGroupPicker';

type Values = Record<string, any>;

export interface RecipientFormProps extends Pick<ProviderFormProps, 'recipient' | 'onSubmit'> {
  /** Without it the form that belongs to the recipient's transfer method. */
  ProviderForm?: ComponentType<ProviderFormProps>;
  /** Called when a routing number calls for another way to send money. */
  onMethodChange?: (method: TransferMethod) => void;
}

/** Holds a provider form, and what was typed into it while something else stands in its place. */
export function RecipientForm({ recipient, onSubmit, ProviderForm, onMethodChange }: RecipientFormProps) {
  const [isChoosingGroup, setChoosingGroup] = useState(false);
  const [formValues, setFormValues] = useState<Values>();
  const { provider, type } = recipient;
  const [shown, setShown] = useState(() => {
    const method = provider.transferMethod!;
    return { method, Form: ProviderForm ?? getProviderForm(method, type!) };
  });

  if (isChoosingGroup) {
    return (
      <RecipientGroupPicker
        groupId={formValues?.group?.id}
        done={({ group }) => {
          setFormValues({ ...formValues, group });
          setChoosingGroup(false);
        }}
      />
    );
  }
  return (
    <shown.Form
      recipient={{ ...recipient, provider: { ...provider, transferMethod: shown.method } }}
      onSubmit={onSubmit}
      mmProviderProps={readProviderProps(shown.method)}
      formValues={formValues}
      chooseGroup={(values) => {
        setFormValues(values);
        setChoosingGroup(true);
      }}
      changeRecipientForm={(to, { fiName, fiAddress: _branch, ...values }) => {
        // This bank's name must not go along to an account elsewhere.
        setFormValues(to === TransferMethod.OnUs ? { ...values, fiName } : values);
        setShown({ method: to, Form: getProviderForm(to, type!) });
        onMethodChange?.(to);
      }}
    />
  );
}
