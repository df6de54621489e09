/** Every dialog of the kit carries this class while it is open. */
export const modalWrapperClass = 'velto-modal-wrapper';

export const modalWrapperSelector = `.${modalWrapperClass}`;
