/*
 * Reads the setting's main switch and, given a feature, that feature's too.
 */
import { isEnabled } from '@/core/settings';

const SETTING = 'settings.security.outOfBandVerification';

export const isOutOfBandEnabled = (feature?: string): boolean =>
  isEnabled(`${SETTING}.enabled`) && (!feature || isEnabled(`${SETTING}.${feature}.enabled`));
