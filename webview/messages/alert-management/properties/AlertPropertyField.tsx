/*
 * Draws one property of an alert as an input, or as a line of text when the alert or the property
 * is locked. The exported component picks an editor by the property's type and hands most of them
 * one bundle of name, texts and lock. The account and category editors load their choices first,
 * while threshold and text work from the form's values. Frequency and option properties go on to
 * PropertySelect, which looks up the alert's lock by itself.
 */
import { useSelector } from 'react-redux';
import { AlertPropertyName, AlertPropertyType, type AlertSettingProperty } from '@/api/alerts';
import { categoryDisplayName, loadUserAccounts, loadUserCategories } from '@/accounts/public';
import type { Account } from '@/api/accounts';
import type { Category } from '@/api/categories';
import { translate } from '@/core/l10n';
import { followLink } from '@/core/rest';
import { getActiveProfileType } from '@/core/session';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { accountLabel, formatCurrency } from '@/ui-kit/format';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { useFormState } from '@/ui-kit/forms/formState';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { PercentField } from '@/ui-kit/forms/PercentField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { alertManagementL10n as texts } from '../alertManagementL10n';
import { useAlertProperties } from './AlertPropertiesContext';
import { FrequencyPropertyField } from './FrequencyPropertyField';
import { PropertySelect } from './PropertySelect';

interface EditorProps {
  property: AlertSettingProperty;
  /** What every input of a property has. */
  field: { name: string; label: string; placeholder: string; required: true };
  readOnly: boolean;
}

function AccountPropertyField({ field, readOnly }: EditorProps) {
  const { alert } = useAlertProperties();
  const { accounts: link } = alert.links;
  const [accounts, { isLoading, error }, reload] = useAsync(async () => {
    // A locked field shows what came with the alert, so nothing needs to be fetched. The check
    // sits in here because the hook itself has to run at each drawing, locked or not.
    if (readOnly) return [];
    // A link on the alert itself goes before the general list of the user. If its answer has no
    // accounts, the select is drawn with no options and no failure is shown.
    if (link) return (await followLink<{ accounts?: Account[] }>(link)).accounts;
    const answer = await loadUserAccounts();
    // Here a failure comes as an answer, too.
    if (!answer.accounts) throw answer;
    return answer.accounts;
  }, [readOnly]);
  // The text comes from the account in the alert, not from the form, which holds only an id.
  if (readOnly) return <AttributeValue name={field.label} value={alert.account && accountLabel(alert.account)} />;
  return (
    <>
      <SelectField {...field} loading={isLoading} options={accounts ?? []} optionLabel={accountLabel} fieldValue="id" />
      {error !== undefined && <FieldLoadFailure error={error} onRetry={reload} />}
    </>
  );
}

function CategoryPropertyField({ field, readOnly }: EditorProps) {
  const { alert } = useAlertProperties();
  const profileType = useSelector(getActiveProfileType);
  // The bank lists those of all profiles.
  const isOwn = (category: Category) => !category.profileType || category.profileType === profileType;
  const [categories, { isLoading, error }, reload] = useAsync(
    async () => (readOnly ? [] : (await loadUserCategories()).filter(isOwn)),
    [readOnly],
  );
  if (readOnly) return <AttributeValue name={field.label} value={alert.category && categoryDisplayName(alert.category)} />;
  return (
    <>
      <SelectField
        {...field}
        loading={isLoading}
        options={categories ?? []}
        optionLabel={categoryDisplayName}
        fieldValue="id"
      />
      {error !== undefined && <FieldLoadFailure error={error} onRetry={reload} />}
    </>
  );
}

function ThresholdPropertyField({ field, readOnly }: EditorProps) {
  const { values } = useFormState();
  // The unit is another field of the same form, so changing it swaps the input and the label here.
  // The amount is emptied at the same time by followingChanges; otherwise 50 percent would turn
  // into 50 dollars.
  const isPercent = values[AlertPropertyName.ThresholdAttr] === 'PERCENT';
  const label = translate(isPercent ? texts.thresholdPercentLabel : texts.thresholdAmountLabel);
  if (readOnly) {
    const value = values[field.name];
    // A value of 25 reads as 25% here, and as a currency amount if the unit is anything but
    // PERCENT.
    return <AttributeValue name={label} value={isPercent ? `${value}%` : formatCurrency(value)} />;
  }
  // The label and the placeholder stand after the spread, so they replace the general ones from
  // the bundle.
  return isPercent ? (
    <PercentField {...field} label={label} placeholder="0%" />
  ) : (
    <MoneyField {...field} label={label} placeholder="$0.00" />
  );
}

function TextPropertyField({ field, readOnly }: EditorProps) {
  const { values } = useFormState();
  return readOnly ? <AttributeValue name={field.label} value={values[field.name]} /> : <TextField {...field} />;
}

/** The editor that fits the kind of property. */
export function AlertPropertyField({ property }: { property: AlertSettingProperty }) {
  const { name, type, options = [] } = property;
  // Either lock is enough: that of the whole alert or that of this single property.
  const readOnly = useAlertProperties().readOnly || Boolean(property.readOnly);
  // These are keys of texts. The bundle for the editors gets them translated, but PropertySelect
  // gets the bare keys and translates them itself, so they must not be translated twice.
  const label = texts.propertyLabel(name);
  const placeholder = texts.propertyPlaceholder(name);
  const editor: EditorProps = {
    property,
    readOnly,
    field: { name, label: translate(label), placeholder: translate(placeholder), required: true },
  };
  switch (type) {
    case AlertPropertyType.Account:
      return <AccountPropertyField {...editor} />;
    case AlertPropertyType.Category:
      return <CategoryPropertyField {...editor} />;
    case AlertPropertyType.Threshold:
      return <ThresholdPropertyField {...editor} />;
    case AlertPropertyType.Text:
      return <TextPropertyField {...editor} />;
    // Only the property is handed on, since the selects inside ask the context for the alert's
    // lock.
    case AlertPropertyType.Frequency:
      return <FrequencyPropertyField property={property} />;
    case AlertPropertyType.Options:
      return (
        <PropertySelect
          {...{ name, label, placeholder, options, readOnly }}
          optionText={(option) => translate(texts.propertyOption(option))}
        />
      );
    // A property of a type without an editor takes no room in the form.
    default:
      return null;
  }
}
