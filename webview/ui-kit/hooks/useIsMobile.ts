import { useMediaQuery } from '@/core/browser/useMediaQuery';
import { mediaQueryConditions } from '@/core/theme/breakpoints';

/** Phone width, not the native app: that is `isMobileApp`. */
export const useIsMobile = (): boolean => useMediaQuery(mediaQueryConditions.md.max);
