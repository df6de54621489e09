/*
 * Pairs a function that tells of a change with a hook, both under 'users:changed'.
 */
import { createChange } from '@/ui-kit/hooks/createChange';

export const [tellUserChange, useUserChanges] = createChange('users:changed');
