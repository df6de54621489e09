/*
 * Creates the pair that tells of changed activity and listens for it, joined by one name.
 */
import { createChange } from '@/ui-kit/hooks/createChange';

export const [tellActivityChange, useActivityChanges] = createChange('zelle:activity:changed');
