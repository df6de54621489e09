import { useMediaQueryMatch } from '@/core/browser/useMediaQueryMatch';
import { mediaQueryConditions } from '@/core/theme/breakpoints';

/** Phone width, not the native app: that is `isMobileApp`. */
export const useIsMobile = (): boolean => useMediaQueryMatch(mediaQueryConditions.md.max);
