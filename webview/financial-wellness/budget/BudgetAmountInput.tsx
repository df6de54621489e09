import { useRef, useState } from 'react';
import { truncateToCents } from '@/ui-kit/format';
import { FieldError } from '@/ui-kit/forms/FieldError';
import { MoneyInput } from '@/ui-kit/forms/MoneyInput';
import { wellnessText } from '../financialWellnessTexts';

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
  const [refused, setRefused] = useState<number>();
  const input = useRef<HTMLInputElement>(null);
  /** What the bank shall have once all that was typed is saved; nothing while no save runs. */
  const wanted = useRef<number>(undefined);
  const held = truncateToCents(amount);
  const isValid = !typed || (typed.amount !== undefined && typed.amount >= 0);
  const isRefused = refused !== undefined && typed?.amount === refused && refused !== held;
  const error = isValid ? isRefused && wellnessText('budgetAmountNotSaved') : errorText;
  const errorId = `${id}-error`;

  /** One save at a time: of two at once, the bank might keep the first. */
  const save = async (first: number) => {
    let [sent, isSaved] = [first, false];
    wanted.current = first;
    do {
      sent = wanted.current;
      isSaved = await onChange(sent);
    } while (sent !== wanted.current);
    wanted.current = undefined;
    setRefused(isSaved ? undefined : sent);
    // What was typed stays after a failure, and whoever has gone nowhere else is back at it.
    if (!isSaved && (document.activeElement as HTMLElement | null)?.tabIndex === -1) input.current?.focus();
    if (isSaved) setTyped((latest) => (latest?.amount === sent ? undefined : latest));
  };

  const update = (value: number | undefined, hasLeft: boolean) => {
    const isUnchanged = value === (wanted.current ?? held);
    setTyped(hasLeft && isUnchanged && wanted.current === undefined ? undefined : { amount: value });
    if (!hasLeft || isUnchanged || value === undefined || value < 0) return;
    if (wanted.current === undefined) void save(value);
    else wanted.current = value;
  };

  return (
    <>
      <MoneyInput
        id={id}
        maskedInputRef={input}
        value={typed ? typed.amount : amount}
        valid={!error}
        maxLength={18}
        aria-label={label}
        aria-invalid={Boolean(error)}
        aria-describedby={error ? errorId : undefined}
        onUpdate={update}
        onKeyDown={({ key }) => {
          if (key === 'Enter' && typed) update(typed.amount, true);
        }}
      />
      {error && <FieldError id={errorId}>{error}</FieldError>}
    </>
  );
}
