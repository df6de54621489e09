/*
 * Rejects a period that ends before it begins, with the error on `endDate`. The dates are compared
 * as text, which gives the order of days only because year, month and day have fixed widths: "09"
 * sorts before "10", but "9" would not.
 */
import { schema } from '@/ui-kit/validation';
import { advancedSearchTexts } from './advancedSearchTexts';

interface Period {
  /** "YYYY-MM-DD". */
  startDate?: string | null;
  /**
   * May equal `startDate`, as a period of one day is valid.
   */
  endDate?: string | null;
  /**
   * When set, the order of the dates does not matter.
   */
  useLastExportDate?: boolean;
}

/** Nothing is found in a period that ends before it begins. */
export const isBackwards = ({ startDate, endDate, useLastExportDate }: Period): boolean =>
  Boolean(!useLastExportDate && startDate && endDate && startDate > endDate);

/**
 * Both dates are read from `parent`, the object under validation; if either is empty, the test
 * passes.
 */
export const periodSchema = schema.object({
  endDate: schema
    .string()
    .nullable()
    .test('order', advancedSearchTexts.wrongOrder, (_day, { parent }) => !isBackwards(parent as Period)),
});
