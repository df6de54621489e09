/*
 * Gives three statements per row while the theme's xl minimum-width query matches, otherwise two.
 */
import { useMediaQuery } from '@/core/browser/useMediaQuery';
import { mediaQueryConditions } from '@/core/theme';

export const useStatementsPerRow = (): number => (useMediaQuery(mediaQueryConditions.xl.min) ? 3 : 2);
