/*
 * Draws one payment of the batch and lets the customer fill it in. A scheduled payment ends in a
 * plain summary; any other gets a head with the payee's facts and a refusal if there was one, then
 * the fields, then a foot with memo and toggle. Wages have deposit fields instead and go without
 * the send-by date, the faster option and the details that unfold. Memo and toggle are dispatched
 * to the worksheet store and come back through the item; only what stands open is kept here.
 */
import { memo, useState } from 'react';
import { TransferMethod } from '@/api/money-movement-values';
import { dispatch } from '@/core/global';
import { hasPermission } from '@/core/settings';
import { mediaQueries } from '@/core/theme';
import { Link } from '@/ui-kit/buttons/Link';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { formatCurrency } from '@/ui-kit/format';
import { FieldLabel } from '@/ui-kit/forms/FieldLabel';
import { Input } from '@/ui-kit/forms/Input';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { getRecipientDisplayName } from '../../model/recipient';
import { ReminderDueTag } from '../../recipients/reminders/ReminderDueTag';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { worksheetLineL10n as lineTexts } from '../../texts/worksheetLineTexts';
import { worksheetL10n } from '../../texts/worksheetTexts';
import { DepositFields } from '../deposits/DepositFields';
import { PayItFaster } from '../faster/PayItFaster';
import { validateWorksheetItemAmount } from '../model/worksheetItems';
import { isEmployee } from '../model/worksheetKinds';
import type { WorksheetItemView } from '../model/worksheetView';
import { WorksheetActions } from '../state/worksheetsSlice';
import { PaymentSummary } from '../views/PaymentSummary';
import { ItemDetails } from './ItemDetails';
import { ItemFields } from './ItemFields';
import { WorksheetSendByDate } from './worksheetFields';

const texts = payMultipleL10n.recipient;

const useStyles = makeStyles((theme) => ({
  card: { overflowWrap: 'anywhere' },
  head: { display: 'flex', flexWrap: 'wrap', alignItems: 'baseline', gap: theme.spacing(0, 3) },
  // At the right where there is room, below the name elsewhere.
  facts: {
    color: theme.palette.grey.dark,
    fontSize: theme.pxToRem(14),
    [mediaQueries.md.min]: { marginLeft: 'auto' },
    [mediaQueries.md.max]: { flexBasis: '100%' },
  },
  // As high as a thumb, without moving what stands around it.
  name: { display: 'inline-block', margin: '-0.625rem 0', padding: '0.625rem 0' },
  foot: {
    'display': 'flex',
    'flexWrap': 'wrap',
    'alignItems': 'center',
    'gap': theme.spacing(1, 5),
    'marginTop': theme.spacing(2),
    '&:empty': { display: 'none' },
  },
  ready: { display: 'flex', alignItems: 'center', gap: theme.spacing(1), marginLeft: 'auto' },
  memo: { flex: '1 1 0', minWidth: theme.pxToRem(220) },
  error: { color: theme.palette.error.main, marginTop: theme.spacing(1) },
}));

/** What is typed counts at once: no memo is lost because it was not saved before paying. */
function ItemMemo({ item }: { item: WorksheetItemView }) {
  const classes = useStyles();
  // Set by the button and again when the field gets the focus. Without the second, a memo that was
  // there from the start would turn into the button, and the cursor would be lost, as soon as its
  // last letter was deleted.
  const [isOpen, setOpen] = useState(false);
  // The empty string keeps the input controlled from the first draw; with undefined React would
  // take it for an uncontrolled one and warn at the first letter.
  const { allowedMemoLength, destination, memo: text = '' } = item;
  // A length of zero counts like a missing one: there is neither a field nor a button. The state
  // above has to stay before this return, as hooks can't be skipped.
  if (!allowedMemoLength) return null;
  // A memo that exists is shown without a click, and without taking the focus, since autoFocus
  // follows isOpen. Only an empty one hides behind the button.
  if (!isOpen && !text) {
    return (
      <TextButton className="px-0" onClick={() => setOpen(true)}>
        {texts.addMemoBtn}
      </TextButton>
    );
  }
  // Built from the payee's id, so that the label finds its own field among many rows. It relies on
  // a payee standing in the batch only once.
  const id = `memo_${destination.id}`;
  return (
    <div className={classes.memo}>
      <FieldLabel htmlFor={id}>{texts.memoLabel}</FieldLabel>
      <Input
        id={id}
        block
        autoFocus={isOpen}
        maxLength={allowedMemoLength}
        value={text}
        onFocus={() => setOpen(true)}
        onChange={({ target }) => dispatch(WorksheetActions.updateItemMemo(item, target.value))}
      />
    </div>
  );
}

/** Keeps a payment back that is filled in, and lets it go again. */
function ReadyToPay({ item }: { item: WorksheetItemView }) {
  const classes = useStyles();
  // The toggle shows the opposite of what is stored: excludeFromSubmit means off. An item without
  // that flag is therefore ready from the start, and both the value read and the value dispatched
  // are negated.
  const id = `readyToPay_${item.destination.id}`;
  return (
    <label className={classes.ready} htmlFor={id}>
      {lineTexts.readyToPay}
      <Toggle
        id={id}
        checked={!item.excludeFromSubmit}
        onChange={({ target }) => dispatch(WorksheetActions.excludeItem(item, !target.checked))}
      />
    </label>
  );
}

