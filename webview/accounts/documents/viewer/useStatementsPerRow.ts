import { useMediaQueryMatch } from '@/core/browser/useMediaQueryMatch';
import { mediaQueryConditions } from '@/core/theme';

export const useStatementsPerRow = (): number => (useMediaQueryMatch(mediaQueryConditions.xl.min) ? 3 : 2);
