/*
 * Shows the open bill of a payee inside a payment form, with the amounts to choose from, the due
 * date, the last payment and a link to the statement. Choosing an amount hands a new amount and
 * schedule date to updateItem; the changed item comes back through the props and decides whether
 * the choice still counts as selected. EbillTag finds the statement's address by itself and stays
 * away where there is none.
 */
import { useState } from 'react';
import type { EBill } from '@/api/money-movement';
import { isLinkAddress, openLink } from '@/core/browser';
import { getBankToday } from '@/core/session';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { RadioGroup } from '@/ui-kit/forms/RadioGroup';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { tellIfBlocked } from '@/ui-kit/notifications/tellIfBlocked';
import { Text } from '@/ui-kit/text/Text';
import { fetchEbill } from '../services/ebillServices';
import { ebillDetailL10n, ebillPanelL10n, recipientTabsL10n } from '../texts/ebillTexts';
import { ebillAmounts, payEbillAmount, type EbillAmountOption, type EbillItem } from './payEbillAmount';

interface EbillPanelProps {
  item: EbillItem;
  /** The amount due counts as chosen from the start, as long as it is what is entered. */
  presetAmount: boolean;
  updateItem: (change: { amount: string; scheduleDate: string }) => void;
}

/**
 * As a Record over the option type, this fails to compile if an option is added without a label.
 */
const labels: Record<EbillAmountOption, string> = {
  amountDue: ebillDetailL10n.amountDue,
  balance: ebillDetailL10n.balance,
  minimumAmountDue: ebillDetailL10n.minimumDue,
};

function EbillAmountChoices({ item, ebill, presetAmount, updateItem }: EbillPanelProps & { ebill: EBill }) {
  // The preset counts only for the first render; a later change of presetAmount does not alter the
  // choice. The choice is kept as a name because two options can have the same amount, which by
  // itself would not tell them apart.
  const [chosen, setChosen] = useState<EbillAmountOption | undefined>(presetAmount ? 'amountDue' : undefined);
  // An option counts as selected only while its amount equals the entered one: after choosing an
  // amount due of 50.00, typing 20.00 clears the mark and typing 50.00 again restores it. The
  // amount due is offered in any case, balance and minimum only if they are set.
  return (
    <RadioGroup
      name="payAmountGroup"
      aria-label={recipientTabsL10n.payAmount}
      selected={chosen && ebill[chosen] === item.amount ? chosen : null}
      items={ebillAmounts
        .filter((option) => option === 'amountDue' || ebill[option])
        .map((option) => ({
          id: `${option}_${ebill.id}`,
          value: option,
          label: (
            <>
              <b>{labels[option]}</b> {formatCurrency(ebill[option])}
            </>
          ),
        }))}
      onChange={(value) => {
        // The cast holds because the values of the items above are taken from ebillAmounts.
        const option = value as EbillAmountOption;
        setChosen(option);
        updateItem(payEbillAmount(item, option));
      }}
    />
  );
}

/** Leads to the bill itself, where the company shows it. */
function EbillTag({ ebill }: { ebill: EBill }) {
  // The details are requested only if the bill came without them, and looked up again when the
  // bill changes.
  const [details] = useAsync(async () => ebill.ref ?? fetchEbill(ebill.id), [ebill]);
  const statement = details?.detailUrl;
  // Also covers the time until the details arrive, when there is no address yet.
  if (!statement || !isLinkAddress(statement)) return null;
  return (
    <TextButton
      color="callToAction"
      className="view-ebill-btn px-0"
      onClick={() => {
        tellIfBlocked(openLink(statement));
      }}
    >
      {ebillPanelL10n.actions.viewEbill}
    </TextButton>
  );
}

/** The open bill of a payee, with the amounts that can be paid of it. */
export function EbillPanel(props: EbillPanelProps) {
  const { ebill } = props.item;
  // The hooks are in the child components, so this early return does not change their order.
  if (!ebill) return null;
  const { dueDate, lastPaymentDate } = ebill;
  // A bill due today is not yet past due.
  const isPastDue = dueDate < getBankToday();
  return (
    <div className="row">
      <div className="col-12 col-md-6">
        <EbillAmountChoices {...props} ebill={ebill} />
      </div>
      <div className="col-12 col-md-6">
        <Text display="block" color={isPastDue ? 'error.main' : undefined}>
          {isPastDue ? ebillPanelL10n.pastDueDateLabel : ebillPanelL10n.dueDateLabel}: {formatDisplayDate(dueDate)}
        </Text>
        {lastPaymentDate && (
          <Text display="block">
            {ebillPanelL10n.lastPaymentDateLabel}: {formatDisplayDate(lastPaymentDate)}
          </Text>
        )}
        <EbillTag ebill={ebill} />
      </div>
    </div>
  );
}
