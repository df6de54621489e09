/*
 * Creates the shared pair for card changes, under one name.
 */
import { createChange } from '@/ui-kit/hooks/createChange';

export const [tellCardChange, useCardChanges] = createChange('cards:changed');
