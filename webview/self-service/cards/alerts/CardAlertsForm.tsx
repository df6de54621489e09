/*
 * Draws the fields for a card's alert settings inside a form that a parent has to provide: the
 * values come from the surrounding form state, and nothing here loads or saves them. One select
 * holds the overall choice, and its current value picks both the help text and whether the
 * detailed sections are drawn. Those sections bind to nested values through dotted field names, so
 * the names have to match the shape of the settings.
 */
import { CardAlertSelection, type CardAlertSettings, type PaymentCard } from '@/api/card-accounts';
import { useFormState } from '@/ui-kit/forms/formState';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { CardName } from '../CardName';
import { SettingsSection } from '../SettingsSection';
import { SwitchList } from '../SwitchList';

/**
 * One table feeds both the options of the select and its help text, so a further choice needs its
 * `help` here as well.
 */
const selections = [
  { value: CardAlertSelection.None, label: texts.cardAlertSelectNoneOption, help: texts.cardAlertSelectHelpNone },
  { value: CardAlertSelection.All, label: texts.cardAlertSelectAllOption, help: texts.cardAlertSelectHelpAll },
  { value: CardAlertSelection.Custom, label: texts.cardAlertSelectCustomOption, help: texts.cardAlertSelectHelpCustom },
];

/**
 * The field in a section repeats the section's name as a prefix, as in `merchantAlerts` and
 * `merchantAlerts.merchantTypes`. Rename both together, and the key in `cardAlertsSchema` with
 * them.
 */
const CustomAlerts = () => (
  <>
    <Divider my={3} />
    <SettingsSection
      name="transactionThresholdAlert"
      part="transaction-alert-threshold"
      label={texts.cardAlertTransactionThresholdToggle}
    >
      <MoneyField
        name="transactionThresholdAlert.spendAmountThreshold"
        id="thresholdAmount"
        required
        label={texts.cardAlertTransactionThresholdInput}
      />
    </SettingsSection>
    <Divider my={3} />
    <SettingsSection
      name="transactionTypeAlerts"
      part="transaction-alert-types"
      label={texts.cardAlertTransactionTypesToggle}
      list="transactionTypes"
    >
      <SwitchList name="transactionTypeAlerts.transactionTypes" label="transactionTypeLabel" />
    </SettingsSection>
    <Divider my={3} />
    <SettingsSection
      name="merchantAlerts"
      part="merchant-alert"
      label={texts.cardAlertMerchantToggle}
      list="merchantTypes"
    >
      <SwitchList name="merchantAlerts.merchantTypes" label="merchantTypeLabel" />
    </SettingsSection>
  </>
);

export function CardAlertsForm({ card }: { card: PaymentCard }) {
  // Read from the form instead of being copied into local state, so the sections cannot disagree
  // with the select.
  const { cardAlertsEnabled } = useFormState<CardAlertSettings>().values;
  return (
    <div className="transaction-alerts-settings">
      <Text as="p">{texts.cardAlertHeader}</Text>
      <CardName card={card} />
      <SelectField
        name="cardAlertsEnabled"
        required
        label={texts.cardAlertSelect}
        options={selections}
        optionLabel="label"
        fieldValue="value"
        helperText={selections.find(({ value }) => value === cardAlertsEnabled)?.help}
      />
      {cardAlertsEnabled === CardAlertSelection.Custom && <CustomAlerts />}
    </div>
  );
}
