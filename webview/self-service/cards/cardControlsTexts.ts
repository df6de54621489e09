/*
 * Gathers the wording of the card controls in one table. An entry is either a plain translation
 * key, which is left to `translateTextTable`, or a function that calls `translate` with values
 * known only at the time of use, so callers read the first kind and call the second. Two helpers
 * build the values that several sentences share: `masked` for the card number and `callUs` for the
 * invitation to phone. The alert form, the block settings and the validation schemas take their
 * labels and messages from here, so renaming an entry touches them too.
 */
import { translate, translateTextTable } from '@/core/l10n';

/**
 * Both parts may be missing, and they are treated differently: without a name another sentence is
 * chosen, while a missing number only falls back to the default in `masked`.
 */
interface CardName {
  signerName?: string;
  maskedCardNumber?: string;
}

/**
 * Wraps the number in the parameter object that `translate` takes, under the placeholder name the
 * sentences use. The default steps in for a missing number, so undefined never gets as far as the
 * translation.
 */
const masked = (maskedCardNumber = '') => ({ maskedCardNumber });

/** Some cards come without a name or the number to call; a sentence with a hole in it helps nobody. */
const callUs = (phone?: string) => ({
  callUs: phone ? translate('cardControls.callUsAt', { phone }) : translate('cardControls.callUs'),
});

