import {
  AlertClass,
  AlertFrequency,
  AlertPropertyName,
  AlertPropertyType,
  AlertType,
  isKnownAlertType,
  type AlertSetting,
  type AlertSettingProperty,
} from '@/api/alerts';
import { translate } from '@/core/l10n';
import { schema } from '@/ui-kit/validation';
import { alertManagementL10n } from '../alertManagementL10n';

const { Frequency, Freq1, Freq2, Freq3, Freq4, Threshold, ThresholdAttr, ThresholdType, CategoryId } = AlertPropertyName;

type FormValues = Record<string, unknown>;

const FEBRUARY = 2;
export const LAST_DAY = 0;
const SHORT_MONTH = 28;
const LONG_MONTH = 30;

/** The month half a year later: 1 gives 7, and 12 gives 6. */
const halfAYearAfter = (month: number): number => ((month - 1 + 6) % 12) + 1;

/** What the fields of a frequency begin with, once the customer has chosen it. */
const beginnings: Partial<Record<string, [number, number, number, number]>> = {
  [AlertFrequency.Days]: [1, 0, 0, 0],
  [AlertFrequency.Weekly]: [1, 0, 0, 0],
  [AlertFrequency.SemiMonthly]: [1, 15, 0, 0],
  [AlertFrequency.Monthly]: [0, 0, 0, 0],
  [AlertFrequency.Quarterly]: [1, 0, 0, 0],
  [AlertFrequency.SemiAnnually]: [1, 0, 7, 0],
  [AlertFrequency.Annually]: [1, 0, 0, 0],
};

/** The latest day that can be named in every month in which the alert comes; after it there is only the last day. */
export function latestDay({ [Frequency]: frequency, [Freq1]: month }: FormValues): number {
  const hasMonth = frequency === AlertFrequency.SemiAnnually || frequency === AlertFrequency.Annually;
  if (!hasMonth) return LONG_MONTH;
  const months = [Number(month), ...(frequency === AlertFrequency.SemiAnnually ? [halfAYearAfter(Number(month))] : [])];
  return months.includes(FEBRUARY) ? SHORT_MONTH : LONG_MONTH;
}

/** What else changes when the customer changes a field. */
export function followingChanges(name: string, value: unknown, values: FormValues): FormValues {
  if (name === ThresholdAttr) return { [Threshold]: '' };
  if (name === Frequency) {
    const [freq1, freq2, freq3, freq4] = beginnings[String(value)] ?? [0, 0, 0, 0];
    return { [Freq1]: freq1, [Freq2]: freq2, [Freq3]: freq3, [Freq4]: freq4 };
  }
  const next: FormValues = { ...values, [name]: value };
  const day = Number(next[Freq2]) > latestDay(next) ? LAST_DAY : next[Freq2];
  if (next[Frequency] === AlertFrequency.Annually) return { [Freq2]: day };
  if (next[Frequency] !== AlertFrequency.SemiAnnually) return {};
  return { [Freq2]: day, [Freq3]: halfAYearAfter(Number(next[Freq1])), [Freq4]: day };
}

const drawnTypes: string[] = Object.values(AlertPropertyType).filter((type) => type !== AlertPropertyType.Number);
const budgetOrder: string[] = [CategoryId, ThresholdAttr, ThresholdType, Threshold];

/** What the customer can set; the rest goes back to the bank as it came. */
export function listDrawnProperties({ alertClass, alertType, properties = [] }: AlertSetting): AlertSettingProperty[] {
  if (alertClass !== AlertClass.User || !isKnownAlertType(alertType)) return [];
  const drawn = properties.filter(({ type }) => drawnTypes.includes(type));
  if (alertType !== AlertType.BudgetCategoryThreshold) return drawn;
  return drawn.toSorted((a, b) => budgetOrder.indexOf(a.name) - budgetOrder.indexOf(b.name));
}

function ruleOf({ name, type, options = [] }: AlertSettingProperty) {
  const message = translate(alertManagementL10n.propertyRequired(name));
  if (type === AlertPropertyType.Threshold) return schema.number().typeError(message).required(message);
  const text = schema.string().required(message);
  if (type === AlertPropertyType.Text) return text.textFieldPattern();
  return type === AlertPropertyType.Frequency || type === AlertPropertyType.Options ? text.oneOf(options, message) : text;
}

/** At least one way to reach the customer is chosen. */
export const destinationRule = (messageKey: string) => schema.array().min(1, translate(messageKey));

export function buildAlertSchema(alert: AlertSetting) {
  const rules = listDrawnProperties(alert)
    .filter(({ readOnly }) => !readOnly)
    .map((property) => [property.name, ruleOf(property)]);
  const isMandatory = alert.alertClass === AlertClass.Mandatory;
  const missing = isMandatory ? alertManagementL10n.destinationMandatoryError : alertManagementL10n.destinationError;
  return schema.object({ ...Object.fromEntries(rules), destinations: destinationRule(missing) });
}
