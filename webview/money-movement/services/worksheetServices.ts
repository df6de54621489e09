/*
 * Lists, opens and cancels the ACH batches a company pays its employees with. Search criteria
 * become query parameters, and the answer passes through `withPage`, which the transfer services
 * share. A single worksheet is turned into a view before it is handed on, while a cancellation
 * returns the bank's answer as it came.
 */
import { paymentFiles, type AchWorksheetPage } from '@/api/money-movement';
import { WorksheetStatus } from '@/api/money-movement-values';
import type { QueryParams } from '@/core/rest';
import { type DateValue, formatApiDate } from '@/ui-kit/format';
import { toWorksheetView, type WorksheetView } from '../worksheets/model/worksheetView';
import { moneyMovementApi as api } from './moneyMovementApi';
import { SortOrder, withPage } from './transferServices';

/** Batches that have still to go out. */
export const futureWorksheetStatuses: readonly WorksheetStatus[] = [
  WorksheetStatus.New,
  WorksheetStatus.Saved,
  WorksheetStatus.Approval,
  WorksheetStatus.Approved,
  WorksheetStatus.Scheduled,
  WorksheetStatus.PpdWaiting,
];

/**
 * A batch in progress already counts as past. No status stands in both groups, so one batch cannot
 * appear in both lists.
 */
export const pastWorksheetStatuses: readonly WorksheetStatus[] = [
  WorksheetStatus.Cancelled,
  WorksheetStatus.Rejected,
  WorksheetStatus.InProgress,
  WorksheetStatus.Complete,
  WorksheetStatus.Error,
];

export interface WorksheetCriteria {
  startDate?: DateValue;
  endDate?: DateValue;
  page?: number;
  /** Those to come, or those of the past. */
  future?: boolean;
  status?: readonly WorksheetStatus[];
  dateSortOrder?: SortOrder;
  /** Sent as it stands. */
  [field: string]: unknown;
}

/** A company's payments to its employees, batch by batch. */
export async function fetchAchWorksheets({
  startDate,
  endDate,
  page,
  future = false,
  status = [],
  dateSortOrder = SortOrder.Descending,
  ...others
}: WorksheetCriteria): Promise<AchWorksheetPage> {
  // Statuses named by the caller win over `future`. An empty list counts as none named and falls
  // back to a whole group, the past one by default.
  const statuses = status.length ? status : future ? futureWorksheetStatuses : pastWorksheetStatuses;
  // `others` is spread last, so a field passed under a name used here, such as `sort`, replaces
  // the built value. Dates that format to nothing become undefined, not empty text.
  const params = {
    page,
    startDate: formatApiDate(startDate) || undefined,
    endDate: formatApiDate(endDate) || undefined,
    transferMethod: 'ACH:PERSON',
    status: statuses.join(','),
    sort: [`scheduledDate,${dateSortOrder}`],
    ...others,
  };
  return withPage((await api.getActiveWorksheetsV4({ params: params as QueryParams })).data);
}

export const fetchWorksheet = async (id: number | string): Promise<WorksheetView> =>
  toWorksheetView((await api.getWorksheet(id)).data);

export const cancelWorksheetById = async (id: number | string): Promise<unknown> => (await api.cancelWorksheet(id)).data;

export const getWorksheetPdfUrl = paymentFiles.worksheetPdf;