/** Every text of the card controls. */
export const cardControlsTexts = translateTextTable({
  lockCard: 'cardControls.lockCard',
  // A card without a name gets a sentence of its own, not the named one with a gap. With a name,
  // the first key receives `signerName` and `maskedCardNumber`; without one, or with an empty one,
  // the `.unnamed` key receives the number alone. A translation of the second key therefore cannot
  // mention the name.
  lockCardSuccess: ({ signerName, maskedCardNumber }: CardName) =>
    signerName
      ? translate('cardControls.lockCardSuccess', { signerName, ...masked(maskedCardNumber) })
      : translate('cardControls.lockCardSuccess.unnamed', masked(maskedCardNumber)),
  // Makes the same choice as `lockCardSuccess`, with its own pair of keys. Both keys of the pair
  // have to exist in a language, since the card decides at run time which one is used.
  unlockCardSuccess: ({ signerName, maskedCardNumber }: CardName) =>
    signerName
      ? translate('cardControls.unlockCardSuccess', { signerName, ...masked(maskedCardNumber) })
      : translate('cardControls.unlockCardSuccess.unnamed', masked(maskedCardNumber)),
  /** Where the customer can see whether a change has been made. */
  place: 'cardControls.place',
  loadingFailed: 'cards.failed',

  actionsHeader: 'cardControls.actionsHeader',
  // The date goes into the sentence exactly as it is passed, so the caller has to format it for
  // the customer beforehand.
  availableFundsDate: (availableAsOfDate: string) => translate('cardControls.availableFundsDate', { availableAsOfDate }),
  cashLimit: 'cardControls.cashLimit',
  lockCardInfo: 'cardControls.lockCardInfo',
  lockCardInfoHelp: 'cardControls.lockCardInfoHelp',
  managementHeader: 'cardControls.managementHeader',
  spendLimit: 'cardControls.spendLimit',
  viewTransactions: 'cardControls.viewTransactions',

  replaceCardCancelButton: 'cardControls.replaceCardCancelButton',
  replaceCardCancelCardButton: 'cardControls.replaceCardCancelCardButton',
  replaceCardCancelCardDoneButton: 'cardControls.replaceCardCancelCardDoneButton',
  replaceCardDeliveryMethod: 'cardControls.replaceCardDeliveryMethod',
  replaceCardDeliveryMethodBranch: 'cardControls.replaceCardDeliveryMethodBranch',
  replaceCardDeliveryMethodBranchInfo: 'cardControls.replaceCardDeliveryMethodBranchInfo',
  replaceCardDeliveryMethodError: 'cardControls.replaceCardDeliveryMethodError',
  replaceCardDeliveryMethodHome: 'cardControls.replaceCardDeliveryMethodHome',
  replaceCardDeliveryMethodHomeAddress: 'cardControls.replaceCardDeliveryMethodHomeAddress',
  replaceCardDeliveryMethodHomeAddressError: 'cardControls.replaceCardDeliveryMethodHomeAddressError',
  replaceCardDeliveryMethodHomeWrongAddress: 'cardControls.replaceCardDeliveryMethodHomeWrongAddress',
  // Two translations are nested here. `callUs` first picks and translates a phrase, with the phone
  // number if there is one and a general one if not; that finished phrase then fills the `callUs`
  // placeholder of this sentence. Word order and grammar have to work with both phrases.
  replaceCardFraudCancelCard: (phone?: string) => translate('cardControls.replaceCardFraudCancelCard', callUs(phone)),
  // Takes the bare number, unlike the lock texts, which take an object with the name as well.
  replaceCardFraudCancelSuccess: (number?: string) => translate('cardControls.replaceCardFraudCancelSuccess', masked(number)),
  // The argument is called `number`, but `masked` passes it on as `maskedCardNumber`, and that is
  // the placeholder a translation has to use.
  replaceCardFraudCannotOrder: (number?: string) => translate('cardControls.replaceCardFraudCannotOrder', masked(number)),
  replaceCardFraudOption: 'cardControls.replaceCardFraudOption',
  replaceCardFraudOrNot: 'cardControls.replaceCardFraudOrNot',
  replaceCardFraudOrNotError: 'cardControls.replaceCardFraudOrNotError',
  // The phone number is no parameter of this sentence, only part of the phrase in `callUs`: a
  // `phone` placeholder written into this translation would get no value.
  replaceCardFraudRequestNewInfo: (phone?: string) => translate('cardControls.replaceCardFraudRequestNewInfo', callUs(phone)),
  replaceCardFraudThankYou: 'cardControls.replaceCardFraudThankYou',
  replaceCardNextButton: 'cardControls.replaceCardNextButton',
  replaceCardNotFraudCancelButton: 'cardControls.replaceCardNotFraudCancelButton',
  // May be called without a phone number; the sentence is then completed by the general phrase
  // from `cardControls.callUs`.
  replaceCardNotFraudCardDamaged: (phone?: string) => translate('cardControls.replaceCardNotFraudCardDamaged', callUs(phone)),
  replaceCardNotFraudOption: 'cardControls.replaceCardNotFraudOption',
  replaceCardNotFraudReplaceSuccess: 'cardControls.replaceCardNotFraudReplaceSuccess',
  // Goes with the plain text `replaceCardNotFraudReplaceSuccess` above. Only this one depends on
  // the phone number, so only this one has to be called as a function.
  replaceCardNotFraudReplaceSuccessInfo: (phone?: string) =>
    translate('cardControls.replaceCardNotFraudReplaceSuccessInfo', callUs(phone)),
  replaceCardNotFraudSubmitButton: 'cardControls.replaceCardNotFraudSubmitButton',
  replaceCardNotFraudThankYou: 'cardControls.replaceCardNotFraudThankYou',
  // The number is optional here too, so the question can be put together even for a card that came
  // without one.
  replaceCardNotFraudWhatHappened: (number?: string) => translate('cardControls.replaceCardNotFraudWhatHappened', masked(number)),
  replaceCardNumber: 'cardControls.replaceCardNumber',
  replaceCardNumberError: 'cardControls.replaceCardNumberError',
  replaceCardReason: 'cardControls.replaceCardReason',
  replaceCardReasonError: 'cardControls.replaceCardReasonError',
  replaceCardReasonLost: 'cardControls.replaceCardReasonLost',
  replaceCardReasonOther: 'cardControls.replaceCardReasonOther',
  replaceCardReasonStolen: 'cardControls.replaceCardReasonStolen',
  replaceCardReplaceDoneButton: 'cardControls.replaceCardReplaceDoneButton',
  replaceCardSelectCard: 'cardControls.replaceCardSelectCard',
  replaceCardSubtitle: 'cardControls.replaceCardSubtitle',
  replaceCardTitle: 'cardControls.replaceCardTitle',

  manageCardAlerts: 'cardControls.manageCardAlerts',
  cardAlertHeader: 'cardControls.cardAlertHeader',
  cardAlertSelect: 'cardControls.cardAlertSelect',
  cardAlertSelectNoneOption: 'cardControls.cardAlertSelectNoneOption',
  cardAlertSelectAllOption: 'cardControls.cardAlertSelectAllOption',
  cardAlertSelectCustomOption: 'cardControls.cardAlertSelectCustomOption',
  cardAlertSelectHelpNone: 'cardControls.cardAlertSelectHelpNone',
  cardAlertSelectHelpAll: 'cardControls.cardAlertSelectHelpAll',
  cardAlertSelectHelpCustom: 'cardControls.cardAlertSelectHelpCustom',
  cardAlertTransactionThresholdToggle: 'cardControls.cardAlertTransactionThresholdToggle',
  cardAlertTransactionThresholdInput: 'cardControls.cardAlertTransactionThresholdInput',
  cardAlertTransactionThresholdValidation: 'cardControls.cardAlertTransactionThresholdValidation',
  cardAlertTransactionThresholdRangeValidation: 'cardControls.cardAlertTransactionThresholdRangeValidation',
  cardAlertTransactionTypesToggle: 'cardControls.cardAlertTransactionTypesToggle',
  cardAlertTransactionTypesValidation: 'cardControls.cardAlertTransactionTypesValidation',
  cardAlertMerchantToggle: 'cardControls.cardAlertMerchantToggle',
  cardAlertMerchantTypesValidation: 'cardControls.cardAlertMerchantTypesValidation',
  cardAlertCancelButton: 'cardControls.cardAlertCancelButton',
  cardAlertSubmitButton: 'cardControls.cardAlertSubmitButton',
  cardAlertSuccess: 'cardControls.cardAlertSuccess',
  cardAlertPromptModalTitle: 'cardControls.cardAlertPromptModalTitle',
  cardAlertPromptModalText: 'cardControls.cardAlertPromptModalText',
  cardAlertPromptModalCancelButton: 'cardControls.cardAlertPromptModalCancelButton',
  cardAlertPromptModalConfirmButton: 'cardControls.cardAlertPromptModalConfirmButton',

  manageCardBlocks: 'cardControls.manageCardBlocks',
  cardBlockHeader: 'cardControls.cardBlockHeader',
  cardBlockTransactionTab: 'cardControls.cardBlockTransactionTab',
  cardBlockRegionTab: 'cardControls.cardBlockRegionTab',
  cardBlockTransactionThresholdToggle: 'cardControls.cardBlockTransactionThresholdToggle',
  cardBlockTransactionThresholdInput: 'cardControls.cardBlockTransactionThresholdInput',
  cardBlockTransactionThresholdValidation: 'cardControls.cardBlockTransactionThresholdValidation',
  cardBlockTransactionThresholdRangeValidation: 'cardControls.cardBlockTransactionThresholdRangeValidation',
  cardBlockTransactionTypesToggle: 'cardControls.cardBlockTransactionTypesToggle',
  cardBlockTransactionTypesValidation: 'cardControls.cardBlockTransactionTypesValidation',
  cardBlockMerchantAuthToggle: 'cardControls.cardBlockMerchantAuthToggle',
  cardBlockMerchantTypesValidation: 'cardControls.cardBlockMerchantTypesValidation',
  cardBlockRegionControlsToggle: 'cardControls.cardBlockRegionControlsToggle',
  cardBlockRegionRequiredValidation: 'cardControls.cardBlockRegionRequiredValidation',
  // The index is shown as it is passed, and nothing is added to it: a caller that counts from 0
  // has to add 1 for the first region to be labeled 1.
  cardBlockRegionLabel: (index: number) => translate('cardControls.cardBlockRegionLabel', { index }),
  cardBlockRegionMilesDefault: 'cardControls.cardBlockRegionMilesDefault',
  cardBlockRegionNameLabel: 'cardControls.cardBlockRegionNameLabel',
  cardBlockRegionNameValidation: 'cardControls.cardBlockRegionNameValidation',
  cardBlockRegionAddressLabel: 'cardControls.cardBlockRegionAddressLabel',
  cardBlockRegionAddressValidation: 'cardControls.cardBlockRegionAddressValidation',
  cardBlockRegionMilesLabel: 'cardControls.cardBlockRegionMilesLabel',
  cardBlockRegionMilesValidation: 'cardControls.cardBlockRegionMilesValidation',
  cardBlockRegionMilesRangeValidation: 'cardControls.cardBlockRegionMilesRangeValidation',
  cardBlockRegionNoMap: 'cardControls.cardBlockRegionNoMap',
  cardBlockAddRegionButton: 'cardControls.cardBlockAddRegionButton',
  cardBlockRemoveRegionButton: 'cardControls.cardBlockRemoveRegionButton',
  cardBlockCancelButton: 'cardControls.cardBlockCancelButton',
  cardBlockSubmitButton: 'cardControls.cardBlockSubmitButton',
  cardBlockSuccess: 'cardControls.cardBlockSuccess',
  cardBlockPromptModalTitle: 'cardControls.cardBlockPromptModalTitle',
  cardBlockPromptModalText: 'cardControls.cardBlockPromptModalText',
  cardBlockPromptModalCancelButton: 'cardControls.cardBlockPromptModalCancelButton',
  cardBlockPromptModalConfirmButton: 'cardControls.cardBlockPromptModalConfirmButton',
});
