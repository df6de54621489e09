/** The body of every dialog carries this class while the dialog is open. */
export const modalWrapperClass = 'velto-modal-wrapper';

export const modalWrapperSelector = `.${modalWrapperClass}`;
