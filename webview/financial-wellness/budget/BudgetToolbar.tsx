import { Download, RotateCcw, Trash2 } from 'lucide-react';
import { BudgetExportFileType, BudgetsApi } from '@/api/budgets';
import { openFile } from '@/core/browser';
import { hasPermission } from '@/core/settings';
import { DropdownMenuButton } from '@/ui-kit/forms/DropdownMenuButton';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { notifyError } from '@/ui-kit/notifications';
import { tellIfBlocked } from '@/ui-kit/notifications/tellIfBlocked';
import { makeStyles } from '@/ui-kit/style';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { wellnessText } from '../financialWellnessTexts';
import { useBudgetPeriod } from '../period/BudgetPeriodProvider';

interface BudgetToolbarProps {
  /** False when nothing was changed. */
  onDelete: () => Promise<boolean>;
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

  const download = (fileType: BudgetExportFileType) => {
    const query = new URLSearchParams({ fileType, fromDate: periodStartDate, toDate: periodEndDate });
    try {
      tellIfBlocked(openFile(`${BudgetsApi.endpoints.produceExport.path}?${query}`, fileType));
    } catch (failure) {
      notifyError(failure as Error);
    }
  };
  const fileTypes = isMobile ? [BudgetExportFileType.Pdf] : [BudgetExportFileType.Pdf, BudgetExportFileType.Csv];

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
        onItemClick={download}
      >
        <Download size="1.25rem" aria-hidden />
      </DropdownMenuButton>
    </div>
  );
}
