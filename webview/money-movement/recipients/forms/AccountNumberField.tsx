import type { ComponentProps } from 'react';
import type { TransferMethod } from '@/api/money-movement-values';
import { useFormState } from '@/ui-kit/forms/formState';
import { TextField } from '@/ui-kit/forms/TextField';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { useAccountNumberMasking } from '../accountNumbers';

interface AccountNumberFieldProps extends ComponentProps<typeof TextField> {
  /** With it the number is masked once it was typed, if the bank wants that. */
  transferMethod?: TransferMethod;
}

function MaskedAccountNumberField({ transferMethod, ...props }: AccountNumberFieldProps) {
  const form = useFormState();
  const { maskAccountNumber, unmaskAccountNumber } = useAccountNumberMasking(transferMethod!);
  return (
    <PlainAccountNumberField
      {...props}
      onFocus={({ target }) => {
        // Not when a dialog has taken the focus in the same moment.
        if (target === document.activeElement) unmaskAccountNumber?.(props.name, form);
      }}
      onBlur={({ target }) => maskAccountNumber?.(props.name, target.value.trim(), form)}
    />
  );
}

const PlainAccountNumberField = (props: ComponentProps<typeof TextField>) => (
  <TextField label={addRecipientL10n.forms.accountNumber} maxLength={34} autoComplete="off" {...props} />
);

export const AccountNumberField = ({ transferMethod, ...props }: AccountNumberFieldProps) =>
  transferMethod ? <MaskedAccountNumberField {...{ transferMethod, ...props }} /> : <PlainAccountNumberField {...props} />;
