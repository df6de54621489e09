/*
 * Renders one button whose icon, label and action depend on the payment type: Send opens the
 * scanner, while any other type, undefined included, shows the customer's own codes.
 */
import { QrCode, ScanLine } from 'lucide-react';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { ZelleWorksheetType } from '../state/records';
import { selectRecipientTexts as texts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';
import { readQrProfiles, showQrCodes } from './qrCodes';
import { useRecipientScan } from './useRecipientScan';

/** Who pays scans the other's code; who asks shows the own one. */
export function QRCodeTile({ type }: { type: ZelleWorksheetType | undefined }) {
  const scan = useRecipientScan();
  // Stays below the hook, since React needs the same hooks in every render, with or without
  // profiles.
  if (!readQrProfiles().length) return null;
  const isScan = type === ZelleWorksheetType.Send;
  return (
    <AsyncButton block color="primary" className="zelle-qr-tile" onClick={isScan ? scan : showQrCodes}>
      <Icon icon={isScan ? ScanLine : QrCode} /> {say(isScan ? texts.scanQRCode : texts.viewQRCode)}
    </AsyncButton>
  );
}
