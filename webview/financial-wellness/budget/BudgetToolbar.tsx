import { Download, RotateCcw, Trash2, type LucideIcon } from 'lucide-react';
import { useState } from 'react';
import { BudgetExportFileType } from '@/api/budgets';
import { openFile } from '@/core/browser';
import { hasPermission } from '@/core/settings';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { DropdownMenuButton } from '@/ui-kit/forms/DropdownMenuButton';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { notifyError } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { makeStyles } from '@/ui-kit/style';
import { wellnessText } from '../financialWellnessTexts';
import { useBudgetPeriod } from '../period/BudgetPeriodProvider';

interface BudgetToolbarProps {
  /** False when nothing was changed. */
  onDelete: () => Promise<boolean>;
  onReset: () => Promise<boolean>;
}

interface ConfirmedActionProps {
  Icon: LucideIcon;
  label: string;
  title: string;
  text: string;
  confirmText: string;
  cancelText: string;
  className: string;
  onConfirm: () => Promise<boolean>;
}

const useStyles = makeStyles((theme) => ({
  toolbar: { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', gap: theme.spacing(1) },
}));

function ConfirmedAction({ Icon, label, onConfirm, ...modal }: ConfirmedActionProps) {
  const [isOpen, setOpen] = useState(false);
  const isMobile = useIsMobile();
  return (
    <>
      <TextButton color="callToAction" aria-label={label} onClick={() => setOpen(true)}>
        <Icon size="1.25rem" aria-hidden />
        {!isMobile && label}
      </TextButton>
      <ConfirmModal
        {...modal}
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        onConfirm={async () => {
          // After a refusal the question stays, to try again.
          if (await onConfirm()) setOpen(false);
        }}
      />
    </>
  );
}

/** What can be done with the whole budget. */
export function BudgetToolbar({ onDelete, onReset }: BudgetToolbarProps) {
  const { periodStartDate, periodEndDate } = useBudgetPeriod();
  const isMobile = useIsMobile();
  const classes = useStyles();

  const download = (fileType: BudgetExportFileType) => {
    const query = new URLSearchParams({ fileType, fromDate: periodStartDate, toDate: periodEndDate });
    try {
      openFile(`/v3/budgets/export?${query}`, fileType);
    } catch (failure) {
      notifyError(failure as Error);
    }
  };
  const fileTypes = isMobile ? [BudgetExportFileType.Pdf] : [BudgetExportFileType.Pdf, BudgetExportFileType.Csv];

  return (
    <div className={classes.toolbar}>
      {hasPermission('financial.wellness.budget.update') && (
        <>
          <ConfirmedAction
            Icon={Trash2}
            className="delete-budget-modal"
            label={wellnessText('deleteBudgetButton')}
            title={wellnessText('budgetDeleteTitle')}
            text={wellnessText('budgetDeleteText')}
            confirmText={wellnessText('budgetDeleteConfirm')}
            cancelText={wellnessText('budgetDeleteCancel')}
            onConfirm={onDelete}
          />
          <ConfirmedAction
            Icon={RotateCcw}
            className="reset-budget-modal"
            label={wellnessText('resetBudgetButton')}
            title={wellnessText('budgetResetTitle')}
            text={wellnessText('budgetResetText')}
            confirmText={wellnessText('budgetResetConfirm')}
            cancelText={wellnessText('budgetResetCancel')}
            onConfirm={onReset}
          />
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
