import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { translate } from '@/core/l10n/translate';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';

const PATIENCE = 1000;

/** Whoever can't see that something turns hears after a moment that the bank is still at work. */
export function BusyNotice() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  // Outside the button, whose name stays as it is, and of no weight in the row where that stands.
  return createPortal(
    <VisuallyHiddenText aria-live="polite">
      {isSlow && translate('common.content-loading', 'Content Loading...')}
    </VisuallyHiddenText>,
    document.body,
  );
}
