import { useRef, useState } from 'react';
import { truncateToCents } from '@/ui-kit/format';
import { FieldError } from '@/ui-kit/forms/FieldError';
import { MoneyInput } from '@/ui-kit/forms/MoneyInput';

interface BudgetAmountInputProps {
  id: string;
  /** May have fractions of a cent, which don't show. */
  amount: number;
  label: string;
  errorText: string;
  /** False when it wasn't saved. */
  onChange: (amount: number) => Promise<boolean>;
}

/** An amount that is saved when the customer leaves the field, and only if it was changed. */
export function BudgetAmountInput({ id, amount, label, errorText, onChange }: BudgetAmountInputProps) {
  const [typed, setTyped] = useState<{ amount?: number }>();
  const input = useRef<HTMLInputElement>(null);
  const sending = useRef<number>(undefined);
  const isValid = !typed || (typed.amount !== undefined && typed.amount >= 0);
  const errorId = `${id}-error`;

  const save = async (value: number) => {
    sending.current = value;
    const isSaved = await onChange(value);
    sending.current = undefined;
    // What was typed stays after a failure, and whoever has gone nowhere else is back at it.
    if (!isSaved && (document.activeElement as HTMLElement | null)?.tabIndex === -1) input.current?.focus();
    if (isSaved) setTyped((latest) => (latest?.amount === value ? undefined : latest));
  };

  const update = (value: number | undefined, hasLeft: boolean) => {
    const isUnchanged = value === truncateToCents(amount);
    setTyped(hasLeft && isUnchanged ? undefined : { amount: value });
    if (hasLeft && value !== undefined && value >= 0 && !isUnchanged && value !== sending.current) void save(value);
  };

  return (
    <>
      <MoneyInput
        id={id}
        maskedInputRef={input}
        value={typed ? typed.amount : amount}
        valid={isValid}
        maxLength={18}
        aria-label={label}
        aria-invalid={!isValid}
        aria-describedby={isValid ? undefined : errorId}
        onUpdate={update}
      />
      {!isValid && <FieldError id={errorId}>{errorText}</FieldError>}
    </>
  );
}
