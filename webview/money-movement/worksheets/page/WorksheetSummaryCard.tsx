import { useState } from 'react';
import { dispatch } from '@/core/global';
import { Button } from '@/ui-kit/buttons/Button';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { formatCurrency } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { sumMoney } from '../../model/amounts';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { allowSubmit, isValidWorksheetItem } from '../model/worksheetItems';
import type { WorksheetView } from '../model/worksheetView';
import { canRepeat } from '../recurrence/recurringModel';
import { WorksheetRecurringSection } from '../recurrence/WorksheetRecurringSection';
import { WorksheetActions } from '../state/worksheetsSlice';

const texts = payMultipleL10n.summary;

const useStyles = makeStyles((theme) => ({
  row: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: theme.spacing(3) },
  recurrence: { maxWidth: theme.pxToRem(360) },
  buttons: { display: 'flex', flexWrap: 'wrap', gap: theme.spacing(2) },
}));

function ClearAllButton() {
  const [isAsking, setAsking] = useState(false);
  const clear = () => {
    dispatch(WorksheetActions.resetAllWorksheetItems());
    setAsking(false);
  };
  return (
    <>
      <OutlinedButton onClick={() => setAsking(true)}>{texts.clearAllBtn}</OutlinedButton>
      <ConfirmModal
        isOpen={isAsking}
        title={texts.clearAllTitle}
        text={texts.clearAllText}
        confirmText={texts.clearAllConfirmBtn}
        cancelText={texts.clearAllCancelBtn}
        onConfirm={clear}
        onClose={() => setAsking(false)}
      />
    </>
  );
}

interface WorksheetSummaryCardProps {
  worksheet: WorksheetView;
  isPaying: boolean;
  onPay(): void;
}

/** What the amounts come to, and the way to pay them. */
export function WorksheetSummaryCard({ worksheet, isPaying, onPay }: WorksheetSummaryCardProps) {
  const classes = useStyles();
  const { id, name, template } = worksheet;
  const items = worksheet.items.filter(isValidWorksheetItem);
  const total = formatCurrency(sumMoney(items, ({ amount }) => amount));
  return (
    <Card className="worksheet-summary">
      {items.length > 0 && canRepeat(worksheet) && (
        <div className={classes.recurrence}>
          <WorksheetRecurringSection
            key={`${id} ${name}`}
            worksheet={worksheet}
            shouldDisableRecurringToggle={id !== undefined && !template}
          />
        </div>
      )}
      <div className={classes.row}>
        <div aria-live="polite">
          <Text as="p" className="m-0">
            {texts.numOfRecipients(items.length)}
          </Text>
          <Text as="p" weight="bold" className="m-0">
            {texts.total(total)}
          </Text>
        </div>
        <div className={classes.buttons}>
          {worksheet.status !== 'ERROR' && items.length > 0 && <ClearAllButton />}
          <Button color="callToAction" disabled={isPaying || !allowSubmit(worksheet)} onClick={onPay}>
            {texts.payBtn}
          </Button>
        </div>
      </div>
    </Card>
  );
}
