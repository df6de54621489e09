import type { WorksheetView } from '../model/worksheetView';
import { aboveActionBar, ActionBar } from './ActionBar';
import { WorksheetLines } from './WorksheetLines';
import { WorksheetRhythm, WorksheetTotals } from './WorksheetSummaryCard';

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
      <WorksheetRhythm worksheet={props.worksheet} />
    </div>
    <ActionBar className="worksheet-summary">
      <WorksheetTotals {...props} />
    </ActionBar>
  </>
);
