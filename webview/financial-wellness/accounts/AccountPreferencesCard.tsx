import { ListChecks } from 'lucide-react';
import { useState } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { CollapsibleWidget } from '@/ui-kit/widgets/CollapsibleWidget';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { wellnessText } from '../financialWellnessTexts';
import { AccountPreferencesWidget } from './AccountPreferencesWidget';

/** Chooses the accounts that count: in place, or on phones in a drawer. */
export function AccountPreferencesCard() {
  const isMobile = useIsMobile();
  const [isOpen, setOpen] = useState(false);
  const title = wellnessText('accountPreferencesTitle');
  const icon = <ListChecks size="1em" aria-hidden />;
  return (
    <div className="account-preferences-widget">
      {isMobile ? (
        <>
          <WidgetCard
            className="account-preferences-widget-card"
            color="callToAction"
            icon={icon}
            title={title}
            onClick={() => setOpen(true)}
          />
          <Drawer isOpen={isOpen} onClose={() => setOpen(false)} className="account-preferences-drawer">
            <DrawerHeader className="account-preferences-drawer-header" title={title} icon={ListChecks} />
            <DrawerContent className="account-preferences-drawer-content">
              <Card>
                <AccountPreferencesWidget />
              </Card>
            </DrawerContent>
          </Drawer>
        </>
      ) : (
        <CollapsibleWidget
          className="accounts-widget"
          icon={icon}
          title={title}
          color={isOpen ? undefined : 'callToAction'}
          expanded={isOpen}
          onExpand={() => setOpen(!isOpen)}
        >
          <AccountPreferencesWidget />
        </CollapsibleWidget>
      )}
    </div>
  );
}
