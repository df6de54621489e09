/*
 * Shows how one item is delivered: as a select where canChangeDelivery permits a change, otherwise
 * as plain text, followed by a link to the enrolment where one is required first.
 */
import type { DeliveryPreference } from '@/api/accounts';
import { Link } from '@/ui-kit/buttons/Link';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { Text } from '@/ui-kit/text/Text';
import { documentsL10n } from '../documentTexts';
import { getDocumentRouteSegment, getDocumentsEnrollmentPath, type DocumentType } from '../documentTypes';
import { canChangeDelivery, deliveryText, getDeliveryOptions, isEnrollmentRequired, type Delivery } from './deliveryOptions';

interface DeliveryOptionFieldProps extends Delivery {
  /**
   * Path of the value within the form, such as "2.preference" in a list of accounts.
   */
  name: string;
  /** What is delivered; it stands beside the field already. */
  label: string;
  type: DocumentType;
  /**
   * Used for the enrolment link alone; the field itself is found by name.
   */
  accountId?: number;
}

/** A choice where there is one; else how things stand, and where to change that. */
export function DeliveryOptionField({ name, label, type, accountId, ...delivery }: DeliveryOptionFieldProps) {
  if (canChangeDelivery(type, delivery)) {
    return (
      <SelectField<DeliveryPreference>
        name={name}
        label={label}
        hideLabel
        options={getDeliveryOptions(delivery)}
        optionLabel={deliveryText}
        className="mb-0"
      />
    );
  }
  // No field is bound to the name here, so nothing in this row can alter the form's value and it
  // stays as it was at first.
  return (
    <>
      <Text display="block">{deliveryText(delivery.preference)}</Text>
      {isEnrollmentRequired(type, delivery) && (
        <Link to={getDocumentsEnrollmentPath(type, accountId)} className="d-inline-block py-2">
          {documentsL10n[getDocumentRouteSegment(type)].manage.enrollLink()}
        </Link>
      )}
    </>
  );
}
