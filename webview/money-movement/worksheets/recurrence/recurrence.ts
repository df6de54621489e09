import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';

const isWage = ({ source, destination }: WorksheetItemView): boolean =>
  source?.profileType === 'BUSINESS' && destination.type === 'PERSON' && destination.transferMethod === 'ACH';

/** Wages can repeat as soon as each has its account. Of what the bank keeps, only a template can still become a series. */
export const canRepeat = ({ id, template, recurring, items }: WorksheetView): boolean =>
  items.length > 0 && items.every(isWage) && (id === undefined || Boolean(template || recurring));

/** The last day comes before the first. */
export const endsTooEarly = ({ recurringModel, items }: WorksheetView): boolean =>
  Boolean(recurringModel?.endDate && recurringModel.endDate < (items.find(({ status }) => status !== 'SCHEDULED')?.date ?? ''));

export const isRecurringModelValid = (worksheet: WorksheetView): boolean =>
  !worksheet.recurring || (Boolean(worksheet.recurringModel) && !endsTooEarly(worksheet));
