import { isDesktop } from '@/core/bridge';
import { mediaQueries } from '@/core/theme';
import { formatCurrency, truncateDecimals } from '@/ui-kit/format';
import { styleClass } from '@/ui-kit/style';
import { CentsMask, DollarMask } from './masks';
import type { Mask } from './masks';

export const moneyMask = (): Mask => (isDesktop() ? DollarMask : CentsMask);

/** The shown amount as a number of dollars; nothing while there is no digit. 0 is an amount. */
export function moneyUnmask(text: string): number | undefined {
  const amount = text.replace(/[^\d.-]/g, '');
  return /\d/.test(amount) ? truncateDecimals(Number(amount)) : undefined;
}

/** An amount, or a text that shows one, as a full amount of money. */
export function formatMoneyValue(value: string | number | null | undefined): string {
  return formatCurrency(typeof value === 'string' ? value.replace(/[$,]/g, '') || null : value);
}

/** Beside the thumb on phones, under the label elsewhere. */
export const moneyAlignClass = styleClass({ textAlign: 'left', [mediaQueries.md.max]: { textAlign: 'right' } });
