import { cleanup } from '@testing-library/react';
import { afterEach } from 'vitest';

// Components find the page global that the host page makes in a browser.
if (typeof window !== 'undefined') window.velto ??= { extensions: [] };

afterEach(() => {
  cleanup();
  if (typeof window === 'undefined') return;
  window.localStorage.clear();
  window.sessionStorage.clear();
});
