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

/** Holds a provider form, and what was typed into it when another one takes its place. */
export function RecipientForm({ recipient, onSubmit, ProviderForm, onMethodChange }: RecipientFormProps) {
  const [groupChoice, setGroupChoice] = useState<Parameters<ProviderFormProps['chooseGroup']>>();
  const [formValues, setFormValues] = useState<Values>();
  const { provider, type } = recipient;
  const [shown, setShown] = useState(() => {
    const method = provider.transferMethod!;
    return { method, Form: ProviderForm ?? getProviderForm(method, type!) };
  });
  const [group, takeGroup] = groupChoice ?? [];

  return (
    <>
      {takeGroup && (
        <RecipientGroupPicker
          groupId={group?.id}
          done={(choice) => {
            takeGroup(choice.group);
            setGroupChoice(undefined);
          }}
        />
      )}
      <div hidden={Boolean(groupChoice)}>
        <shown.Form
          recipient={{ ...recipient, provider: { ...provider, transferMethod: shown.method } }}
          onSubmit={onSubmit}
          mmProviderProps={readProviderProps(shown.method)}
          formValues={formValues}
          chooseGroup={(...choice) => setGroupChoice(choice)}
          changeRecipientForm={(to, { fiName, fiAddress: _branch, ...values }) => {
            // This bank's name must not go along to an account elsewhere.
            setFormValues(to === TransferMethod.OnUs ? { ...values, fiName } : values);
            setShown({ method: to, Form: getProviderForm(to, type!) });
            onMethodChange?.(to);
          }}
        />
      </div>
    </>
  );
}
