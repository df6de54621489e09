/*
 * Collects the accounts, data types, period and file type for one export and downloads the file.
 * The sections work on the values that FormContainer holds, with the last export dates passed
 * alongside. On submit, periodSchema and isExportReady guard the way to buildExportQuery, and
 * startDownload fetches the file and reports a failure. The form asks to be closed after a
 * success, so a refused export leaves the choices in place.
 */
import { useState } from 'react';
import { transactionFiles } from '@/api/transactions';
import { Button } from '@/ui-kit/buttons/Button';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifySuccess } from '@/ui-kit/notifications';
import { periodSchema } from '@/ui-kit/search/periodSchema';
import { transactionListTexts } from '../../transactionTexts';
import { ExportAccountsSection, type ExportableAccount } from './ExportAccountsSection';
import { ExportDataTypeSection } from './ExportDataTypeSection';
import { ExportDateSection } from './ExportDateSection';
import { isDailyBalanceExport } from './exportFileTypes';
import { ExportFileTypeSection } from './ExportFileTypeSection';
import {
  buildExportQuery,
  createExportValues,
  isExportAutofillEnabled,
  isExportReady,
  type ExportValues,
} from './exportQuery';
import { startDownload } from './startDownload';
import { useLastExportDates } from './useLastExportDates';

interface ExportTransactionsFormProps {
  accounts: readonly ExportableAccount[];
  onClose(): void;
}

/** Chooses what goes into one file with the transactions of several accounts. */
export function ExportTransactionsForm({ accounts, onClose }: ExportTransactionsFormProps) {
  // Undefined until the preferences are read; with an empty record, buildExportQuery sends an
  // empty text as the date of each account.
  const lastDates = useLastExportDates() ?? {};
  // React calls the initializer once, so later renders hand over the same object instead of fresh
  // empty values.
  const [initialValues] = useState(createExportValues);

  const isShown = useIsShown();

  const download = async (values: ExportValues) => {
    // The button is disabled by the same check; here it also stops a submission that arrives
    // another way.
    if (!isExportReady(values)) return;
    const address = `${transactionFiles.exportOfSeveralAccounts()}?${buildExportQuery(values, lastDates)}`;
    // On false the user has been told of the failure, so neither closing nor the success message
    // may follow.
    if (!(await startDownload(address, values.fileType, values.accounts))) return;
    // Asked after the download, since the user may have left the form while it ran; the success
    // message is shown either way.
    if (isShown()) onClose();
    notifySuccess({ message: transactionListTexts.exportAllSuccess });
  };

  return (
    <Card>
      <FormContainer<ExportValues> initialValues={initialValues} enableReinitialize={false} validationSchema={periodSchema} onSubmit={download}>
        {({ values, resetForm, isSubmitting }) => (
          <Form className="export-all-transactions-form">
            <ExportAccountsSection accounts={accounts} lastDates={lastDates} />
            <Divider my={4} />
            {isDailyBalanceExport() && (
              <>
                <ExportDataTypeSection />
                <Divider my={4} />
              </>
            )}
            <ExportDateSection isAutofillEnabled={isExportAutofillEnabled()} />
            <Divider my={4} />
            <ExportFileTypeSection />
            <ButtonRow className="mt-3">
              <Button text disabled={isSubmitting} onClick={() => resetForm()}>
                {transactionListTexts.exportClear}
              </Button>
              <SubmitButton disabled={!isExportReady(values)}>{transactionListTexts.exportDownload}</SubmitButton>
            </ButtonRow>
          </Form>
        )}
      </FormContainer>
    </Card>
  );
}
