import { ArrowLeftRight } from 'lucide-react';
import { hasPermission } from '@/core/settings';
import { PersonMoneyIcon } from '@/ui-kit/icons/PersonMoneyIcon';
import { useAppTheme } from '@/ui-kit/style';
import { ExternalTransferType } from '../services/partnerTransfers';
import { ExternalTransferTile } from './ExternalTransferTile';

interface WidgetProps {
  className?: string;
}

/** Whether this customer can pay people, here or at a partner's. */
export const canLaunchP2P = (): boolean =>
  hasPermission('money-movement.zelle.create') || hasPermission('money-movement.sso-p2p.read');

export const canLaunchExternalA2A = (): boolean => hasPermission('money-movement.external-a2a.read');

/** `goBack` is the address to return to. */
export function P2PWidget({ className, goBack }: WidgetProps & { goBack?: string }) {
  const { images } = useAppTheme();
  if (!canLaunchP2P()) return null;
  const icon = images.p2p ? (
    <img className="p2p-transfer-icon" src={images.p2p} alt="" width={28} height={28} />
  ) : (
    <PersonMoneyIcon className="p2p-transfer-icon" />
  );
  return <ExternalTransferTile type={ExternalTransferType.P2P} {...{ icon, goBack, className }} />;
}

/** Transfers to and from accounts at other banks, at a partner's. */
export function ExternalA2AWidget({ className }: WidgetProps) {
  if (!canLaunchExternalA2A()) return null;
  const icon = <ArrowLeftRight className="a2a-transfer-icon" size="1em" aria-hidden />;
  return <ExternalTransferTile type={ExternalTransferType.A2A} {...{ icon, className }} />;
}
