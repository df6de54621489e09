import { cx } from '@/ui-kit/style';
import { MaskedInput } from './MaskedInput';
import type { MaskedInputProps } from './MaskedInput';
import { formatMoneyValue, moneyAlignClass, moneyMask, moneyUnmask } from './moneyEntry';

type ControlProps = Omit<MaskedInputProps<number | undefined>, 'mask' | 'unmask' | 'toText' | 'value' | 'onUpdate'>;

export interface MoneyInputProps extends ControlProps {
  /** The amount as text or number. */
  value?: string | number | null;
  /** Gets the amount, and whether the user just left the input: the moment to save. */
  onUpdate(amount: number | undefined, left: boolean): void;
}

/** `MoneyField` without a form. */
export function MoneyInput({ className, value, ...props }: MoneyInputProps) {
  return (
    <MaskedInput<number | undefined>
      numeric
      {...props}
      className={cx(moneyAlignClass, className)}
      value={moneyUnmask(formatMoneyValue(value))}
      mask={moneyMask()}
      unmask={moneyUnmask}
      toText={formatMoneyValue}
      formatOnBlur={formatMoneyValue}
    />
  );
}
