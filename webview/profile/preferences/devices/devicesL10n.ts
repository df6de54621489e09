/*
 * Supplies the texts for the device list and its dialogs, all under the `devices.` prefix. Each
 * leaf is a function, so a text is looked up when a component calls it and not when the module
 * loads. `question` turns one key stem into the five texts of a confirmation.
 */
import { translate, translateCode } from '@/core/l10n';

const text = (key: string) => () => translate(`devices.${key}`);

/** A switch with its question. */
const question = (key: string) => ({
  label: text(`${key}.label`),
  title: text(`${key}.title`),
  text: text(`${key}.text`),
  confirmBtn: text(`${key}.btn.confirm`),
  cancelBtn: text(`${key}.btn.cancel`),
});

export const devicesL10n = {
  heading: text('heading'),
  empty: text('empty'),
  unavailable: text('unavailable'),
  current: text('current'),
  // Hands over the raw type beside the key: `deviceType('tablet')` asks for `devices.type.tablet`
  // and passes `tablet` as the second argument.
  deviceType: (type: string) => translateCode(`devices.type.${type}`, type),
  close: text('btn.close'),
  label: { nickname: text('label.nickname'), lastLogin: text('label.last-login'), created: text('label.created') },
  snapshot: { enable: question('snapshot.enable'), disable: question('snapshot.disable') },
  biometric: {
    enable: { ...question('biometric.enable'), successMessage: text('biometric.enable.success') },
    disable: { ...question('biometric.disable'), successMessage: text('biometric.disable.success') },
  },
  remove: {
    label: text('remove.label'),
    title: text('remove.title'),
    text: text('remove.text'),
    confirmBtn: text('remove.btn.confirm'),
    cancelBtn: text('remove.btn.cancel'),
    success: text('remove.success'),
  },
};
