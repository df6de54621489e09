/*
 * Shows the disclosure that belongs to a transfer method, and below it the cutoff time while a
 * payment for today can still leave. The method and the choice between one transfer and a series
 * pick the text; the session supplies the time zone for the notice.
 */
import { useSelector } from 'react-redux';
import { TransferMethod } from '@/api/money-movement-values';
import { getSession } from '@/core/session';
import { styleClass } from '@/ui-kit/style';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { firstDayFrom, getCutoffTime, getZoneName, isSessionToday } from '../../../model/cutoff';
import { recurringTransferL10n } from '../../../texts/transferFormTexts';

const { disclosures } = recurringTransferL10n;

/** For one transfer, and for a series. */
const texts: Partial<Record<TransferMethod, [string, string]>> = {
  [TransferMethod.Ach]: [disclosures.ach, disclosures.achRecurring],
  [TransferMethod.BillPay]: [disclosures.billPay, disclosures.billPayRecurring],
  [TransferMethod.Internal]: [disclosures.internal, disclosures.internalRecurring],
  [TransferMethod.Fedwire]: [disclosures.fedwire, disclosures.fedwireRecurring],
  [TransferMethod.TransferNow]: [disclosures.transferNow, disclosures.transferNowRecurring],
};

const small = styleClass({ display: 'block', marginBottom: '0.5rem', fontSize: '0.875rem', overflowWrap: 'anywhere' });

/** Until when it still leaves today. */
function CutoffNotice({ transferMethod, date }: { transferMethod: TransferMethod; date: string }) {
  // Without a session the offset counts as 0.
  const { timezoneOffset = 0, timeDifferenceDuration } = useSelector(getSession) ?? {};
  const time = getCutoffTime(transferMethod);
  // Both must hold: the date is today for the session, and `firstDayFrom` gives that same day
  // back. If it moves the 5th on to the 6th, the notice is left out.
  const isInTime = isSessionToday(date, timezoneOffset, timeDifferenceDuration) && firstDayFrom(date, transferMethod) === date;
  return time && isInTime ? <HtmlL10n className={small} l10n={disclosures.cutoff(`${time} ${getZoneName(timezoneOffset)}`)} /> : null;
}

interface PaymentDisclosuresProps {
  transferMethod: TransferMethod;
  date: string;
  recurring: boolean;
}

export function PaymentDisclosures({ transferMethod, date, recurring }: PaymentDisclosuresProps) {
  // Index 0 is the text for one transfer, 1 the one for a series. A method that the table lacks
  // gives undefined, and then the cutoff notice is left out too.
  const text = texts[transferMethod]?.[recurring ? 1 : 0];
  if (!text) return null;
  return (
    <div className="payment-disclosures">
      <HtmlL10n className={small} l10n={text} />
      <CutoffNotice {...{ transferMethod, date }} />
    </div>
  );
}
