/*
 * Tells whether an attachment counts as scanned, and explains the scan state when it does not.
 * Success and Disabled both pass and draw nothing. Pending and Failed bring their own texts and
 * tooltip id, and what is left falls back to the error texts.
 */
import { AttachmentScanStatus } from '@/api/messages';
import { styleClass, useAppTheme } from '@/ui-kit/style';
import { InfoTooltip } from '@/ui-kit/overlays/InfoTooltip';
import { Text } from '@/ui-kit/text/Text';
import { secureMessagesL10n } from './secureMessagesL10n';

const { scanPending, scanFailed, scanError } = secureMessagesL10n.newMessage.attachments;

/**
 * Keyed by plain strings and partial, so a lookup may come back undefined and the reader has to
 * supply a fallback.
 */
const states: Partial<Record<string, { id: string; texts: typeof scanError }>> = {
  [AttachmentScanStatus.Pending]: { id: 'security-scan-pending-tooltip-title', texts: scanPending },
  [AttachmentScanStatus.Failed]: { id: 'security-scan-fail-tooltip-title', texts: scanFailed },
};
const errorState = { id: 'security-scan-error-tooltip-title', texts: scanError };

/** Only a scanned file is handed out. */
export const isScanned = (statusCode: AttachmentScanStatus): boolean =>
  statusCode === AttachmentScanStatus.Success || statusCode === AttachmentScanStatus.Disabled;

const row = styleClass({ display: 'inline-flex', alignItems: 'center', gap: '0.5rem' });

/** What the virus scan has to say; nothing when all is well. */
export function AttachmentScanState({ statusCode }: { statusCode: AttachmentScanStatus }) {
  const { palette } = useAppTheme();
  if (isScanned(statusCode)) return null;
  const { id, texts } = states[statusCode] ?? errorState;
  // Waiting is no fault and stays grey; Failed and the fallback share the error colour.
  const color = statusCode === AttachmentScanStatus.Pending ? palette.grey.dark : palette.error.main;
  return (
    <span className={row}>
      <Text size="sm" color={color}>
        {texts.message}
      </Text>
      <InfoTooltip id={id} title={texts.tooltipTitle} text={texts.tooltipText} />
    </span>
  );
}
