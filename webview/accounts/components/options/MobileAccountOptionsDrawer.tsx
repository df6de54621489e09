/*
 * Lists the account options as buttons in a sheet and renders the drawers they open beside it.
 * Choosing an entry leaves the sheet open underneath.
 */
import { Button } from '@/ui-kit/buttons/Button';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { styleClass } from '@/ui-kit/style';
import { useAccountOptions, type AccountOptionsProps } from './useAccountOptions';

interface MobileAccountOptionsDrawerProps extends AccountOptionsProps {
  isOpen: boolean;
  onClose: () => void;
  allowClose?: boolean;
}

const entry = styleClass({ justifyContent: 'flex-start', marginBottom: '0.5rem' });

/** The sheet goes together with any drawer that was opened from it. */
export function MobileAccountOptionsDrawer({ isOpen, onClose, allowClose, ...props }: MobileAccountOptionsDrawerProps) {
  // The hook calls onClose when one of its drawers closes, which is how the sheet closes along
  // with it.
  const { options, choose, drawers } = useAccountOptions(props, onClose);
  // The drawers stand outside the sheet's own Drawer, so they aren't part of its content.
  return (
    <>
      <Drawer isOpen={isOpen} onClose={onClose} size="contain" className="mobile-account-options-drawer">
        <DrawerHeader title="accounts.options" allowClose={allowClose} />
        <DrawerContent>
          {options.map(({ id, text, icon }) => (
            <Button key={id} text block className={entry} onClick={() => choose(id)}>
              {icon}
              {text}
            </Button>
          ))}
        </DrawerContent>
      </Drawer>
      {drawers}
    </>
  );
}
