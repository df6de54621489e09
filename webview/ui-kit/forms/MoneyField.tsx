import { cx } from '@/ui-kit/style';
import { MaskedField } from './MaskedField';
import type { PresetMaskedFieldProps } from './MaskedField';
import { formatMoneyValue, moneyAlignClass, moneyMask, moneyUnmask } from './moneyEntry';

interface MoneyFieldProps extends PresetMaskedFieldProps {
  /** The amount may be below zero. Digit keypads have no minus, so phones then show their whole keyboard. */
  signed?: boolean;
}

/** Holds an amount as a number of dollars, and null once it was emptied. */
export function MoneyField({ inputClassName, ...props }: MoneyFieldProps) {
  return (
    <MaskedField
      numeric={!props.signed}
      {...props}
      inputClassName={cx(moneyAlignClass, inputClassName)}
      mask={moneyMask()}
      unmask={moneyUnmask}
      toText={formatMoneyValue}
      formatOnBlur={formatMoneyValue}
    />
  );
}
