import type { TransferMethod } from '@/api/money-movement-values';
import { readProviderProp } from '../state/providerProps';

const LINES = 4;

export const getMemoMaxLength = (method?: TransferMethod): number =>
  method ? readProviderProp(method, 'attributes.memoMaxLength', 140) : 140;

/** A wire carries its memo in lines of equal length, one behind the other. */
const lineLength = (method?: TransferMethod): number => Math.max(Math.floor(getMemoMaxLength(method) / LINES), 1);

export function splitMemoLines(memo = '', method?: TransferMethod): string[] {
  const length = lineLength(method);
  const text = memo.padEnd(getMemoMaxLength(method));
  return Array.from({ length: Math.ceil(text.length / length) }, (_, line) =>
    text.slice(line * length, (line + 1) * length).trim(),
  );
}

export const joinMemoLines = (lines: readonly string[], method?: TransferMethod): string =>
  lines.map((line) => line.padEnd(lineLength(method))).join('');
