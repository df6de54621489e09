/*
 * Supplies the wording of the form for an international wire recipient. Headings and the choice of
 * intermediary have fixed keys, while the texts of a field are found by its name, so one set of
 * functions serves them all.
 */
import { translate, translateTextTable } from '@/core/l10n';

export const intlWireRecipientL10n = translateTextTable({
  formHeading: 'add.intlWireRecipient.formHeading',
  recipientInfoHeading: 'add.intlWireRecipient.infoHeading',
  recipientBankInfoHeading: 'add.intlWireRecipient.bankInfoHeading',
  save: 'add.intlWireRecipient.submitBtn',
  intermediaryLabel: 'add.intlWireRecipient.intermediaryLabel',
  intermediaryDescription: 'add.intlWireRecipient.intermediaryDescription',
  intermediaryDomesticOption: 'add.intlWireRecipient.intermediaryType.domestic',
  intermediaryIntlOption: 'add.intlWireRecipient.intermediaryType.international',
  // The name stands in the middle of the key with its case kept: "city" gives
  // "add.intlWireRecipient.cityLabel". The functions below differ only in the ending, so a new
  // field needs a text for each ending that is asked of it.
  label: (field: string) => translate(`add.intlWireRecipient.${field}Label`),
  placeholder: (field: string) => translate(`add.intlWireRecipient.${field}Placeholder`),
  required: (field: string) => translate(`add.intlWireRecipient.${field}Required`),
  range: (field: string) => translate(`add.intlWireRecipient.${field}Range`),
  length: (field: string) => translate(`add.intlWireRecipient.${field}Length`),
  invalid: (field: string) => translate(`add.intlWireRecipient.${field}Invalid`),
});
