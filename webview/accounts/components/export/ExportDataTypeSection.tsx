/*
 * Offers transactions and daily balances as two separate checkboxes. The section keeps no values
 * itself: each box is tied to the form by its field name, and neither one changes the other here.
 */
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { transactionListTexts } from '../../transactionTexts';
import { ExportSection } from './ExportSection';

export const ExportDataTypeSection = () => (
  <ExportSection
    title={transactionListTexts.exportAccountsDatatype}
    legend={transactionListTexts.exportAccountsDatatypeDescription}
  >
    <div className="row">
      <div className="col-6">
        <CheckboxField name="transactionBalanceExportEnabled" label={transactionListTexts.exportTransactionsCheckbox} />
      </div>
      <div className="col-6">
        <CheckboxField name="dailyBalanceExportEnabled" label={transactionListTexts.exportDailyBalancesCheckbox} />
      </div>
    </div>
  </ExportSection>
);
