/*
 * Sums up the payments that are filled in, first as count and total, then one by one. Both parts
 * get the same valid items of the current worksheet from the store, so they can't disagree.
 */
import { useSelector } from 'react-redux';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { Heading } from '@/ui-kit/text/Heading';
import { worksheetLineL10n } from '../../texts/worksheetLineTexts';
import { getValidWorksheetItems } from '../model/worksheetItems';
import { WorksheetSelectors } from '../state/worksheetsSlice';
import { WorksheetRecipientList } from './WorksheetRecipientSummary';
import { WorksheetSummaryText } from './WorksheetSummaryCard';

/** What will be paid, beside the lines; nothing before the first amount. */
export function WorksheetOverview() {
  const worksheet = useSelector(WorksheetSelectors.getCurrentWorksheet);
  // No worksheet and a worksheet without valid items both end as an empty list, and the one check
  // below covers them.
  const items = worksheet ? getValidWorksheetItems(worksheet) : [];
  if (!items.length) return null;
  return (
    <section>
      <Heading tag="h2" size="h3" className="mb-2">
        {worksheetLineL10n.summaryTitle}
      </Heading>
      <Card>
        <WorksheetSummaryText items={items} />
        <Divider my={2} />
        <WorksheetRecipientList items={items} />
      </Card>
    </section>
  );
}
