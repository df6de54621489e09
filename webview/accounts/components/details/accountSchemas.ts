import { schema } from '@/ui-kit/validation';
import { accountFormTexts } from '../../accountTexts';

/** Also the limit of an account entered by hand. */
export const ACCOUNT_NAME_MAX_LENGTH = 70;
const BALANCE_MAX = 999_999_999.99;

export const nicknameSchema = () =>
  schema.object({
    nickname: schema.string().required(accountFormTexts.validation.nicknameRequired()).textFieldPattern(),
  });

/** Debts are balances below zero, so there is no lower limit. */
export const balanceSchema = () => {
  const required = accountFormTexts.validation.balanceRequired();
  return schema.object({
    balance: schema
      .number()
      .typeError(required)
      .required(required)
      .max(BALANCE_MAX, accountFormTexts.validation.balanceRangeMax()),
  });
};
