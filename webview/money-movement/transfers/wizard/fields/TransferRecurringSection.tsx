/*
 * Puts together the repeating part of the form: the shared recurring fields, the optional amounts
 * of a series and, for bill pay, the alerts. Values and method come from the details context, and
 * what the method offers comes from the store. One lock rule serves both the shared fields and the
 * threshold.
 */
import { useSelector } from 'react-redux';
import { TransferMethod } from '@/api/money-movement-values';
import type { RootState } from '@/core/global';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { getProviderProps } from '../../../state/providerProps';
import { recurringTransferL10n as texts } from '../../../texts/transferFormTexts';
import { getSeriesAmounts } from '../rules/seriesAmounts';
import { isRecurringFieldLocked, RecurringFields } from './RecurringFields';
import { useTransferDetails } from './TransferDetailsContext';

/**
 * Maps the names that `RecurringFields` uses to those of this form: `endOption` is kept as `end`,
 * and `maxOccurrences` as `numOfOccurrences`.
 */
const fieldNameMap = { endOption: 'end', maxOccurrences: 'numOfOccurrences' };

/** How a transfer repeats itself, and what may differ from one time to the next. */
export function TransferRecurringSection() {
  const { values, method, known } = useTransferDetails();
  const { id, scheduleDate, end } = values;
  // May be undefined, in which case the alerts below stay hidden.
  const offers = useSelector((state: RootState) => getProviderProps(state, method));
  const isBillPay = method === TransferMethod.BillPay;
  // Holds the names of the amount fields to draw. Leaving a field out doesn't clear its value
  // here.
  const amounts = getSeriesAmounts(values, known);
  // `!id` is true for a transfer that isn't saved yet. The first and last amounts and the alerts
  // don't use this rule: they are disabled only as long as there is no schedule date.
  const isLocked = (field: string) => isRecurringFieldLocked(scheduleDate, !id, method, field);
  return (
    <div className="recurring-fields">
      <RecurringFields
        transferMethod={method}
        isFieldDisabled={isLocked}
        fieldNameMap={fieldNameMap}
        endOption={end}
        startDate={scheduleDate}
      />
      <div className="row">
        {amounts.includes('firstAmount') && (
          <div className="col-12 col-md-6">
            <MoneyField name="firstAmount" label={texts.firstPaymentLabel} disabled={!scheduleDate} />
          </div>
        )}
        {amounts.includes('lastAmount') && (
          <div className="col-12 col-md-6">
            <MoneyField name="lastAmount" label={texts.lastPaymentLabel} disabled={!scheduleDate} />
          </div>
        )}
        {amounts.includes('thresholdAmount') && (
          <div className="col-12 col-md-6">
            <MoneyField
              name="thresholdAmount"
              label={texts.thresholdLabel}
              disabled={isLocked('thresholdAmount')}
              helperText={isBillPay ? undefined : <span className="threshold-text">{texts.thresholdText}</span>}
            />
          </div>
        )}
      </div>
      {isBillPay && offers?.transferRecurringAlertsConfigurable && (
        <div className="alerts">
          <CheckboxField name="scheduledAlert" label={texts.alertRecurringScheduled} disabled={!scheduleDate} />
          <CheckboxField name="sentAlert" label={texts.alertRecurringSent} disabled={!scheduleDate} />
          <CheckboxField name="finalAlert" label={texts.alertRecurringFinal} disabled={!scheduleDate} />
        </div>
      )}
    </div>
  );
}
