import { useLayoutEffect } from 'react';
import { createPortal } from 'react-dom';
import { ScreenLoading } from '@/ui-kit/pages/ScreenLoading';
import { styleClass } from '@/ui-kit/style';

const cover = styleClass({ position: 'fixed', inset: 0, display: 'grid', placeItems: 'center', visibility: 'visible' });

/**
 * While the bank switches the profile, what is pressed under the former name could move the new one's money. So nothing
 * can be seen or pressed, pages, drawers and dialogs alike; all of it is still there if the bank refuses.
 */
export function ProfileSwitchCover() {
  useLayoutEffect(() => {
    document.body.style.visibility = 'hidden';
    return () => void (document.body.style.visibility = '');
  }, []);
  return createPortal(
    <div className={cover}>
      <ScreenLoading />
    </div>,
    document.body,
  );
}
