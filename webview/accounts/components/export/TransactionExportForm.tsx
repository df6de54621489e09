/*
 * Exports the transactions of one account, starting from the search that the list shows. The dates
 * are taken once, from the last export or the search, and from then on belong to the form. On
 * download, buildQuery lays the form's values over the search, and startDownload fetches the file.
 * The daily balance setting changes the title, asks for the data types and adds two flags to the
 * query; isReady and buildQuery take it as an argument so that they agree with what is drawn.
 */
import { useState } from 'react';
import { transactionFiles } from '@/api/transactions';
import { queryStringCodec } from '@/core/rest';
import { getCompanyAttribute, isEnabled } from '@/core/settings';
import { boxCorner } from '@/core/theme';
import { Button } from '@/ui-kit/buttons/Button';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { RequiredMark } from '@/ui-kit/forms/RequiredMark';
import { isBackwards, periodSchema } from '@/ui-kit/search/periodSchema';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import type { AccountId } from '../../state/accountRequests';
import { transactionListTexts } from '../../transactionTexts';
import type { TransactionSearchQuery } from '../search/buildTransactionSearchQuery';
import { TransactionDateRangeFields } from '../search/TransactionDateRangeFields';
import { ExportFileTypeField } from './ExportFileTypeField';
import { isDailyBalanceExport } from './exportFileTypes';
import { startDownload } from './startDownload';

export interface TransactionExportFormProps {
  accountId: AccountId;
  /** The search whose transactions the list shows. */
  searchQuery?: TransactionSearchQuery;
  /** How many transactions the list has loaded. */
  transactionLength?: number;
  /** "YYYY-MM-DD". */
  lastTxExportDate?: string;
  onCancel(): void;
}

/**
 * An empty fileType means that nothing is chosen yet. A date may be missing, null or empty, and
 * buildQuery treats these alike.
 */
interface ExportValues {
  fileType: string;
  startDate?: string | null;
  endDate?: string | null;
  transactionBalanceExportEnabled: boolean;
  dailyBalanceExportEnabled: boolean;
}

const useStyles = makeStyles((theme) => ({
  form: {
    padding: theme.spacing(3),
    marginBottom: theme.spacing(3),
    backgroundColor: theme.palette.common.white,
    borderRadius: boxCorner,
    boxShadow: theme.shadows.sm,
  },
  fieldset: { margin: 0, padding: 0, border: 0 },
}));

/**
 * Choosing one of these shows an extra note below the file type; PDF and CSV go without it.
 */
const forAccountingSoftware = ['OFX', 'QBO', 'QFX'];

/**
 * Where daily balances are offered, at least one of the two checkboxes must be ticked; elsewhere
 * the file type is enough, as the checkboxes aren't drawn. Dates aren't required here, unlike in
 * isExportReady.
 */
const isReady = ({ fileType, ...values }: ExportValues, hasDailyBalance: boolean) =>
  Boolean(fileType) && (!hasDailyBalance || values.transactionBalanceExportEnabled || values.dailyBalanceExportEnabled);

function buildQuery(searchQuery: TransactionSearchQuery, values: ExportValues, hasDailyBalance: boolean): string {
  const { fileType, startDate, endDate, transactionBalanceExportEnabled, dailyBalanceExportEnabled } = values;
  // The order of the spreads matters: the form's dates replace those of the search. An emptied
  // date becomes undefined and still covers the search's own, so with a search from 2026-01-05 and
  // an emptied start field, no startDate is sent.
  return queryStringCodec.stringify({
    ...searchQuery,
    fileType,
    startDate: startDate || undefined,
    endDate: endDate || undefined,
    ...(hasDailyBalance && { transactionBalanceExportEnabled, dailyBalanceExportEnabled }),
  });
}

