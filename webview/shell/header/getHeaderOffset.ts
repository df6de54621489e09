import { isMobileApp } from '@/core/bridge';
import { pxToRem } from '@/core/theme';

/** Where fixed content begins: below the header of phone-width browsers, at the top of the native app's view. */
export const getHeaderOffset = (): string | number => (isMobileApp() ? 0 : pxToRem(44));
