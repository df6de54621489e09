/*
 * Lets the customer enter an amount and choose the account for a payment, a request or a split.
 * Amount, account and recipients live in the worksheet, and each edit goes back into it through
 * change, so this page keeps no copy of its own. Keypad and keyboard both pass through pressKey
 * and setAmount and therefore follow the same rules. From the worksheet and the eligible accounts
 * the page derives on each render whether there is an objection and whether the customer may go on
 * to the review.
 */
import { Info } from 'lucide-react';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { ZelleAccount } from '@/api/zelle';
import { useHistory, useLocation } from '@/core/router';
import { Link } from '@/ui-kit/buttons/Link';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Select } from '@/ui-kit/forms/Select';
import { accountOptionLabel } from '@/ui-kit/format';
import { Icon } from '@/ui-kit/icons/Icon';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ZelleAvatar } from '../frame/ZelleAvatar';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { findAccount } from '../model/accounts';
import { getRecipientPaymentProfileName, getZelleRecipientName, isRecipientZelleEnrolled } from '../model/recipient';
import { ZellePaths } from '../paths';
import { useStepsGuard } from '../payment/useStepsGuard';
import { useWorksheet } from '../payment/useWorksheet';
import { validateZelleAmount } from '../payment/validateZelleAmount';
import { getSourceOption, isSend, isSplit, withAccount, withAmount } from '../payment/worksheet';
import { ZelleWorksheetType } from '../state/records';
import { useZelleResources } from '../state/ZelleResources';
import { getEligibleAccounts } from '../state/zelleSlice';
import { amountTexts as texts } from '../texts/amountTexts';
import { recipientDetailsTexts } from '../texts/recipientTexts';
import { loadingTexts, say } from '../texts/zelleText';
import { AmountKeypad } from './AmountKeypad';
import { pressKey, readKeyboard } from './pressKey';
import { useSourceOptions } from './useSourceOptions';

const useStyles = makeStyles((theme) => ({
  centre: { display: 'flex', flexDirection: 'column', alignItems: 'center', gap: theme.spacing(1), textAlign: 'center' },
  amount: {
    display: 'inline-flex',
    alignItems: 'baseline',
    padding: theme.spacing(0, 2),
    fontSize: theme.pxToRem(48),
    lineHeight: 1.2,
    overflowWrap: 'anywhere',
  },
  // The keys below stay where they are while somebody types.
  remark: { minHeight: theme.pxToRem(24) },
  limits: { display: 'inline-flex', alignItems: 'center', gap: theme.spacing(1), minHeight: theme.pxToRem(44) },
}));

const titles = {
  [ZelleWorksheetType.Send]: texts.send,
  [ZelleWorksheetType.Request]: texts.request,
  [ZelleWorksheetType.Split]: texts.split,
};

