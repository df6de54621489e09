import { schema } from '@/ui-kit/validation';
import { transactionListTexts } from '../../transactionTexts';

interface ExportPeriod {
  /** "YYYY-MM-DD". */
  startDate?: string | null;
  endDate?: string | null;
  useLastExportDate?: boolean;
}

/** A file of a period that ends before it begins would be empty. */
export const isBackwards = ({ startDate, endDate, useLastExportDate }: ExportPeriod): boolean =>
  Boolean(!useLastExportDate && startDate && endDate && startDate > endDate);

export const exportPeriodSchema = schema.object({
  endDate: schema
    .string()
    .nullable()
    .test('order', transactionListTexts.validate.dateRange.order, (_day, { parent }) => !isBackwards(parent as ExportPeriod)),
});
