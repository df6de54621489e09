import type { MouseEvent } from 'react';
import { reloadPage } from '@/core/browser/reloadPage';

function tryAgain({ currentTarget }: MouseEvent<HTMLButtonElement>) {
  currentTarget.disabled = true;
  void reloadPage();
}

/**
 * Texts and theme may be what is missing, so this needs neither: its look is the host page's, which says the same where
 * the code is missing. The native app has no reload of its own.
 */
export function StartFailure() {
  return (
    <div role="alert" className="start-failure">
      <h1>Error during app initialization.</h1>
      <button type="button" onClick={tryAgain}>
        Try again
      </button>
    </div>
  );
}
