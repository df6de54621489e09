import { createElement } from 'react';
import { askEarly, installGlobalListeners } from '@/core/startup';
import { runWorkers } from '@/core/store';

async function showApp(): Promise<void> {
  try {
    const [{ renderApp }, { AppRoot }] = await Promise.all([
      import('@/core/startup/renderApp'),
      import('@/core/shell/AppRoot'),
    ]);
    renderApp(createElement(AppRoot));
  } catch (error) {
    console.debug('There was an error bootstrapping the app.', error);
    const heading = document.createElement('h1');
    heading.textContent = 'Error during app initialization.';
    document.getElementById('root')?.replaceChildren(heading);
  }
}

function startApp(): void {
  runWorkers([askEarly]);
  installGlobalListeners(() => void showApp());
}

startApp();
