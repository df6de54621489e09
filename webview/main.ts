import { createElement } from 'react';
import { isInForeignFrame } from '@/core/browser/isInForeignFrame';
import { dropForeignMessage } from '@/core/browser/queryParams';
import { isPartnerMode } from '@/core/rest/partnerMode';
import { runWorkers } from '@/core/store';
import { askEarly, installGlobalListeners, watchAppBootstrap } from './shell/startup';

async function showApp(): Promise<void> {
  try {
    const [{ renderApp }, { AppRoot }] = await Promise.all([
      import('./shell/startup/renderApp'),
      import('./shell/AppRoot'),
    ]);
    renderApp(createElement(AppRoot));
  } catch (error) {
    console.debug('There was an error bootstrapping the app.', error);
    const heading = document.createElement('h1');
    heading.textContent = 'Error during app initialization.';
    const retry = document.createElement('button');
    retry.textContent = 'Try again';
    retry.onclick = () => window.location.reload();
    document.getElementById('welcome')?.remove();
    document.getElementById('root')?.replaceChildren(heading, retry);
  }
}

function startApp(): void {
  // Another site could lead its visitors' clicks into the bank.
  if (isInForeignFrame() && !isPartnerMode()) return;
  dropForeignMessage();
  runWorkers([askEarly, watchAppBootstrap]);
  installGlobalListeners(() => void showApp());
}

// Not in one go with reading the code, or a slow phone could draw nothing for a quarter of a second.
setTimeout(startApp);
