import { hasPermission } from '@/core/settings';

export const hasCryptoReadPermission = (): boolean => hasPermission('crypto.read');

/** Whether the customer sees anything of the area. */
export const useCryptoEnabled = (): boolean => hasCryptoReadPermission();
