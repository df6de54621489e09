/*
 * Shows a tile that opens the wire drawer and, if the customer chooses to keep the wire that was
 * sent, a second drawer to save it as a template. On phones the surrounding sheet gives up its
 * hold on the focus before the wire drawer opens and takes it back when that reports done or
 * cancelled.
 */
import { Landmark } from 'lucide-react';
import { lazy, Suspense, useState } from 'react';
import type { WireTemplate } from '@/api/money-movement';
import { L10nBundle, useL10nBundle } from '@/core/l10n';
import { useHistory } from '@/core/router';
import { hasPermission } from '@/core/settings';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useDrawerContext } from '@/ui-kit/overlays/DrawerContext';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { wireTransferWidgetL10n } from '../../texts/wireTransferWidgetTexts';
import { openWireTransferDrawer, type TransferDrawerOptions } from '../openTransferWizard';

/**
 * `lazy` needs a default export, and the module has a named one.
 */
const WireTemplateDrawer = lazy(async () => ({
  default: (await import('../wire-templates/WireTemplateDrawer')).WireTemplateDrawer,
}));

const TEMPLATES = '/transfers/wire-templates';

interface WireTransferWidgetProps extends Omit<TransferDrawerOptions, 'type' | 'onCreateWireTemplate'> {
  /** On the page of the templates, which stays and reads them again. */
  reloadTemplates?: () => void;
  className?: string;
}

/** Sends a wire, and offers to keep it as a template. */
export function WireTransferWidget({ className, reloadTemplates, ...options }: WireTransferWidgetProps) {
  useL10nBundle(L10nBundle.WireTemplates);
  const history = useHistory();
  const isMobile = useIsMobile();
  // On phones the tile stands in a sheet, which lets the focus go to the drawer above it.
  const { setFocusTrapDisable, close } = useDrawerContext();
  // Kept apart from `isTemplateOpen`: the drawer's code is fetched only once there is a template,
  // and after that the drawer stays mounted and closes through `isOpen`.
  const [template, setTemplate] = useState<WireTemplate>();
  const [isTemplateOpen, setTemplateOpen] = useState(false);
  // Has to stay below the hooks, which React needs in the same order on each render.
  if (!hasPermission('money-movement.wire.create')) return null;

  const restoreFocus = () => isMobile && setFocusTrapDisable(false);
  const send = () => {
    if (isMobile) setFocusTrapDisable(true);
    return openWireTransferDrawer({
      ...options,
      // Comes after the spread of `options` and so replaces the caller's handler, which is why it
      // calls that one itself.
      onDone: () => {
        restoreFocus();
        options.onDone?.();
      },
      onCancel: () => {
        restoreFocus();
        options.onCancel?.();
      },
      onCreateWireTemplate: (sent) => {
        setTemplate(sent);
        setTemplateOpen(true);
      },
    });
  };
  const closeTemplate = () => {
    setTemplateOpen(false);
    // Its answer may have got lost.
    reloadTemplates?.();
  };
  // If the drawer was closed before the save was answered, the customer is left where they are and
  // only the list is read again. Otherwise the new template is shown: on the templates page by
  // closing the sheet above it, elsewhere by going to that page.
  const showTemplates = (wasOpen: boolean) => {
    if (!wasOpen) return reloadTemplates?.();
    closeTemplate();
    if (reloadTemplates) close();
    else history.push(TEMPLATES);
  };

  return (
    <>
      <ActionTile
        className={className}
        icon={<Landmark aria-hidden />}
        title={wireTransferWidgetL10n.widget}
        onClick={send}
      />
      {template && (
        <Suspense>
          <WireTemplateDrawer
            template={template}
            isOpen={isTemplateOpen}
            onClose={closeTemplate}
            done={showTemplates}
          />
        </Suspense>
      )}
    </>
  );
}