function describePayee({ destination, ebill }: WorksheetItemView): string {
  const { name, nickname, accountNumber, employeeId, secondaryAccountNumber, autoPayEnabled } = destination;
  // The order here is the order on the screen. The name is listed only beside a nickname, and
  // automatic payment only beside an e-bill.
  const facts = [
    nickname && name,
    accountNumber,
    employeeId && lineTexts.employeeId(employeeId),
    secondaryAccountNumber && lineTexts.secondaryAcct(secondaryAccountNumber),
    ebill && texts.ebillDue(ebill),
    ebill && autoPayEnabled && lineTexts.autoPayOn,
  ];
  // Facts that don't apply are undefined, false or empty at this point and drop out before
  // joining, so no separator is left over. Nickname "Mum", name "Ann Lee" and account "123" with
  // nothing else give "Ann Lee | 123".
  return facts.filter(Boolean).join(' | ');
}

/** Who is paid, with what the customer should know before paying. */
function ItemHead({ item }: { item: WorksheetItemView }) {
  const classes = useStyles();
  const { destination, status, statusText, hasChanged, expedited, source, reminderActiveInDays } = item;
  const name = getRecipientDisplayName(destination);
  // The fee belongs to the account that is paid from, so another account can change it. Without
  // the faster option it is undefined, and the tag is left out for undefined and for zero alike.
  const fee = expedited ? source?.expeditedOption?.feeAmount : undefined;
  return (
    <>
      <div className={classes.head}>
        <Text as="h3" weight="bold" className="m-0">
          {hasPermission('money-movement.recipients.read') ? (
            <Link listItem className={classes.name} to={`/money-movement/payees/${destination.id}`}>
              {name}
            </Link>
          ) : (
            name
          )}
        </Text>
        {reminderActiveInDays !== undefined && <ReminderDueTag reminderActiveInDays={reminderActiveInDays} />}
        {Boolean(fee) && (
          <Text color="error.main" weight="bold">
            {lineTexts.expeditedFee(formatCurrency(fee))}
          </Text>
        )}
        <span className={classes.facts}>{describePayee(item)}</span>
      </div>
      {status === 'ERROR' && !hasChanged && (
        <p role="alert" className={`m-0 ${classes.error}`}>
          {worksheetL10n.summary.notPaid(statusText)}
        </p>
      )}
    </>
  );
}

/** Says why account and date can't be changed here. */
const RequireGlobalNote = ({ destination }: Pick<WorksheetItemView, 'destination'>) => (
  <Text as="p" size="sm" className="mt-3 mb-0">
    {destination.transferMethod === TransferMethod.Ach && `${lineTexts.achRecipient} `}
    <b>{lineTexts.requireGlobal}</b>
  </Text>
);

/** One payee with what he gets. A key press draws this line again and no other. */
export const WorksheetItemRow = memo(function WorksheetItemRow({ item }: { item: WorksheetItemView }) {
  // The row is memoized on its item by reference. The store has to hand on the same object for a
  // payment that didn't change, or each key press would draw all rows; an item changed in place
  // would not be drawn at all.
  const classes = useStyles();
  const isMobile = useIsMobile();
  const [isExpanded, setExpanded] = useState(false);
  const { destination, status, hasChanged } = item;
  // Paid is final here: no field, toggle or memo is offered any more. The hooks stand above
  // because a row can become scheduled while it is on the screen.
  if (status === 'SCHEDULED') {
    return (
      <Card className={classes.card}>
        <Text as="p" weight="bold" className="m-0">
          {payMultipleL10n.pay.paid}
        </Text>
        <PaymentSummary item={item} />
      </Card>
    );
  }
  // Taken from the payee and not from the type of the batch, so each row decides for itself which
  // fields it shows.
  const isWage = isEmployee(destination);
  const moreOrLess = isExpanded ? lineTexts.less : lineTexts.more;
  // The toggle appears only for a payment that could go out: an amount other than zero, no error
  // in it, and no refusal still standing. A refused payment of 50 has no toggle until something in
  // it is changed; then hasChanged lets it in again.
  const isReady = Boolean(item.amount) && !validateWorksheetItemAmount(item).errorText && (status !== 'ERROR' || hasChanged);
  return (
    <Card className={classes.card} role="group" aria-label={getRecipientDisplayName(destination)}>
      <ItemHead item={item} />
      {isWage ? <DepositFields item={item} /> : <ItemFields item={item} />}
      <div className={classes.foot}>
        {!isWage && <WorksheetSendByDate item={item} />}
        {!isWage && <PayItFaster item={item} />}
        <ItemMemo item={item} />
        {!isWage && (
          <TextButton
            className="px-0"
            aria-expanded={isExpanded}
            aria-label={`${moreOrLess} ${getRecipientDisplayName(destination)}`}
            onClick={() => setExpanded(!isExpanded)}
          >
            {moreOrLess}
          </TextButton>
        )}
        {isReady && <ReadyToPay item={item} />}
      </div>
      {!isWage && destination.requireGlobal && (isExpanded || isMobile) && <RequireGlobalNote destination={destination} />}
      {/* On phones the last and the next payments stand below all lines. */}
      {!isWage && isExpanded && <ItemDetails item={item} showPaymentActivity={!isMobile} />}
    </Card>
  );
});
