/*
 * Renders a PDF download button for one worksheet, taking the address from the worksheet services
 * and the wording from the shared details texts.
 */
import { DownloadButton } from '@/ui-kit/buttons/DownloadButton';
import { getWorksheetPdfUrl } from '../../services/worksheetServices';
import { worksheetL10n } from '../../texts/worksheetTexts';

const { downloadTransactions } = worksheetL10n.worksheet.details;

interface DownloadWorksheetButtonProps {
  id?: number | string;
  withLabel?: boolean;
  /** False: the words stay on phones. */
  hideChildrenOnMobile?: boolean;
}

/**
 * An undefined id renders nothing, while an id of 0 still gives a button, as the test is against
 * undefined. Without the label, the title and aria-label still name the button.
 */
export const DownloadWorksheetButton = ({ id, withLabel = true, hideChildrenOnMobile }: DownloadWorksheetButtonProps) =>
  id !== undefined && (
    <DownloadButton
      url={getWorksheetPdfUrl(id)}
      extension="pdf"
      hideChildrenOnMobile={hideChildrenOnMobile}
      title={downloadTransactions}
      aria-label={downloadTransactions}
    >
      {withLabel && downloadTransactions}
    </DownloadButton>
  );
