/*
 * Offers two tiles, one to activate e-bills and one to stop bills on paper, which open a drawer
 * each. The drawer gets the tile's props, plus an `onBack` that is the `done` of the opener.
 */
import { MailCheck, FileX } from 'lucide-react';
import { openDrawerThrottled } from '@/core/drawer';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { ebillToolsL10n } from '../../texts/ebillTexts';
import type { RecipientToolProps } from '../recipientTool';

/**
 * Made once for the module: created inside a tile, it would be a new component at each render. The
 * dynamic import lets the drawer's code load apart from the tiles.
 */
const EbillActivationDrawer = lazyPage(() => import('./EbillActivationDrawer'));
const PaperSuppressionDrawer = lazyPage(() => import('./PaperSuppressionDrawer'));

export function EbillActivationButton(props: RecipientToolProps) {
  return (
    <ActionTile
      className="activate-ebills-tile"
      icon={<MailCheck aria-hidden size="1em" />}
      title={ebillToolsL10n.activate}
      onClick={() => openDrawerThrottled(({ done }) => <EbillActivationDrawer {...props} onBack={done} />)}
    />
  );
}

export function PaperSuppressionButton(props: RecipientToolProps) {
  return (
    <ActionTile
      className="paper-suppression-tile"
      icon={<FileX aria-hidden size="1em" />}
      title={ebillToolsL10n.stopPaper}
      onClick={() => openDrawerThrottled(({ done }) => <PaperSuppressionDrawer {...props} onBack={done} />)}
    />
  );
}
