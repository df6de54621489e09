/*
 * Supplies the names of the two tabs and the validation of the block settings. `cardBlocksSchema`
 * takes the open tab and builds an object schema from the current values, with rules for that
 * tab's groups only. Each group goes through `sectionRule` together with its own values, and the
 * lists are tested for an enabled entry.
 */
import type { CardControlSettings, TripLocation } from '@/api/card-accounts';
import { schema } from '@/ui-kit/validation';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { anyEnabled, isAnyEnabled, sectionRule } from '../settingsRules';

/**
 * The constant and the type below share a name, so one import serves both as
 * `CardBlocksTab.Region` and as the type of a variable.
 */
export const CardBlocksTab = { Transaction: 'TRANSACTION', Region: 'REGION' } as const;
export type CardBlocksTab = (typeof CardBlocksTab)[keyof typeof CardBlocksTab];

/**
 * Lazy, so that each region in the list is judged by its own values. The radius is in miles, as in
 * the form: 1 and 2500 pass, 0.5 and 2501 get the range text. Latitude and longitude share one
 * text because the customer enters a single address for both.
 */
const region = schema.lazy((values: TripLocation) =>
  sectionRule(values, {
    name: schema.string().required(texts.cardBlockRegionNameValidation),
    latitude: schema.number().required(texts.cardBlockRegionAddressValidation),
    longitude: schema.number().required(texts.cardBlockRegionAddressValidation),
    radius: schema
      .number()
      .required(texts.cardBlockRegionMilesValidation)
      .min(1, texts.cardBlockRegionMilesRangeValidation)
      .max(2500, texts.cardBlockRegionMilesRangeValidation),
  }),
);

/** The other tab is as the bank holds it, and a complaint about it would show nowhere. */
export const cardBlocksSchema = (tab: CardBlocksTab) =>
  schema.lazy(
    ({ transactionThreshold, transactionTypeControls, merchantAuthControls, regionControls }: CardControlSettings) =>
      tab === CardBlocksTab.Region
        ? schema.object({
            regionControls: sectionRule(regionControls, {
              regions: schema.array().of(region).test('regions', texts.cardBlockRegionRequiredValidation, isAnyEnabled),
            }),
          })
        : schema.object({
            transactionThreshold: sectionRule(transactionThreshold, {
              spendAmountThreshold: schema
                .number()
                .required(texts.cardBlockTransactionThresholdValidation)
                .min(1, texts.cardBlockTransactionThresholdRangeValidation)
                .max(100_000, texts.cardBlockTransactionThresholdRangeValidation),
            }),
            transactionTypeControls: sectionRule(transactionTypeControls, {
              transactionTypes: anyEnabled('transaction-types', texts.cardBlockTransactionTypesValidation),
            }),
            merchantAuthControls: sectionRule(merchantAuthControls, {
              merchantTypes: anyEnabled('merchant-types', texts.cardBlockMerchantTypesValidation),
            }),
          }),
  );
