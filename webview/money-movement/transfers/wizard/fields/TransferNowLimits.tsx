/*
 * Draws a link that opens a dialog with the limits of each service speed found in the metadata.
 * The metadata and its loading state come from the details context, so nothing is loaded here. A
 * failed load shows a retry and missing metadata a spinner; the link appears only after both
 * checks have passed.
 */
import { useState } from 'react';
import { ServiceSpeed } from '@/api/money-movement-values';
import { getBankToday } from '@/core/session';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { Text } from '@/ui-kit/text/Text';
import { Modal } from '@/ui-kit/widgets/Modal';
import { transferCreateL10n } from '../../../texts/transferFormTexts';
import { useTransferDetails } from './TransferDetailsContext';

const { limits } = transferCreateL10n;

/**
 * Sets the order of the columns, whatever the order of `serviceMetas`. A speed that isn't listed
 * here isn't shown, even when the metadata has it.
 */
const speeds = [
  { speed: ServiceSpeed.Instant, title: limits.sameDay, className: 'same-day-limits' },
  { speed: ServiceSpeed.NextDay, title: limits.nextDay, className: 'next-day-limits' },
  { speed: ServiceSpeed.Standard, title: limits.standard, className: 'standard-limits' },
];

/** How much can go to an account elsewhere, by speed. */
export function TransferNowLimits() {
  const { services, transferNowMetadata } = useTransferDetails();
  const [isOpen, setOpen] = useState(false);
  // Has to come before the check for metadata: after a failed first load there is none either, and
  // the spinner would turn without a way to try again.
  if (services.hasFailed) return <FieldLoadFailure onRetry={services.reload} />;
  if (!transferNowMetadata) return <CircularProgress size={20} />;
  return (
    <div className="transfer-now-limits mb-3">
      <Text size="sm">{limits.transferNow}</Text>{' '}
      <TextButton className="transfer-now-limits-link" onClick={() => setOpen(true)}>
        {limits.viewLimitsLink}
      </TextButton>
      <Modal
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        className="transfer-limits-modal"
        title={limits.title(formatDisplayDate(getBankToday()))}
      >
        <div className="row">
          {speeds.map(({ speed, title, className }) => {
            const service = transferNowMetadata.serviceMetas.find((one) => one.speed === speed);
            // A speed that isn't offered gets no column: with Instant and Standard alone, the
            // dialog has two.
            if (!service) return null;
            // The label also serves as the React key of its row, so the four labels have to
            // differ.
            const rows = [
              [limits.remainingToday, service.remainingToday],
              [limits.daily, service.daily],
              [limits.perTransfer, service.perTransfer],
              [limits.monthly, service.monthly],
            ] as const;
            return (
              <div key={speed} className={`col-12 col-md-6 mb-3 ${className}`}>
                <Text tag="h3" weight="bold">
                  {title}
                </Text>
                {rows.map(([label, amount]) => (
                  <div key={label} className="d-flex justify-content-between">
                    <span>{label}</span>
                    <span>{formatCurrency(amount)}</span>
                  </div>
                ))}
              </div>
            );
          })}
        </div>
        <Text size="sm">{limits.remainingTodayNote}</Text>
      </Modal>
    </div>
  );
}
