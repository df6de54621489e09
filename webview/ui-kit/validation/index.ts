export { schema } from './schema';
export { registerValidators } from './registerValidators';
export type { SchemaLibrary } from './SchemaLibrary';
export type { TextFieldOptions } from './registerValidators';
export type { AddressMessages, AddressOptions } from './addressShape';
export type { CredentialOptions } from './checkCredential';
export {
  accountNumberPattern,
  ACH_ACCOUNT_NUMBER,
  achAccountNumberPattern,
  phonePattern,
  zipPattern,
} from './patterns';
export { defaultZelleRecipientNameRegex } from './defaultZelleRecipientNameRegex';
