import { mediaQueryConditions } from '@/core/theme/breakpoints';
import { useMediaQuery } from './useMediaQuery';

/** Phone width, not the native app: that is `isMobileApp`. */
export const useIsMobile = (): boolean => useMediaQuery(mediaQueryConditions.md.max);
