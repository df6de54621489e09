/*
 * Offers deleting, resetting and exporting the budget. The first two need the update permission
 * and ask for confirmation before they call the handlers passed in, which do the work and report
 * any failure. The export is handled here: it takes the months from the period context, so the
 * file covers what the customer is looking at, and it needs no permission check in this component.
 */
import { Download, RotateCcw, Trash2 } from 'lucide-react';
import { BudgetExportFileType, BudgetsApi } from '@/api/budgets';
import { downloadFile } from '@/core/browser/downloadFile';
import { translate } from '@/core/l10n';
import { hasPermission } from '@/core/settings';
import { getErrorMessages } from '@/ui-kit/format';
import { DropdownMenuButton } from '@/ui-kit/forms/DropdownMenuButton';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { destroyNotifications, notifyError, ToastType } from '@/ui-kit/notifications';
import { makeStyles } from '@/ui-kit/style';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { wellnessText } from '../financialWellnessTexts';
import { useBudgetPeriod } from '../period/BudgetPeriodProvider';

interface BudgetToolbarProps {
  /** False when nothing was changed. */
  onDelete: () => Promise<boolean>;
  /**
   * Also true when the old budget was deleted but no new one could be made: BudgetContainer
   * answers by the deletion alone.
   */
  onReset: () => Promise<boolean>;
}

const useStyles = makeStyles((theme) => ({
  toolbar: { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', gap: theme.spacing(1) },
}));

/** What can be done with the whole budget. */
export function BudgetToolbar({ onDelete, onReset }: BudgetToolbarProps) {
  const { periodStartDate, periodEndDate } = useBudgetPeriod();
  const isMobile = useIsMobile();
  const classes = useStyles();

  // The flag marks the export button as busy. When it is false the attribute gets undefined, which
  // leaves it out altogether.
  const [isDownloading, run] = useSingleRun();

  // A failed download ends in a message and not in a rejection, so the caller has nothing to
  // catch.
  const download = async (fileType: BudgetExportFileType) => {
    // URLSearchParams escapes the values, and the template string below turns the object into
    // query text.
    const query = new URLSearchParams({ fileType, fromDate: periodStartDate, toDate: periodEndDate });
    // Clears earlier error messages first, so that an old failure doesn't stand beside the outcome
    // of this attempt.
    destroyNotifications(ToastType.Error);
    try {
      // The file type is used twice: in the query for the server and as an argument for
      // downloadFile.
      await downloadFile(`${BudgetsApi.endpoints.produceExport.path}?${query}`, fileType);
    } catch (failure) {
      // In words: a failed reading is told only to those who are still on its page.
      notifyError({ message: getErrorMessages(failure, translate('common.load-failure.text')) });
    }
  };
  // On mobile only the PDF is offered. Each value serves as both the id and the visible text of
  // its menu item, so changing an enum value changes the menu too.
  const fileTypes = isMobile ? [BudgetExportFileType.Pdf] : [BudgetExportFileType.Pdf, BudgetExportFileType.Csv];

  // On mobile the delete and reset buttons shrink to their icons, which are hidden from screen
  // readers. The aria-label then is the only name they have.
  return (
    <div className={classes.toolbar}>
      {hasPermission('financial.wellness.budget.update') && (
        <>
          <AskingButton
            text
            color="callToAction"
            aria-label={wellnessText('deleteBudgetButton')}
            dialogClass="delete-budget-modal"
            question={{
              title: wellnessText('budgetDeleteTitle'),
              text: wellnessText('budgetDeleteText'),
              confirm: wellnessText('budgetDeleteConfirm'),
              cancel: wellnessText('budgetDeleteCancel'),
            }}
            onConfirm={onDelete}
          >
            <Trash2 size="1.25rem" aria-hidden />
            {!isMobile && wellnessText('deleteBudgetButton')}
          </AskingButton>
          <AskingButton
            text
            color="callToAction"
            aria-label={wellnessText('resetBudgetButton')}
            dialogClass="reset-budget-modal"
            question={{
              title: wellnessText('budgetResetTitle'),
              text: wellnessText('budgetResetText'),
              confirm: wellnessText('budgetResetConfirm'),
              cancel: wellnessText('budgetResetCancel'),
            }}
            onConfirm={onReset}
          >
            <RotateCcw size="1.25rem" aria-hidden />
            {!isMobile && wellnessText('resetBudgetButton')}
          </AskingButton>
        </>
      )}
      <DropdownMenuButton<BudgetExportFileType>
        text
        color="callToAction"
        className="export-budget-button"
        removeArrow
        aria-label={wellnessText('downloadBudgetButton')}
        items={fileTypes.map((fileType) => ({ id: fileType, text: fileType }))}
        aria-busy={isDownloading || undefined}
        onItemClick={(fileType) => run(() => download(fileType))}
      >
        <Download size="1.25rem" aria-hidden />
      </DropdownMenuButton>
    </div>
  );
}
