import { MailCheck, FileX } from 'lucide-react';
import { openDrawerThrottled } from '@/core/drawer';
import { lazyPage } from '@/core/shell/lazyPage';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { ebillActivationL10n, ebillPaperSuppressionL10n } from '../../texts/ebillActivationTexts';
import type { RecipientToolProps } from '../recipientTool';

const EbillActivationDrawer = lazyPage(() => import('./EbillActivationDrawer'));
const PaperSuppressionDrawer = lazyPage(() => import('./PaperSuppressionDrawer'));

export function EbillActivationButton(props: RecipientToolProps) {
  return (
    <ActionTile
      className="activate-ebills-tile mb-3"
      icon={<MailCheck aria-hidden size="1em" />}
      title={ebillActivationL10n.tile}
      onClick={() => openDrawerThrottled(({ done }) => <EbillActivationDrawer {...props} onBack={done} />)}
    />
  );
}

export function PaperSuppressionButton(props: RecipientToolProps) {
  return (
    <ActionTile
      className="paper-suppression-tile mb-3"
      icon={<FileX aria-hidden size="1em" />}
      title={ebillPaperSuppressionL10n.tile}
      onClick={() => openDrawerThrottled(({ done }) => <PaperSuppressionDrawer {...props} onBack={done} />)}
    />
  );
}
