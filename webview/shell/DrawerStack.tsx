import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { closeDrawer, getDrawerItems, type DrawerItem } from '@/core/drawer';
import { Drawer } from '@/ui-kit/overlays/Drawer';

/** The time a drawer takes to slide out. */
const CLOSING_TIME = 400;

function StackedDrawer({ id, component: Content, className }: DrawerItem) {
  const dispatch = useDispatch();
  const [isOpen, setIsOpen] = useState(true);
  const close = useCallback(() => setIsOpen(false), []);

  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => dispatch(closeDrawer(id)), CLOSING_TIME);
    return () => clearTimeout(timer);
  }, [isOpen, id, dispatch]);

  return (
    <Drawer isOpen={isOpen} onClose={close} className={className}>
      <Content done={close} />
    </Drawer>
  );
}

/** The drawers that screens have opened with `openDrawerThrottled`, one above the other. */
export default function DrawerStack() {
  return useSelector(getDrawerItems).map((item) => <StackedDrawer key={item.id} {...item} />);
}
