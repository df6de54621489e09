/*
 * Asks for a funding account and a dollar amount, checks the order and fetches a quote, which goes
 * to the wizard together with the account and the order. Submitting leads to requestQuote, which
 * looks for a shortage, asks about a sale of nearly everything, applies the limit per period and
 * then gets the quote. Whatever arrives after the customer has changed the form is dropped. The
 * order type is one of the form's values: "sell all" changes it, and typing an amount sets it back
 * to the type of the drawer.
 */
import { useRef, useState } from 'react';
import { CryptoCurrencyCode, CryptoOrderType, type CryptoFundingAccount, type CryptoOrderRequest } from '@/api/crypto';
import { useParams } from '@/core/router';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { useWizard } from '@/ui-kit/flows/useWizard';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { setIn, useFormState, type FormState } from '@/ui-kit/forms/formState';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { sameId } from '@/ui-kit/forms/sameId';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { formatCurrency } from '@/ui-kit/format';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { Alert } from '@/ui-kit/layout/Alert';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { CryptoAccountWidget } from '../CryptoAccountWidget';
import { CryptoDisclosure } from '../CryptoDisclosure';
import { CryptoDisclosureType } from '../cryptoLinks';
import { getCurrentBalance, getFundingAccounts, getOrderQuote } from '../cryptoRequests';
import { cryptoColumn } from '../cryptoStyles';
import { cryptoText } from '../cryptoText';
import { CryptoSellAllButton } from './CryptoSellAllButton';
import { formatFundingAccountLabel } from './formatFundingAccountLabel';
import { asPercent, coversPurchase, createCryptoTradeSchema, findLimitProblem, isNearlyAll, tradeSettings } from './tradeRules';
import type { TradeData } from './tradeWizard';

/**
 * The order while it is being filled in, where null stands for an account or amount not given yet.
 * requestQuote turns it into a complete order.
 */
type TradeFormValues = Omit<CryptoOrderRequest, 'userAccountId' | 'amount'> & {
  userAccountId: CryptoOrderRequest['userAccountId'] | null;
  amount: number | null;
};

interface CryptoTradeFormProps {
  /**
   * Names the step for the wizard, which compares it with the active one; the form itself doesn't
   * read it.
   */
  id: string;
  type: CryptoOrderType;
}

/** There isn't enough: true of the account and amount that it was found for, and of no others. */
function ShortageNotice({ found }: { found?: TradeFormValues }) {
  const { values } = useFormState<TradeFormValues>();
  // Comparing with the current values makes the notice vanish as soon as the account or amount
  // changes, without anyone clearing it.
  if (!found || !sameValue(values, found)) return null;
  return (
    <Alert status="error" mb={3}>
      {cryptoText('drawerTradeAmountInvalid')}
    </Alert>
  );
}

/** An account alone is soon chosen again. No question is open when the review comes: its button would lie below a thumb. */
function AmountGuard() {
  const { values, isSubmitting } = useFormState<TradeFormValues>();
  // An amount of null or 0 counts as nothing typed and doesn't switch the guard on.
  useTypedGuard(Boolean(values.amount) && !isSubmitting);
  return null;
}

