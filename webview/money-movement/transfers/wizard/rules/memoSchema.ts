/*
 * Checks the memo and note at review, both as one memo text and as four separate lines.
 */
import { schema } from '@/ui-kit/validation';
import { memoNoteL10n } from '../../../texts/transferFormTexts';

const text = () => schema.string().nullable().textFieldPattern();

/** A wire's lines are read from the top: none stays empty above a filled one. */
export function getMemoLinesSchema(memoLength: number) {
  // Rounded down, so four full lines never exceed the whole: 142 gives 35 each, 140 together.
  const lineLength = Math.floor(memoLength / 4);
  const line = (below: string[]) => {
    // `below` names the lines underneath. With only memo3 filled, memo1 and memo2 are required and
    // memo4 may stay empty.
    const rule = text().max(lineLength);
    const isNeeded = (...lines: unknown[]) => lines.some(Boolean);
    return below.length ? rule.when(below, { is: isNeeded, then: (one) => one.required(memoNoteL10n.memoRequired) }) : rule;
  };
  return schema.object({
    memo: text().max(memoLength),
    memo1: line(['memo2', 'memo3', 'memo4']),
    memo2: line(['memo3', 'memo4']),
    memo3: line(['memo4']),
    memo4: line([]),
    note: text(),
  });
}
