/*
 * Offers the wizard for a new alert, as a collapsible widget within the page or, in the mobile
 * layout, as a tile that opens a drawer. Both draw the same content and differ in what follows a
 * finished wizard: the drawer has to be closed, while the widget stays where it is.
 */
import { useState } from 'react';
import { BellPlus } from 'lucide-react';
import { translate } from '@/core/l10n';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { CollapsibleWidget } from '@/ui-kit/widgets/CollapsibleWidget';
import { alertManagementL10n as texts } from '../alertManagementL10n';
import { CreateAlertWizard } from './CreateAlertWizard';
import { ToolDrawer } from './ToolDrawer';
import { useNestedDrawer } from './useNestedDrawer';

const icon = <BellPlus aria-hidden />;

/** Offers to add an alert: in place, or on phones in a drawer. */
export function CreateAlertWidget() {
  const [isExpanded, setExpanded] = useState(true);
  // Asked for in both layouts, though only the mobile one uses it, because hooks must not depend
  // on the branch below.
  const drawer = useNestedDrawer();
  const title = translate(texts.createAlertTitle);
  // Without onComplete the wizard just goes back to its first step.
  const content = (onComplete?: () => void) => (
    <>
      <Text as="p">{translate(texts.createAlertDescription)}</Text>
      <Divider my={2} />
      <CreateAlertWizard onComplete={onComplete} />
    </>
  );
  // The hook stands in the condition itself, so it still runs at each drawing.
  if (!useIsMobile()) {
    return (
      <CollapsibleWidget
        className="create-alert-widget create-alert-expandable-widget-card"
        icon={icon}
        title={title}
        expanded={isExpanded}
        onExpand={() => setExpanded(!isExpanded)}
      >
        {content()}
      </CollapsibleWidget>
    );
  }
  return (
    <>
      <ActionTile className="create-alert-widget create-alert-widget-card" icon={icon} title={title} onClick={drawer.open} />
      <ToolDrawer
        className="create-alert-drawer"
        tool="create-alert"
        isOpen={drawer.isOpen}
        onClose={drawer.close}
        icon={icon}
        title={title}
      >
        {content(() => {
          // The wizard's own drawer is closed first, then what lies around it.
          drawer.close();
          drawer.closeAround();
        })}
      </ToolDrawer>
    </>
  );
}