/** From which account, and how much. */
export function CryptoTradeForm({ type }: CryptoTradeFormProps) {
  // Comes from the route and goes to the requests for balance and quote. It isn't the step's id
  // from the props.
  const { id = '' } = useParams();
  const { data, done } = useWizard<TradeData>();
  // Gives requestQuote the values as they stand after an await; those in its argument are from the
  // moment of the press.
  const form = useRef<FormState<TradeFormValues>>(null);
  const [accounts, { isLoading, error }, reload] = useMoneyAsync(getFundingAccounts);
  // Filled by the account widget once it has fetched a balance, and used for "sell all". A balance
  // of 0 isn't passed on, which leaves the 0 from the start.
  const [portfolioBalance, setPortfolioBalance] = useState(0);
  // Holds the values that the shortage was found for, not just a flag, so that ShortageNotice can
  // tell whether they still apply.
  const [shortage, setShortage] = useState<TradeFormValues>();
  const [isAskingThreshold, setAskingThreshold] = useState(false);
  // Built once per mount, so the limits and the fee in its message stay the same while the
  // customer types.
  const [schema] = useState(() => createCryptoTradeSchema(type));
  const [initialValues] = useState((): TradeFormValues => {
    // Present when the customer comes back from the review; on a first visit both start as null.
    const { userAccountId = null, amount = null } = data?.cryptoTradeFormValues ?? {};
    // The earlier type wins over the prop, so an order to sell everything is still one after
    // coming back. With the prop alone it would turn into a plain sale of the same amount.
    return { userAccountId, amount, type: data?.cryptoTradeFormValues?.type ?? type, currency: CryptoCurrencyCode.Usd };
  });
  // Taken from the prop, not from the values, so it stays true when the order becomes a SellAll.
  const isSale = type === CryptoOrderType.Sell;

  /** Whether there is enough; of a plain sale also whether it leaves next to nothing. */
  const check = async (order: CryptoOrderRequest, account: CryptoFundingAccount) => {
    // The amount is what is held already, so comparing it again, or asking whether nearly all is
    // meant, would serve nothing.
    if (order.type === CryptoOrderType.SellAll) return { isEnough: true };
    // Uses the balance that came with the list of accounts, with the fee added to the amount.
    if (order.type === CryptoOrderType.Buy) return { isEnough: coversPurchase(account, order.amount) };
    // Asked for afresh at each check, as the value of the holding moves with the price. An answer
    // without an amount counts as nothing held, which makes a sale a shortage.
    const held = (await getCurrentBalance(id)).physicalCurrency?.amount ?? 0;
    return { isEnough: held >= order.amount, isNearlyAll: isNearlyAll(order.amount, held) };
  };

  // isConfirmed is true when the customer has answered the question about selling nearly
  // everything. The other checks run again even then, against a newly fetched balance.
  const requestQuote = async (values: TradeFormValues, isConfirmed: boolean) => {
    setShortage(undefined);
    const account = accounts?.find(({ userAccountId }) => sameId(userAccountId, values.userAccountId));
    // Without a matching account, for instance while the list is still loading, nothing is sent.
    if (!account) return;
    // The id is taken from the account found, which also rules out the null that the form's value
    // may hold.
    const order: CryptoOrderRequest = { ...values, userAccountId: account.userAccountId, amount: values.amount ?? 0 };
    // Who has typed on meanwhile stays with what stands there then: the next press asks about it.
    const isChanged = () => !sameValue(form.current?.values, values);
    try {
      const found = await check(order, account);
      // Has to come before anything is shown: a notice or question would otherwise concern an
      // amount that no longer stands in the field.
      if (isChanged()) return;
      if (!found.isEnough) {
        setShortage(values);
        return;
      }
      // With the usual threshold of 0.95, selling $960 of $1,000 held asks first, while $900 goes
      // straight on.
      if (found.isNearlyAll && !isConfirmed) {
        setAskingThreshold(true);
        // Ends this run. Confirming starts a new one with isConfirmed set; cancelling leaves the
        // form as it is.
        return;
      }
      const limitProblem = findLimitProblem(order.type, order.amount);
      if (limitProblem) {
        notifyError({ message: limitProblem });
        return;
      }
      const quote = await getOrderQuote(id, order);
      // The account travels with the quote, so later steps needn't look it up, and the order is
      // kept to fill the form again on the way back.
      if (!isChanged()) done({ orderQuoteData: { ...quote, account }, cryptoTradeFormValues: order });
    } catch (failure) {
      // A failure that concerns values since changed is dropped just like a result.
      if (!isChanged()) notifyError({ message: failure });
    }
  };

  // Typed amounts are plain ones, also after "sell all" has filled in everything.
  const applyChange = (values: TradeFormValues, name: string, value: unknown) =>
    setIn(name === 'amount' ? { ...values, type } : values, name, value) as TradeFormValues;

  return (
    <FormContainer
      innerRef={form}
      initialValues={initialValues}
      validationSchema={schema}
      applyChange={applyChange}
      onSubmit={(values: TradeFormValues) => requestQuote(values, false)}
    >
      <Form className={`crypto-trade-form ${cryptoColumn}`} autoComplete="off" keepsTyping>
        <AmountGuard />
        <CryptoAccountWidget onFetchBalance={(amount) => amount && setPortfolioBalance(amount)} />
        {error !== undefined && !isLoading ? (
          <LoadFailure text={cryptoText('drawerTradeAccountsFailed')} onRetry={reload} />
        ) : (
          <Card className="my-3">
            <div className="row">
              <div className="col-12 col-md-6">
                <SelectField<CryptoFundingAccount>
                  name="userAccountId"
                  required
                  label={cryptoText(isSale ? 'drawerTradeAccountSellLabel' : 'drawerTradeAccountBuyLabel')}
                  placeholder={cryptoText('drawerTradeAccountPlaceholder')}
                  options={accounts ?? []}
                  optionLabel={formatFundingAccountLabel}
                  fieldValue="userAccountId"
                  loading={isLoading}
                />
              </div>
              <div className="col-12 col-md-6">
                <MoneyField
                  name="amount"
                  required
                  label={cryptoText('drawerTradeAmountLabel')}
                  placeholder={formatCurrency(0)}
                  onFocus={() => setShortage(undefined)}
                />
              </div>
            </div>
          </Card>
        )}
        <ShortageNotice found={shortage} />
        <div className="row justify-content-center">
          {isSale && (
            <div className="col-12 col-md-6 mb-2">
              <CryptoSellAllButton portfolioBalance={portfolioBalance} />
            </div>
          )}
          <div className="col-12 col-md-6 mb-2">
            <SubmitButton block>{cryptoText('drawerTradeSubmitButton')}</SubmitButton>
          </div>
        </div>
        <CryptoDisclosure type={CryptoDisclosureType.TradeInfo} mt={3} color="grey.dark" />
        <CryptoDisclosure type={CryptoDisclosureType.TradeInfoBuy} color="grey.dark" />
      </Form>
      <ConfirmModal
        isOpen={isAskingThreshold}
        onClose={() => setAskingThreshold(false)}
        title={cryptoText('amountThresholdModalTitle')}
        text={cryptoText('amountThresholdModalText', { thresholdPercentage: asPercent(tradeSettings().sellAllThreshold) })}
        cancelText={cryptoText('amountThresholdModalCancelButton')}
        confirmText={cryptoText('amountThresholdModalConfirmButton')}
        onConfirm={async () => {
          // Reads the values at the moment of confirming. The question stays open until the quote
          // or a refusal has come, and closes afterwards in either case, since requestQuote
          // catches its own failures.
          await requestQuote(form.current!.values, true);
          setAskingThreshold(false);
        }}
      />
    </FormContainer>
  );
}
