import { isAndroid, isMobileDevice, isTablet } from '@/core/bridge';
import type { PlatformTheme } from '@/core/theme';

/** The bank's largest text: 18 pixels on a screen 412 wide, in proportion on others. */
const LARGEST_FONT = 18;
const REFERENCE_WIDTH = 412;

/** Fixes the zoom on phones and tablets and, where the theme asks for it, limits the system's text size. */
export function applyMobileViewport(theme: PlatformTheme): void {
  if (!isMobileDevice() && !isTablet()) return;
  document
    .querySelector('meta[name="viewport"]')
    ?.setAttribute('content', 'width=device-width, initial-scale=1.0, maximum-scale=1.0');
  if (!theme.config?.common?.disableMobileFontScaling) return;

  const root = document.documentElement;
  const style = window.getComputedStyle(root);
  const size = parseFloat(style.fontSize);
  const cap = (parseFloat(style.width) * LARGEST_FONT) / REFERENCE_WIDTH;
  const limit = isAndroid() ? (cap * LARGEST_FONT) / size : cap;
  if (size > limit) root.style.setProperty('font-size', `${limit}px`, 'important');
}
