/*
 * Turns the page's width and the theme held in the store into two layout choices.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { mediaQueryConditions } from '@/core/theme/breakpoints';
import { useMediaQuery } from './useMediaQuery';

export const useColumnCount = (): 2 | 3 => (useMediaQuery(mediaQueryConditions.xl.min) ? 3 : 2);

interface ThemeConfig {
  config?: { common?: { showAvatars?: boolean } };
}

/**
 * A theme that is not there yet, or lacks any level of this path, counts as false.
 */
export const useShowAvatars = (): boolean =>
  useSelector((state: RootState) => Boolean((state.theme as ThemeConfig | undefined)?.config?.common?.showAvatars));
