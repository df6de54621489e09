/*
 * Translates between the transfer's single memo text and the review form's fields, where a wire
 * has four lines. toMemoValues fills the form and fromMemoValues takes it back.
 */
import { TransferMethod } from '@/api/money-movement-values';
import type { TransferFormValues } from '../../../model/transferValues';
import { joinMemoLines, splitMemoLines } from '../../../model/wireMemo';
import { isFieldVisible } from '../../../state/providerProps';

export type MemoValues = Record<string, string>;

const LINES = ['memo1', 'memo2', 'memo3', 'memo4'];

/** What the review's form begins with: only what it shows. */
export function toMemoValues({ memo = '', note = '', recurring }: TransferFormValues, method: TransferMethod): MemoValues {
  const isVisible = (field: string) => isFieldVisible(method, 'transfer', field, recurring);
  // Other methods get no lines, so memo1 to memo4 begin as empty strings.
  const lines = method === TransferMethod.Fedwire ? splitMemoLines(memo, method) : [];
  return {
    ...(isVisible('memo') && { memo, ...Object.fromEntries(LINES.map((name, index) => [name, lines[index] ?? ''])) }),
    ...(isVisible('note') && { note }),
  };
}

/** Back into the transfer; a wire's lines are joined to one text. */
export function fromMemoValues(values: MemoValues, method: TransferMethod, hasLines: boolean): Partial<TransferFormValues> {
  // Empty lines are dropped before joining. Both keys are returned even for a field that wasn't
  // shown; its value is undefined then.
  const lines = LINES.map((name) => values[name]).filter((line) => line);
  const memo = hasLines && method === TransferMethod.Fedwire ? joinMemoLines(lines as string[], method) : values.memo;
  return { memo, note: values.note };
}
