/*
 * Draws the choice of how often an alert comes and, beneath it, the fields that say when within
 * that period. The chosen frequency is read from the form's values, so a new choice redraws the
 * second part. Those fields share the entries Freq1 to Freq4, whose meaning depends on the
 * frequency: Freq1 is a weekday for weekly alerts, a day for monthly ones and a month for annual
 * ones. PropertySelect writes what a choice in one field changes in the others.
 */
import { AlertFrequency, AlertPropertyName, type AlertSettingProperty } from '@/api/alerts';
import { translate } from '@/core/l10n';
import { useFormState } from '@/ui-kit/forms/formState';
import { alertManagementL10n as texts } from '../alertManagementL10n';
import { LAST_DAY, latestDay } from './alertPropertyRules';
import { PropertySelect } from './PropertySelect';

const { Frequency, Freq1, Freq2, Freq3, Freq4 } = AlertPropertyName;

interface PartProps {
  name: string;
  label?: string;
  readOnly?: boolean;
}

/**
 * Both ends are included: upTo(3) gives 1, 2 and 3, and upTo(28, 0) gives the 29 values from 0 to
 * 28.
 */
const upTo = (last: number, first = 1) => Array.from({ length: last - first + 1 }, (_, place) => first + place);

function DayOfMonthSelect({ label = texts.frequencyDayLabel, ...props }: PartProps) {
  const { values } = useFormState();
  // The value 0 is no day of the calendar but stands for the last day of the month, whichever that
  // is.
  const optionText = (day: number) => (day === LAST_DAY ? translate(texts.frequencyLastDayOption) : String(day));
  // The list ends at 28 if a semiannual or annual alert falls in February, otherwise at 30. A
  // semiannual alert that begins in August ends at 28, too, because its second month is February.
  return <PropertySelect {...props} label={label} options={upTo(latestDay(values), LAST_DAY)} optionText={optionText} />;
}

const MonthSelect = ({ label = texts.frequencyMonthLabel, ...props }: PartProps) => (
  <PropertySelect
    {...props}
    label={label}
    options={upTo(12)}
    optionText={(month) => translate(texts.frequencyMonthOfYearOption(month))}
  />
);

/**
 * The order counts: month 1 finds its text at index 0, and month 3 at index 2.
 */
const quarterTexts = [
  texts.frequencyFirstQuarterOption,
  texts.frequencySecondQuarterOption,
  texts.frequencyThirdQuarterOption,
];

const QuarterMonthSelect = ({ name }: PartProps) => (
  <PropertySelect
    name={name}
    label={texts.frequencyQuarterLabel}
    options={upTo(3)}
    optionText={(month) => translate(quarterTexts[month - 1]!)}
  />
);

/** From Sunday, which is 1. */
const WeekdaySelect = ({ name }: PartProps) => (
  <PropertySelect
    name={name}
    label={texts.frequencyWeekdayLabel}
    options={upTo(7)}
    optionText={(day) => translate(texts.frequencyWeekday(day))}
  />
);

/** When within its period the alert comes. */
function AlertFrequencyFields({ frequency }: { frequency: unknown }) {
  switch (frequency) {
    case AlertFrequency.Weekly:
      return <WeekdaySelect name={Freq1} />;
    case AlertFrequency.SemiMonthly:
      return (
        <>
          <DayOfMonthSelect name={Freq1} label={texts.frequencyFirstDayLabel} />
          <DayOfMonthSelect name={Freq2} label={texts.frequencySecondDayLabel} />
        </>
      );
    case AlertFrequency.Monthly:
      return <DayOfMonthSelect name={Freq1} />;
    case AlertFrequency.Quarterly:
      return (
        <>
          <QuarterMonthSelect name={Freq1} />
          <DayOfMonthSelect name={Freq2} />
        </>
      );
    // The second date is locked because it follows from the first. Choosing month 3 writes 9 into
    // Freq3, and the day in Freq2 is copied to Freq4.
    case AlertFrequency.SemiAnnually:
      return (
        <>
          <MonthSelect name={Freq1} label={texts.frequencyFirstMonthLabel} />
          <DayOfMonthSelect name={Freq2} />
          <MonthSelect readOnly name={Freq3} label={texts.frequencySecondMonthLabel} />
          <DayOfMonthSelect readOnly name={Freq4} />
        </>
      );
    case AlertFrequency.Annually:
      return (
        <>
          <MonthSelect name={Freq1} />
          <DayOfMonthSelect name={Freq2} />
        </>
      );
    // Other frequencies, Days among them, get no further fields here.
    default:
      return null;
  }
}

export function FrequencyPropertyField({ property }: { property: AlertSettingProperty }) {
  const { values } = useFormState();
  return (
    <>
      <PropertySelect
        name={property.name}
        label={texts.propertyLabel(property.name)}
        options={property.options ?? []}
        optionText={(frequency) => translate(texts.frequencyOption(frequency))}
        readOnly={property.readOnly}
      />
      <AlertFrequencyFields frequency={values[Frequency]} />
    </>
  );
}
