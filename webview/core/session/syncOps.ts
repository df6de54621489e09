/**
 * Tells whether account synchronisations still run, by flattening the groups of all profiles into
 * one list.
 */
export interface SyncOperation {
  status: string;
  [member: string]: unknown;
}

/** The account synchronisations of one profile. */
export interface SyncOp {
  profileId: number;
  syncOps: SyncOperation[];
}

/**
 * An unknown status counts as pending too; a failed operation is finished.
 */
export const isSyncOpPending = ({ status }: SyncOperation): boolean =>
  status !== 'COMPLETE_SUCCESS' && status !== 'COMPLETE_ERROR';

export const flattenSyncOps = (groups: SyncOp[] = []): SyncOperation[] =>
  groups.flatMap((group) => group.syncOps ?? []);

export const hasPendingSyncOps = (groups?: SyncOp[]): boolean => flattenSyncOps(groups).some(isSyncOpPending);
