import { translate } from '@/core/l10n';

/** Read when they are shown: the texts may arrive after this module. */
export const legalL10n = {
  get closeBtn() {
    return translate('legal.btn.close');
  },
  get viewDisclosure() {
    return translate('legal.view.disclosure.btn');
  },
  get openDisclosureMessage() {
    return translate('legal.open.disclosure.message');
  },
  get openDisclosureWarning() {
    return translate('legal.open.disclosure.warning');
  },
  get acceptDisclosureLabel() {
    return translate('legal.accept.disclosure.label');
  },
  get acceptDisclosureWarning() {
    return translate('legal.accept.disclosure.warning');
  },
};
