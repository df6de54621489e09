/*
 * Tells TypeScript about the rules added to yup's schema classes, so that forms can chain them
 * like built-in ones. It has types only: the methods exist at run time once `registerValidators`
 * has run on the library in use. The imports also make this a module, without which `declare
 * module` would replace yup's typings instead of extending them.
 */
import type { AddressMessages, AddressOptions } from './addressShape';
import type { CredentialOptions } from './checkCredential';
import type { TextFieldOptions } from './registerValidators';

declare module 'yup' {
  // The type parameters repeat the library's own declarations, as merging asks for.
  interface StringSchema<
    TType extends Maybe<string> = string | undefined,
    TContext = AnyObject,
    TDefault = undefined,
    TFlags extends Flags = '',
  > {
    phone(message?: string): this;
    zip(message?: string): this;
    textFieldPattern(options?: TextFieldOptions, message?: string): this;
    accountNumber(message?: string): this;
    securityQuestionAnswer(options?: CredentialOptions, message?: string): this;
    usernamePattern(options?: CredentialOptions, message?: string): this;
    passwordPattern(options?: CredentialOptions, message?: string): this;
    /**
     * Compares with the sibling field named `field`; without a message the text names both fields.
     */
    equalTo(field: string, message?: string, options?: { caseInsensitive?: boolean }): this;
    notEqualTo(field: string, message?: string, options?: { caseInsensitive?: boolean }): this;
    conditionallyRequireField(message: string, ownName: string, otherNames: string[]): this;
    /**
     * A `condition` of false fails even a valid number, while null does not object. An empty
     * string fails unless `optional` is true.
     */
    routingNumber(message?: string, condition?: boolean | null, optional?: boolean): this;
    exists(field: string, message?: string, enabled?: boolean): this;
    taxIdNumber(message?: string): this;
  }
  interface DateSchema<
    TType extends Maybe<Date>,
    TContext = AnyObject,
    TDefault = undefined,
    TFlags extends Flags = '',
  > {
    dateFieldPattern(message?: string): this;
  }
  interface ObjectSchema<TIn extends Maybe<AnyObject>, TContext = AnyObject, TDefault = any, TFlags extends Flags = ''> {
    address(messages?: AddressMessages, options?: AddressOptions): this;
  }
}
