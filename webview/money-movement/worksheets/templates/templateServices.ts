import type { DefaultWorksheetQuery, Worksheet, WorksheetItem } from '@/api/money-movement';
import { SplitType, TransferMethod, WorksheetSplitAttribute, WorksheetStatus } from '@/api/money-movement-values';
import { isMissing } from '@/core/rest';
import { moneyMovementApi as api } from '../../services/moneyMovementApi';
import { readProviderProp } from '../../state/providerProps';
import { toWorksheetView, type WorksheetItemView, type WorksheetView } from '../model/worksheetView';

/** A template keeps how the pay is shared, since its amount may still be open. */
function toSplitAttributes(item: WorksheetItemView): WorksheetItem['attributes'] {
  const { splitType = SplitType.Amount, splitPercent, secondarySplitAmount } = item;
  const part = splitType === SplitType.Percent ? splitPercent : secondarySplitAmount;
  if (!part) return [];
  const name = splitType === SplitType.Percent ? WorksheetSplitAttribute.SplitPercent : WorksheetSplitAttribute.SplitAmount;
  return [
    { name, value: String(part) },
    { name: WorksheetSplitAttribute.SplitType, value: splitType },
  ];
}

const toTemplateItem = (item: WorksheetItemView, isNew: boolean): WorksheetItem => ({
  id: isNew ? undefined : item.id,
  amount: item.amount,
  secondarySplitAmount: item.amount ? item.secondarySplitAmount : undefined,
  attributes: toSplitAttributes(item),
  scheduledDate: item.date,
  // Who has no usual account yet is kept without one.
  ...(item.source && { source: { id: item.source.id } }),
  destination: { id: item.destination.id },
  memo: item.memo,
});

/** Keeps all lines as they stand: over the template of that number or, without one, as a new template. */
export async function saveWorksheetTemplate(worksheet: WorksheetView): Promise<WorksheetView> {
  const { id, name, destinationType, provider, description, items } = worksheet;
  const body: Worksheet = {
    template: true,
    id,
    name,
    destinationType,
    provider,
    description: description || undefined,
    items: items.map((item) => toTemplateItem(item, id === undefined)),
  };
  if (id !== undefined) return toWorksheetView((await api.updateWorksheet(id, body)).data);
  const { data } = await api.createWorksheet(body);
  const chosen = new Map(items.map(({ destination, date }) => [destination.id, date]));
  return toWorksheetView({
    ...data,
    // The customer goes on with the dates that he has chosen, whatever the bank has made of them.
    items: data.items?.map((item) => ({ ...item, scheduledDate: chosen.get(String(item.destination?.id)) ?? item.scheduledDate })),
  });
}

/** Tells whether the template stays until somebody has approved that it goes. One that is gone already counts as deleted. */
export async function deleteWorksheetTemplate(id: number | string): Promise<boolean> {
  try {
    return isWaiting((await api.deleteWorksheet(id)).data);
  } catch (error) {
    if (isMissing(error)) return false;
    throw error;
  }
}

export const isWaiting = ({ status }: Pick<Worksheet, 'status'>): boolean => status === WorksheetStatus.Approval;

/** The batch that the bank makes of all payees of a kind. */
export const fetchDefaultWorksheet = async (kind: DefaultWorksheetQuery): Promise<WorksheetView> =>
  toWorksheetView((await api.getDefaultWorksheet(kind)).data);

/** A batch of which the bank has refused payments is over: nothing can be kept in its place, and nothing of it deleted. */
export const isExistingWorksheet = ({ id, status }: WorksheetView): boolean => id !== undefined && status !== WorksheetStatus.Error;

/** Some banks let companies make new templates only. */
export const canSaveWorksheetTemplate = (worksheet: WorksheetView): boolean =>
  isExistingWorksheet(worksheet) &&
  (worksheet.provider?.transferMethod !== TransferMethod.Ach || readProviderProp(TransferMethod.Ach, 'existingTemplateSaveAllowed', true));
