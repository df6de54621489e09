/*
 * A required drop-down for the form field 'fileType', where each option shows its label and hands
 * its value to the form.
 */
import { SelectField } from '@/ui-kit/forms/SelectField';
import { transactionListTexts } from '../../transactionTexts';
import { getExportFileTypes } from './exportFileTypes';

export const ExportFileTypeField = () => (
  <SelectField
    name="fileType"
    required
    hideLabel
    label={transactionListTexts.exportAllFiletypeDropdown}
    placeholder={transactionListTexts.searchExport}
    options={getExportFileTypes()}
    optionLabel="label"
    fieldValue="value"
  />
);
