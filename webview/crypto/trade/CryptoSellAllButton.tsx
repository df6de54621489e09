/*
 * Renders the button that turns the surrounding trade form into an order to sell the whole
 * holding, once an account has been chosen.
 */
import { CryptoOrderType, type CryptoOrderRequest } from '@/api/crypto';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { useFormState } from '@/ui-kit/forms/formState';
import { truncateToCents } from '@/ui-kit/format';
import { cryptoText } from '../cryptoText';

/** Fills in everything that is held. */
export function CryptoSellAllButton({ portfolioBalance }: { portfolioBalance: number }) {
  const { setFieldTouched, setValues, validateForm } = useFormState<CryptoOrderRequest>();
  const sellAll = async () => {
    void setFieldTouched('userAccountId', true, false);
    // The result holds problems by field, so userAccountId is an error here and not an id. A
    // problem with the amount is ignored, since the amount is replaced next.
    const { userAccountId } = await validateForm();
    if (userAccountId) return;
    // Both at once: an amount alone would be a plain sale.
    const amount = truncateToCents(portfolioBalance);
    await setValues((values) => ({ ...values, amount, type: CryptoOrderType.SellAll }), true);
  };
  return (
    <AsyncButton outlined block onClick={sellAll}>
      {cryptoText('drawerTradeSellAllButton')}
    </AsyncButton>
  );
}
