/*
 * Pairs a teller with a hook under one name, `snapshot:changed`.
 */
import { createChange } from '@/ui-kit/hooks/createChange';

export const [tellSnapshotChange, useSnapshotChanges] = createChange('snapshot:changed');
