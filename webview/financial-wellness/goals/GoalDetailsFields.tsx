/*
 * Renders the goal form's fields other than its accounts. The fields are tied to the form by name,
 * so values and errors pass through the form state and not through props. The chosen `type`
 * decides which block of dates appears, and changing it starts the form again from `empty`.
 */
import dayjs from 'dayjs';
import { GoalType } from '@/api/goals';
import { translate } from '@/core/l10n';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { useFormState } from '@/ui-kit/forms/formState';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { NumberField } from '@/ui-kit/forms/NumberField';
import { PercentField } from '@/ui-kit/forms/PercentField';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { TextField } from '@/ui-kit/forms/TextField';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { goalEarliestDate, goalLatestDate, type GoalFormValues } from './goalForm';

/**
 * Takes a text key and translates it itself, unlike the shared fields, which get a finished label.
 */
const GoalDateField = ({ name, label }: { name: string; label: string }) => (
  <DatePickerField name={name} label={translate(label)} startDate={goalEarliestDate} endDate={goalLatestDate} required />
);

const { createGoal: texts } = financialWellnessL10n;

/**
 * Asks for a birth date and a retirement age where a savings goal has a target date. The birth
 * date ends at the current day, taken anew at each render. `maxLength` limits the age to three
 * characters, not to a sensible number.
 */
const RetirementGoalFields = () => (
  <>
    <DatePickerField
      name="dateOfBirth"
      label={translate(texts.birthDateLabel)}
      startDate={goalEarliestDate}
      endDate={dayjs()}
      required
    />
    <NumberField
      name="retirementAge"
      label={translate(texts.retirementAgeLabel)}
      placeholder={translate(texts.retirementAgePlaceholder)}
      maxLength={3}
      required
    />
    <GoalDateField name="startDate" label={texts.startDateLabel} />
  </>
);

const SavingsGoalDateFields = () => (
  <>
    <GoalDateField name="startDate" label={texts.startDateLabel} />
    <GoalDateField name="targetDate" label={texts.targetDateLabel} />
  </>
);

/**
 * While editing, both types are disabled, so an existing goal keeps its type and `resetForm` isn't
 * reached by that route. Otherwise a switch discards what was typed: a name entered for a savings
 * goal returns to that of `empty` once Retirement is chosen, and only the new type is carried
 * over. Any type but Retirement gets the savings dates.
 */
export function GoalDetailsFields({ isEditing, empty }: { isEditing: boolean; empty: GoalFormValues }) {
  const { values, resetForm } = useFormState<GoalFormValues>();
  return (
    <>
      <RadioGroupField
        name="type"
        label={translate(texts.goalTypeLabel)}
        inline
        required
        items={[
          { value: GoalType.Other, label: translate(texts.goalTypeSavingsLabel), disabled: isEditing },
          { value: GoalType.Retirement, label: translate(texts.goalTypeRetirementLabel), disabled: isEditing },
        ]}
        onChange={(type) => resetForm({ values: { ...empty, type: type as GoalType } })}
      />
      <TextField
        name="name"
        label={translate(texts.nameLabel)}
        placeholder={translate(texts.namePlaceholder)}
        maxLength={40}
        required
      />
      <MoneyField name="targetAmount" label={translate(texts.amountLabel)} required />
      {values.type === GoalType.Retirement ? <RetirementGoalFields /> : <SavingsGoalDateFields />}
      <PercentField
        name="rateOfReturn"
        label={translate(texts.expectedRateReturnLabel)}
        placeholder={translate(texts.expectedRateReturnPlaceholder)}
      />
    </>
  );
}
