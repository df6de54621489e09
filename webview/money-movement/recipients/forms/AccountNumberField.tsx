import type { ComponentProps } from 'react';
import type { TransferMethod } from '@/api/money-movement-values';
import { useFormState } from '@/ui-kit/forms/formState';
import { TextField } from '@/ui-kit/forms/TextField';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { clearSavedNumber, restoreSavedNumber, useAccountNumberMasking } from '../accountNumbers';

interface AccountNumberFieldProps extends ComponentProps<typeof TextField> {
  /** With it the number is masked once it was typed, if the bank wants that. */
  transferMethod?: TransferMethod;
}

export function AccountNumberField({ transferMethod, ...props }: AccountNumberFieldProps) {
  const form = useFormState();
  const masking = useAccountNumberMasking(transferMethod);
  const { maskAccountNumber = restoreSavedNumber, unmaskAccountNumber = clearSavedNumber } = masking;
  return (
    <TextField
      label={addRecipientL10n.forms.accountNumber}
      maxLength={34}
      autoComplete="off"
      {...props}
      onFocus={({ target }) => {
        // Not when a dialog has taken the focus in the same moment.
        if (target === document.activeElement) unmaskAccountNumber(props.name, form);
      }}
      onKeyDown={({ key, currentTarget }) => {
        // Enter sends the form without leaving the field.
        if (key === 'Enter') restoreSavedNumber(props.name, currentTarget.value.trim(), form);
      }}
      onBlur={({ target }) => maskAccountNumber(props.name, target.value.trim(), form)}
    />
  );
}
