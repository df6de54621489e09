/*
 * Binds both names to the one key `crypto:traded`.
 */
import { createChange } from '@/ui-kit/hooks/createChange';

export const [tellTrade, useTrades] = createChange('crypto:traded');