/** How much, and from or to which account. */
export default function ZelleEnterAmount() {
  const classes = useStyles();
  const history = useHistory();
  const { worksheet, change } = useWorksheet();
  const { state } = useLocation<{ isNewRecipient?: boolean } | undefined>();
  const accounts = useSelector(getEligibleAccounts);
  const { areAccountsUnavailable, reloadAccounts } = useZelleResources();
  const sources = useSourceOptions();
  const display = useRef<HTMLDivElement>(null);

  // The key handler sits on the amount display, so it takes the focus on arrival and typing works
  // at once. preventScroll keeps the page from jumping to it.
  useEffect(() => display.current?.focus({ preventScroll: true }), []);
  useStepsGuard(Boolean(worksheet.memo));

  // The worksheet may lack a type, which then counts as a payment to be sent. sourceOptions may be
  // missing as well, and that means something other than an empty list.
  const { amount, recipients, sourceOptions, type = ZelleWorksheetType.Send } = worksheet;
  const isForSend = isSend(worksheet);
  const isForSplit = isSplit(worksheet);
  const [recipient] = recipients;
  const account = findAccount(accounts, worksheet.selectedAccount);
  // Only a list that is there and empty means that no account can pay. While it is undefined the
  // answer isn't known, so no alert is shown yet.
  const isNobodyPaying = isForSend && sourceOptions?.length === 0;
  // A payment needs at least one source, so an unknown list blocks it just as an empty one does,
  // only without the alert. Requests and splits don't depend on sources at all.
  const canPay = !isForSend || Boolean(sourceOptions?.length);
  /** The bank names the accounts that can pay this person. */
  const isExcluded = ({ id }: ZelleAccount) =>
    isForSend && Boolean(sourceOptions) && !getSourceOption(withAccount(worksheet, id));

  // The amount is text: "0" and "0." both give 0 and count as not entered, while "0.05" does.
  const isEntered = Number(amount) > 0;
  // An untouched amount draws no objection, with one exception: if the chosen account can't pay
  // this person, the customer learns it before typing. That early check is left out when no
  // account can pay, since the alert further down already says so.
  const isJudged = isEntered || (!isNobodyPaying && account && isExcluded(account));
  // No objection may also mean that nothing was judged, so its absence alone isn't enough to
  // continue.
  const objection = isJudged ? validateZelleAmount(Number(amount), worksheet) : undefined;

  // An excluded account stays in the list, disabled, and its label says so; the customer sees why
  // it can't be chosen instead of missing it.
  const nameAccount = (option: ZelleAccount) =>
    `${say(isForSend ? texts.from : texts.to)} ${accountOptionLabel(option)}${isExcluded(option) ? ` – ${say(texts.excluded)}` : ''}`;

  // The updater receives the current worksheet, so a new amount doesn't overwrite another change
  // with values from an older render.
  const setAmount = (next: string) => change((now) => withAmount(now, next));
  // Governs both the submit button and the Enter key, so neither can lead on where the other is
  // barred. An account that isn't among the eligible ones is undefined here and stops the customer
  // too.
  const canContinue = isEntered && !objection && Boolean(account) && canPay;
  // The mark of a new recipient exists only in the state of the location, so it must be handed on
  // or the next page wouldn't get it.
  const goOn = () =>
    history.push(isForSplit ? ZellePaths.ReviewSplit : ZellePaths.Review, { isNewRecipient: state?.isNewRecipient });

  // The failure of the accounts replaces the select only when there are none to show. Accounts
  // already loaded stay selectable even if a later reading fails, and until the first ones arrive
  // the select is drawn as loading.
  return (
    <ZelleStepContainer
      className="zelle-enter-amount"
      title={isForSplit ? texts.splitTitle : texts.title}
      showRightNavButton
      submitTitle={say(texts.submitBtn)}
      submitAllowed={canContinue}
      onSubmit={goOn}
    >
      <div className={classes.centre}>
        <Text tag="h2" size="lg">
          {say(titles[type])}
        </Text>
        <TextButton onClick={() => history.push(`${ZellePaths.SelectRecipients}?type=${type}`)}>
          {recipients.length === 1 && isRecipientZelleEnrolled(recipient) && (
            <ZelleAvatar small showZLogo name={getZelleRecipientName(recipient)} className="mr-2" />
          )}
          {recipients.length > 1
            ? say(texts.splitFrom, { numberOfRecipients: recipients.length })
            : getZelleRecipientName(recipient)}
        </TextButton>
        {isForSend && isRecipientZelleEnrolled(recipient) && (
          <Text size="sm">
            {say(recipientDetailsTexts.enrolledAs, { paymentProfileName: getRecipientPaymentProfileName(recipient) })}
          </Text>
        )}
        <div
          ref={display}
          id="amount"
          role="textbox"
          tabIndex={0}
          aria-label={say(texts.amount)}
          className={classes.amount}
          onKeyDown={(event) => {
            // An Enter held down sends repeated events. Without the check on repeat, a press begun
            // on the page before could carry straight through this one, as the display has the
            // focus from the start.
            if (event.key === 'Enter' && !event.repeat && canContinue) goOn();
            // Combinations with Ctrl, Meta or Alt belong to the browser, so Ctrl+1 doesn't enter a
            // 1.
            const key = event.ctrlKey || event.metaKey || event.altKey ? undefined : readKeyboard(event.key);
            if (!key) return;
            // Reached only for keys that change the amount; all others have returned above and
            // keep what they normally do.
            event.preventDefault();
            setAmount(pressKey(amount, key));
          }}
        >
          ${amount}
        </div>
        <div role="status" className={classes.remark}>
          {objection && (
            <Text tag="p" color="error.main">
              {objection}
            </Text>
          )}
        </div>
        {isForSend && (
          <Link to={ZellePaths.Limits} className={classes.limits}>
            <Icon icon={Info} size="sm" />
            {say(texts.limits)}
          </Link>
        )}
      </div>
      {sources.hasFailed && <LoadFailure text={say(texts.sourcesUnavailable)} onRetry={sources.reload} />}
      {isNobodyPaying && (
        <Text tag="p" role="alert" color="error.main">
          {say(texts.noSourcesEligible)}
        </Text>
      )}
      {areAccountsUnavailable && !accounts ? (
        <LoadFailure text={say(loadingTexts.accounts)} onRetry={reloadAccounts} />
      ) : (
        <Select
          name="account"
          label={say(isForSend ? texts.from : texts.to)}
          hideLabel
          placeholder={say(texts.chooseAccount)}
          options={accounts ?? []}
          optionLabel={nameAccount}
          optionDisabled={isExcluded}
          value={account ?? null}
          loading={!accounts}
          onChange={(option) => option && change((now) => withAccount(now, option.id))}
        />
      )}
      <AmountKeypad amount={amount} setAmount={setAmount} />
    </ZelleStepContainer>
  );
}
