import { cx, styleClass } from '@/ui-kit/style';
import { MaskedField } from './MaskedField';
import type { PresetMaskedFieldProps } from './MaskedField';
import { formatMoneyValue, moneyAlignClass, moneyMask, moneyUnmask } from './moneyEntry';

interface MoneyFieldProps extends PresetMaskedFieldProps {
  /** The amount may be below zero. Digit keypads have no minus, so phones then show their whole keyboard. */
  signed?: boolean;
  /** The amount that a page is about. */
  large?: boolean;
}

// As high as the fields beside it, and in large text still whole on a small screen.
const largeClass = styleClass({ fontSize: 'min(1.375rem, 9vw)', fontWeight: 700, lineHeight: 1.15 });

/** Holds an amount as a number of dollars, and null once it was emptied. */
export function MoneyField({ inputClassName, large, ...props }: MoneyFieldProps) {
  return (
    <MaskedField
      numeric={!props.signed}
      {...props}
      inputClassName={cx(moneyAlignClass, large && largeClass, inputClassName)}
      mask={moneyMask()}
      unmask={moneyUnmask}
      toText={formatMoneyValue}
      formatOnBlur={formatMoneyValue}
    />
  );
}
