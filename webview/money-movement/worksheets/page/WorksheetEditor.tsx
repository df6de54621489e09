import { Card } from '@/ui-kit/layout/Card';
import { styleClass } from '@/ui-kit/style';
import type { WorksheetView } from '../model/worksheetView';
import { aboveActionBar, ActionBar } from './ActionBar';
import { WorksheetLines } from './WorksheetLines';
import { WorksheetRhythm, WorksheetTotals } from './WorksheetSummaryCard';

const unlessEmpty = styleClass({ '&:empty': { display: 'none' } });

interface WorksheetEditorProps {
  worksheet: WorksheetView;
  isPaying: boolean;
  onPay(): void;
}

/** Who gets how much, with the total and the way to pay always in view. */
export const WorksheetEditor = (props: WorksheetEditorProps) => (
  <>
    <div className={aboveActionBar}>
      <WorksheetLines worksheet={props.worksheet} />
      <Card className={unlessEmpty}>
        <WorksheetRhythm worksheet={props.worksheet} />
      </Card>
    </div>
    <ActionBar className="worksheet-summary">
      <WorksheetTotals {...props} />
    </ActionBar>
  </>
);
