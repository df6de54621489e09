/*
 * Turns a provider's attributes into a label and a readable text. The label is looked up by name,
 * the text is formatted by the declared type, and a few names have wording of their own.
 */
import dayjs from 'dayjs';
import type { ModelAttribute } from '@/api/money-movement';
import { AttributeDataType } from '@/api/money-movement-values';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { isEmptyValue } from '@/ui-kit/forms/isEmptyValue';
import { recipientAccountL10n as texts } from '../../texts/recipientTexts';

/**
 * The cast admits names the texts don't know; for those the result is undefined.
 */
export const attributeLabel = (name: string): string | undefined =>
  (texts.attributes as Record<string, string | undefined>)[name];

function formatMoment(text: string): string {
  // A text that dayjs can't read is returned unchanged. A time of 15:05 ends as "3:05 PM".
  const moment = dayjs(text);
  return moment.isValid() ? moment.format('MM/DD/YYYY h:mm A') : text;
}

/** What the bank says about the way to a recipient, as the customer reads it. */
export function formatProviderAttribute({ name, value, type }: ModelAttribute): string {
  // Comes before the types, so an empty Boolean gives '' and not "no".
  if (isEmptyValue(value)) return '';
  const text = String(value);
  switch (type) {
    case AttributeDataType.Boolean:
      // Only the exact text "true" counts as yes, which a real `true` becomes through `String`.
      return text === 'true' ? texts.yes : texts.no;
    case AttributeDataType.String:
      return name === 'ebillActivationStatus' ? texts.ebillStatus(text) : text;
    case AttributeDataType.Date:
      return formatDisplayDate(text);
    case AttributeDataType.DateTime:
      return formatMoment(text);
    case AttributeDataType.Money:
      return formatCurrency(text);
    case AttributeDataType.Integer:
      return name === 'leadDays' ? texts.leadDays(text) : text;
    default:
      return text;
  }
}
