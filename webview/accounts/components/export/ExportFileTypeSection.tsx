/*
 * Frames the field for the file type as a section with its own title and question, using the
 * shared texts.
 */
import { transactionListTexts } from '../../transactionTexts';
import { ExportFileTypeField } from './ExportFileTypeField';
import { ExportSection } from './ExportSection';

export const ExportFileTypeSection = () => (
  <ExportSection
    title={transactionListTexts.exportAllFiletype}
    legend={transactionListTexts.exportAllFiletypeDescription}
  >
    <ExportFileTypeField />
  </ExportSection>
);
