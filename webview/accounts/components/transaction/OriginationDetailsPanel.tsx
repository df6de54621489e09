import { useState } from 'react';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import type { OriginationDetails } from '../../state/transactionRecords';
import { transactionDetailTexts } from '../../transactionTexts';
import { DetailToggle } from './DetailToggle';

const texts = transactionDetailTexts.originationDetails;

/** Where and on what the money was spent. */
export function OriginationDetailsPanel({ details }: { details: OriginationDetails }) {
  const [isOpen, setOpen] = useState(false);
  const rows = [
    ['origination-date', texts.originationDate, details.date],
    ['origination-city', texts.originationCity, details.city],
    ['origination-state', texts.originationState, details.state],
    ['origination-zip', texts.originationZip, details.zip],
  ] as const;
  return (
    <div className="transaction-origination-details">
      <DetailToggle className="toggle-btn" isOpen={isOpen} onToggle={() => setOpen(!isOpen)}>
        {isOpen ? texts.showLessBtn : texts.showMoreBtn}
      </DetailToggle>
      {isOpen && (
        <div className="origination-attributes row">
          {rows.map(([className, name, value]) => (
            <div key={className} className="col-6">
              <AttributeValue multiline className={className} name={name} value={value} />
            </div>
          ))}
          <div className="col-12">
            <AttributeValue
              multiline
              className="merchant-category-description"
              name={texts.merchantCategoryDescription}
              value={details.merchantCategoryDescription}
            />
          </div>
        </div>
      )}
    </div>
  );
}
