/*
 * Builds the validation rules for changing the username and the password; both ask for the current
 * password and for the new value twice. They are functions, so the messages are translated when a
 * schema is built.
 */
import { schema } from '@/ui-kit/validation';
import { securityTexts } from './securityTexts';

const { username, password, passwordRequired } = securityTexts;

const currentPassword = () => schema.string().required(passwordRequired());

/**
 * equalTo finds the other field by its name: 'newLoginId' has to stay the same as the key above
 * it.
 */
export const usernameChangeSchema = () =>
  schema.object({
    password: currentPassword(),
    newLoginId: schema.string().required(username.newRequired()).usernamePattern(),
    confirmNewLoginId: schema
      .string()
      .required(username.confirmRequired())
      .equalTo('newLoginId', username.validateConfirm()),
  });

export const passwordChangeSchema = () =>
  schema.object({
    password: currentPassword(),
    newPassword: schema.string().required(password.newRequired()).passwordPattern(),
    confirmNewPassword: schema
      .string()
      .required(password.confirmRequired())
      .equalTo('newPassword', password.validateConfirm()),
  });
