import { dispatch } from '@/core/global';
import { removeGuards } from '@/core/navigation';
import { announceChange, getWebTheme } from '@/core/rest';
import { readSession } from '@/core/session';
import { setTheme, type PlatformTheme } from '@/core/theme';
import { applyPageMeta } from '@/core/theme/pageMeta';
import { loadThemeFonts } from '@/core/theme/webFonts';

async function takeCustomerTheme(): Promise<void> {
  const theme = await getWebTheme<PlatformTheme>();
  dispatch(setTheme(theme));
  applyPageMeta(theme);
  void loadThemeFonts(theme);
}

/** The customer is signed in: shows the bank's look for them and reads the session, which opens the application. */
export async function enterApplication(): Promise<void> {
  announceChange();
  // A step's guard would ask whether to leave, when the dashboard is where everyone wants to go.
  dispatch(removeGuards());
  try {
    await takeCustomerTheme();
  } catch (error) {
    // Nobody is kept out for want of a look; the one from the start serves as well.
    console.warn('The theme could not be read after signing in.', error instanceof Error ? error.message : '');
  }
  dispatch(readSession());
}
