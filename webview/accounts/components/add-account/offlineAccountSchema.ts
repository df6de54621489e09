import { schema } from '@/ui-kit/validation';
import { accountFormTexts } from '../../accountTexts';
import { createBalanceSchema, createNicknameSchema } from '../details/accountSchemas';

export function getOfflineAccountSchema() {
  const required = accountFormTexts.validation.productRequired();
  return createNicknameSchema()
    .concat(createBalanceSchema())
    .concat(schema.object({ product: schema.number().typeError(required).required(required) }));
}
