/*
 * Writes a byte count as KB or MB, in steps of 1000.
 */
import { formatNumber } from '@/ui-kit/format';

const KILOBYTE = 1000;

/** "12 KB", "4.5 MB". */
export function formatFileSize(bytes: number): string {
  // Rounded up: 1 byte gives 1 KB, and 999,001 bytes give 1000 KB.
  if (bytes < KILOBYTE ** 2) return `${formatNumber(Math.ceil(bytes / KILOBYTE), { decimalPlaces: 0 })} KB`;
  const megabytes = bytes / KILOBYTE ** 2;
  return `${formatNumber(megabytes, { decimalPlaces: Number.isInteger(megabytes) ? 0 : 1 })} MB`;
}
