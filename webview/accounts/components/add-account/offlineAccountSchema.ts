/*
 * Joins the nickname and balance rules with a required numeric product; a missing and a
 * non-numeric one get the same message.
 */
import { schema } from '@/ui-kit/validation';
import { accountFormTexts } from '../../accountTexts';
import { balanceSchema, nicknameSchema } from '../details/accountSchemas';

export function getOfflineAccountSchema() {
  const required = accountFormTexts.validation.productRequired();
  return nicknameSchema()
    .concat(balanceSchema())
    .concat(schema.object({ product: schema.number().typeError(required).required(required) }));
}
