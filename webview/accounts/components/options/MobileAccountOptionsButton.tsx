/*
 * Shows the account options on phones as an icon button that opens a sheet, and holds whether that
 * sheet is open.
 */
import { Ellipsis } from 'lucide-react';
import { useState } from 'react';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { accountCommonTexts } from '../../accountTexts';
import { MobileAccountOptionsDrawer } from './MobileAccountOptionsDrawer';
import { isAddAccountEnabled, type AccountOptionsProps } from './useAccountOptions';

export function MobileAccountOptionsButton(props: AccountOptionsProps) {
  const [isOpen, setOpen] = useState(false);
  // The sheet stays mounted while closed and follows isOpen. The passed props are spread first, so
  // the open state and the close handler set here win.
  return (
    <>
      <IconButton
        text
        className={isAddAccountEnabled() ? 'with-add-account' : undefined}
        aria-label={accountCommonTexts.accountOptionsBtn()}
        onClick={() => setOpen(true)}
      >
        {/* Extensions find the button by the second class. */}
        <Ellipsis size="1.5rem" className="mobile-account-options-button fa-ellipsis-h" aria-hidden />
      </IconButton>
      <MobileAccountOptionsDrawer {...props} isOpen={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}
