import { isEnabled } from '@/core/settings';

/** Whether transactions show their categories. */
export const isCategorizationEnabled = (): boolean => isEnabled('settings.categorization.enabled');
