export const accountNumberPattern = /^[0-9A-Za-z\-*#.]+$/;

/** The longest ACH account number, in characters. */
export const ACH_ACCOUNT_NUMBER = 17;

export const achAccountNumberPattern = new RegExp(`^[0-9A-Za-z\\-*#.]{1,${ACH_ACCOUNT_NUMBER}}$`);

export const phonePattern = /^[0-9]{10}$/;

export const zipPattern = /^[0-9]{5}(?:[0-9]{4})?$/;

// eslint-disable-next-line no-control-regex
export const usernameDefaultPattern = /^[^\u0000-\u001f\u0080-\u009f~`<>^|\\/"]+$/;

export const securityAnswerDefaultPattern = /^[A-Za-z0-9 ]+$/;

export const textFieldDefaultPattern = /^[^~`<>^|@+="\\/]+$/;

export const textFieldSlashPattern = /^[^~`<>^|@+="\\]+$/;
