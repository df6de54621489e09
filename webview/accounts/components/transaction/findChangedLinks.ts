import type { TransactionRecord } from '../../state/transactionRecords';

interface ChangedLinks {
  /** The name or the first category differs. */
  isChanged: boolean;
  /** Where to find transactions of the old name. */
  rename?: string;
  /** Where to find transactions of the old category. */
  recategorise?: string;
}

/** A split transaction says nothing about others, so its categories lead nowhere. */
export function findChangedLinks(original: TransactionRecord, saved: TransactionRecord): ChangedLinks {
  const address = (rel: string) => saved.links?.find((link) => link.rel === rel)?.href;
  const isRenamed = original.name !== saved.name;
  const isRecategorised = original.categories?.[0]?.name !== saved.categories?.[0]?.name;
  return {
    isChanged: isRenamed || isRecategorised,
    rename: isRenamed ? address('renamingMatch') : undefined,
    recategorise:
      isRecategorised && original.categories?.length === 1 ? address('recategorizationMatch') : undefined,
  };
}
