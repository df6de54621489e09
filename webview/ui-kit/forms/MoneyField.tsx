import { cx } from '@/ui-kit/style';
import { MaskedField } from './MaskedField';
import type { PresetMaskedFieldProps } from './MaskedField';
import { formatMoneyValue, moneyAlignClass, moneyMask, moneyUnmask } from './money';

/** Holds an amount as a number of dollars, and nothing while it is empty. */
export function MoneyField({ inputClassName, ...props }: PresetMaskedFieldProps) {
  return (
    <MaskedField
      numeric
      {...props}
      inputClassName={cx(moneyAlignClass, inputClassName)}
      mask={moneyMask()}
      unmask={moneyUnmask}
      toText={formatMoneyValue}
      formatOnBlur={formatMoneyValue}
    />
  );
}
