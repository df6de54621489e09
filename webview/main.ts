import { createElement } from 'react';
import { isInForeignFrame } from '@/core/browser/isInForeignFrame';
import { velto } from '@/core/global';
import { isPartnerMode } from '@/core/rest/partnerMode';
import { runWorkers } from '@/core/store';
import { askEarly, installGlobalListeners, watchAppBootstrap } from './shell/startup';

declare module '@/core/global' {
  interface VeltoGlobal {
    /** Of the host page, which needs it where this file gets lost. */
    tellStartFailure?: () => void;
  }
}

async function showApp(): Promise<void> {
  try {
    const [{ renderApp }, { AppRoot }] = await Promise.all([
      import('./shell/startup/renderApp'),
      import('./shell/AppRoot'),
    ]);
    renderApp(createElement(AppRoot));
  } catch (error) {
    console.debug('There was an error bootstrapping the app.', error);
    velto.tellStartFailure?.();
  }
}

function startApp(): void {
  // Another site could lead its visitors' clicks into the bank.
  if (isInForeignFrame() && !isPartnerMode()) return;
  runWorkers([askEarly, watchAppBootstrap]);
  installGlobalListeners(() => void showApp());
}

// Not in one go with reading the code, or a slow phone could draw nothing for a quarter of a second.
setTimeout(startApp);
