/*
 * Makes the dialogs that ask before a login step is left. Each constant is a function that holds
 * translation keys and looks the texts up when called, so every call gives a new object in the
 * language of its context.
 */
import { translate, type TransformerContext } from '../context';
import type { NativeConfirmDialog } from '../screen';

/**
 * The keys come in the shape of the finished dialog, with a key wherever a text will stand. A
 * dialog without a title key gets no title member, since spreading undefined adds nothing.
 */
const dialogBuilder =
  (keys: NativeConfirmDialog) =>
  (context: TransformerContext): NativeConfirmDialog => ({
    ...(keys.title && { title: translate(context, keys.title) }),
    message: translate(context, keys.message),
    cancel: translate(context, keys.cancel),
    confirm: translate(context, keys.confirm),
  });

/**
 * Shared by several dialogs, so each of their messages has to be a question to which yes means
 * confirm.
 */
const noOrYes = { cancel: 'credentials.mfa-enroll.btn.no', confirm: 'credentials.mfa-enroll.btn.yes' };

export const dialogForPasswordChangeRequired = dialogBuilder({ message: 'password.required.cancel.text', ...noOrYes });

export const dialogForNewMFAEnrollment = dialogBuilder({
  title: 'credentials.mfa-enroll.header',
  message: 'credentials.mfa-enroll.text',
  ...noOrYes,
});

export const dialogForNewMFAPasswordQuestion = dialogBuilder({
  title: 'mfa-enroll.mfa-question.cancel.header',
  message: 'mfa-enroll.mfa-question.cancel.body',
  ...noOrYes,
});

export const dialogForMFAEnrollAnother = dialogBuilder({
  title: 'credentials.mfa-confirmation.modal.title',
  message: 'credentials.mfa-confirmation.modal.text',
  cancel: 'credentials.mfa-confirmation.modal.btn.no',
  confirm: 'credentials.mfa-confirmation.modal.btn.yes',
});

export const dialogForLoginInfoUpdateCancelation = dialogBuilder({
  title: 'credentials.firstTimeLogin.cancel.title',
  message: 'credentials.firstTimeLogin.cancel.text',
  cancel: 'credentials.firstTimeLogin.cancel.btn.no',
  confirm: 'credentials.firstTimeLogin.cancel.btn.yes',
});
