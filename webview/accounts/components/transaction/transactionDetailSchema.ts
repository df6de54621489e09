/*
 * Builds the validation of the detail form in two steps. detailRulesOf notes what the transaction
 * held and what may be edited, and createTransactionDetailSchema turns that and the current number
 * of rows into a schema.
 */
import { isEnabled } from '@/core/settings';
import { schema } from '@/ui-kit/validation';
import type { TransactionRecord } from '../../state/transactionRecords';
import { addTransactionTexts, transactionDetailTexts } from '../../transactionTexts';

interface DetailRules {
  /** An unchanged name always passes, whatever signs it holds. */
  originalName?: string;
  /** Likewise; banks write memos, too. */
  originalMemo?: string;
  nameRequired: boolean;
  /** Rows that cannot be edited are nobody's to correct. */
  canEditCategories: boolean;
  /**
   * A transaction that had a category must keep one. One that had none may be saved with its
   * single row left empty.
   */
  hadCategories: boolean;
}

export const detailRulesOf = ({ name, memo, categories }: TransactionRecord, isRenamable: boolean): DetailRules => ({
  originalName: name,
  originalMemo: memo,
  nameRequired: isRenamable,
  canEditCategories:
    isEnabled('settings.categorization.enabled') && isEnabled('settings.categorization.modifications.enabled'),
  hadCategories: Boolean(categories?.length),
});

/**
 * The id may be a number or a string, so it is tested for null and the empty string by hand.
 */
function createRowSchema(isSplit: boolean, isRequired: boolean) {
  const { category, amount, split } = transactionDetailTexts.validation;
  const id = schema.mixed().nullable();
  const amountSchema = schema.number().nullable();
  return schema.object({
    id: isRequired ? id.test('category', category, (value) => value != null && value !== '') : id,
    // A single category carries the whole amount, whatever it is.
    amount: isSplit ? amountSchema.typeError(amount).required(amount).min(0.01, split.min) : amountSchema,
  });
}

export function createTransactionDetailSchema(rules: DetailRules, rowCount: number) {
  const name = schema.string().textFieldPattern({ ignoredValues: [rules.originalName] });
  // Two rows or more each need a category and at least 0.01; a single row has no minimum, so a
  // zero or negative total passes.
  const isSplit = rowCount > 1;
  return schema.object({
    name: rules.nameRequired ? name.required(addTransactionTexts.validate.name) : name.nullable(),
    memo: schema.string().nullable().textFieldPattern({ ignoredValues: [rules.originalMemo] }),
    ...(rules.canEditCategories && {
      categories: schema.array().of(createRowSchema(isSplit, isSplit || rules.hadCategories)),
    }),
  });
}
