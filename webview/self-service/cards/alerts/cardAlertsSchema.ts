/*
 * Builds the validation of the alert settings from the very values being checked, so the rules
 * follow the overall choice and each section's own values, which go to `sectionRule`.
 */
import { CardAlertSelection, type CardAlertSettings } from '@/api/card-accounts';
import { schema } from '@/ui-kit/validation';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { anyEnabled, sectionRule } from '../settingsRules';

/** The sections play a part only while the customer chooses for themselves. */
export const cardAlertsSchema = schema.lazy((values: CardAlertSettings) => {
  const { cardAlertsEnabled, transactionThresholdAlert, transactionTypeAlerts, merchantAlerts } = values;
  // An empty object schema asks nothing of the sections: a threshold left blank under Custom does
  // not hold up a save after a switch to All.
  if (cardAlertsEnabled !== CardAlertSelection.Custom) return schema.object({});
  // Where the threshold rule applies, 0.01 is the smallest amount that passes and 0 gets the range
  // text.
  return schema.object({
    transactionThresholdAlert: sectionRule(transactionThresholdAlert, {
      spendAmountThreshold: schema
        .number()
        .required(texts.cardAlertTransactionThresholdValidation)
        .min(0.01, texts.cardAlertTransactionThresholdRangeValidation),
    }),
    transactionTypeAlerts: sectionRule(transactionTypeAlerts, {
      transactionTypes: anyEnabled('transaction-type-alerts', texts.cardAlertTransactionTypesValidation),
    }),
    merchantAlerts: sectionRule(merchantAlerts, {
      merchantTypes: anyEnabled('merchant-alerts', texts.cardAlertMerchantTypesValidation),
    }),
  });
});
