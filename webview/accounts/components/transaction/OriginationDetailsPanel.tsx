/*
 * Keeps the details of where a purchase was made behind a toggle and lists them while it is open.
 * The open state lives here, so the panel starts closed on each mount.
 */
import { useState } from 'react';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import type { OriginationDetails } from '../../state/transactionRecords';
import { transactionDetailTexts } from '../../transactionTexts';
import { DetailToggle } from './DetailToggle';

const texts = transactionDetailTexts.originationDetails;

/** Where and on what the money was spent. */
export function OriginationDetailsPanel({ details }: { details: OriginationDetails }) {
  const [isOpen, setOpen] = useState(false);
  // Each entry holds class name, label and value. The class name is also the React key, so it must
  // stay unique. With as const the entries remain tuples, and the destructuring below gets the
  // right type for each place. Values are passed on as they are, without a check for missing ones.
  const rows = [
    ['origination-date', texts.originationDate, details.date],
    ['origination-city', texts.originationCity, details.city],
    ['origination-state', texts.originationState, details.state],
    ['origination-zip', texts.originationZip, details.zip],
    ['merchant-category-description', texts.merchantCategoryDescription, details.merchantCategoryDescription],
  ] as const;
  return (
    <div className="transaction-origination-details">
      <DetailToggle className="toggle-btn" isOpen={isOpen} onToggle={() => setOpen(!isOpen)}>
        {isOpen ? texts.showLessBtn : texts.showMoreBtn}
      </DetailToggle>
      {isOpen && (
        <div className="origination-attributes">
          {rows.map(([className, name, value]) => (
            <AttributeValue key={className} className={className} name={name} value={value} />
          ))}
        </div>
      )}
    </div>
  );
}
