import { findById } from '../../model/recipient';
import type { WorksheetItemView, WorksheetView } from './worksheetView';

/** The bank books the whole batch at once: one account, one date and a description for all. */
export const requiresWorksheetGlobals = ({ meta }: WorksheetView): boolean =>
  Boolean(meta.singleSourceRequired && meta.singleDateRequired);

/** Still to be paid: the rest of the batch stays as it is. */
const isOpenItem = ({ status }: WorksheetItemView): boolean => status !== 'SCHEDULED';

/** The first day on which all that is still to be paid can be paid. */
export const getWorksheetLatestEarliestDate = ({ items }: WorksheetView, today = ''): string =>
  items
    .filter(isOpenItem)
    .reduce((latest, { earliestScheduleDate: earliest }) => (earliest && earliest > latest ? earliest : latest), today);

/** What all payments of such a batch share, as the lines hold it. */
export function getWorksheetGlobals({ items }: WorksheetView) {
  const open = items.filter(isOpenItem);
  return { globalSource: open.find(({ source }) => source)?.source?.id, globalDate: open.find(({ date }) => date)?.date };
}

/** The account and the date of the first payment become those of all; a day that is over for one of them is over for all. */
export function shareGlobals(worksheet: WorksheetView): WorksheetView {
  if (!requiresWorksheetGlobals(worksheet)) return worksheet;
  const { globalSource, globalDate } = getWorksheetGlobals(worksheet);
  const earliest = getWorksheetLatestEarliestDate(worksheet);
  const common = globalDate && (globalDate > earliest ? globalDate : earliest);
  return {
    ...worksheet,
    items: worksheet.items.map((item) =>
      isOpenItem(item) ? { ...item, date: common, source: findById(item.sourceOptions, globalSource) } : item,
    ),
  };
}

/** Letters, digits and blanks are all that the bank prints on a statement. */
const DESCRIPTION_PATTERN = /^[ 0-9a-zA-Z]+$/;

export type DescriptionMistake = 'required' | 'validation';

export function findDescriptionMistake(description = ''): DescriptionMistake | undefined {
  if (!description.trim()) return 'required';
  return DESCRIPTION_PATTERN.test(description) ? undefined : 'validation';
}

/** A description is asked for where the bank books the whole batch at once. */
export const isGlobalDescriptionValid = (worksheet: WorksheetView): boolean =>
  !requiresWorksheetGlobals(worksheet) || !findDescriptionMistake(worksheet.description);
