import { SelectField } from '@/ui-kit/forms/SelectField';
import { transactionListTexts } from '../../texts';
import { getExportFileTypes } from './exportFileTypes';
import { ExportSection } from './ExportSection';

export const ExportFileTypeSection = () => (
  <ExportSection
    title={transactionListTexts.exportAllFiletype}
    legend={transactionListTexts.exportAllFiletypeDescription}
  >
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
  </ExportSection>
);