/** Saves the transactions that the search found as a file. */
export function TransactionExportForm(props: TransactionExportFormProps) {
  const { accountId, searchQuery = {}, transactionLength = 0, lastTxExportDate, onCancel } = props;
  const classes = useStyles();
  const hasDailyBalance = isDailyBalanceExport();
  // The setting may come as text, so '500' becomes 500. Without one the limit is 0, and text that
  // is no number gives NaN; both fail the test rowLimit > 0, so no note is shown.
  const rowLimit = Number(getCompanyAttribute<number | string>('transactions.export.limit', 0));
  // Held as state so that the note about the last download keeps matching the start date, which is
  // also settled on the first render, even if the props change later.
  const [startsAtLastExport] = useState(
    () => isEnabled('transactions.export.autofill.enabled') && Boolean(lastTxExportDate),
  );
  const [initialValues] = useState((): ExportValues => {
    const searched = searchQuery as { startDate?: string; endDate?: string };
    // With a last export on 2026-01-15 and a search from 2026-01-01 to 2026-01-10, the start
    // becomes 2026-01-15; the end then lies before it and is left out.
    const startDate = startsAtLastExport ? lastTxExportDate : searched.startDate;
    // Everything that the search found may have been saved the last time.
    const endDate = isBackwards({ startDate, endDate: searched.endDate }) ? undefined : searched.endDate;
    const nothingChosen = { transactionBalanceExportEnabled: false, dailyBalanceExportEnabled: false };
    return { fileType: '', startDate, endDate, ...nothingChosen };
  });

  const download = async (values: ExportValues) => {
    // Guards the submission by the same rule as the button.
    if (!isReady(values, hasDailyBalance)) return;
    const query = buildQuery(searchQuery, values, hasDailyBalance);
    // The result is ignored: startDownload has already reported a failure, and the form stays open
    // in either case.
    await startDownload(`${transactionFiles.accountExport(accountId)}?${query}`, values.fileType, [accountId]);
  };

  return (
    <FormContainer<ExportValues> initialValues={initialValues} enableReinitialize={false} validationSchema={periodSchema} onSubmit={download}>
      {({ values }) => (
        <Form className={cx('export-transactions-form', classes.form)}>
          <Text as="h2" size="h3" weight="bold" mb={3} className="export-transactions-title">
            {hasDailyBalance ? transactionListTexts.accountDataExport : transactionListTexts.exportAllTransactionsTitle}
          </Text>
          {hasDailyBalance && (
            <fieldset className={classes.fieldset}>
              <legend className="export-transactions-select-data-type">
                {transactionListTexts.accountDataExportDescription}
                <RequiredMark isCustomField />
              </legend>
              <CheckboxField
                name="transactionBalanceExportEnabled"
                className="transaction-balance-export-enabled"
                label={transactionListTexts.exportTransactionsCheckbox}
              />
              <CheckboxField
                name="dailyBalanceExportEnabled"
                className="daily-balance-export-enabled"
                label={transactionListTexts.exportDailyBalancesCheckbox}
              />
            </fieldset>
          )}
          <ExportFileTypeField />
          {forAccountingSoftware.includes(values.fileType) && (
            <Text as="p" size="sm" mb={4} className="export-transactions-info">
              {transactionListTexts.exportInfo}
            </Text>
          )}
          {rowLimit > 0 && transactionLength > rowLimit && (
            <Text as="p" size="sm" mb={4} className="export-transactions-limit">
              {transactionListTexts.exportLimit({ limit: rowLimit })}
            </Text>
          )}
          {startsAtLastExport && (
            <Text as="p" size="sm" mb={2} className="export-transactions-autofill">
              {transactionListTexts.lastDownload}
            </Text>
          )}
          <TransactionDateRangeFields />
          <ButtonRow>
            <Button outlined className="cancel-download-btn" onClick={onCancel}>
              {transactionListTexts.exportCancel}
            </Button>
            <SubmitButton className="download-transactions-btn" disabled={!isReady(values, hasDailyBalance)}>
              {transactionListTexts.exportDownload}
            </SubmitButton>
          </ButtonRow>
        </Form>
      )}
    </FormContainer>
  );
}
