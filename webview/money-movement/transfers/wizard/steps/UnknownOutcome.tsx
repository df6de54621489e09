/*
 * Warns on the details step that the last save may have gone through although no answer came, and
 * links to the page where the customer can look.
 */
import { mayHaveActedText } from '@/core/rest';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { Alert } from '@/ui-kit/layout/Alert';
import { TransferType } from '../../../model/enumerations';
import { transferCreateL10n } from '../../../texts/transferFormTexts';
import { placeOf } from '../host/transferHost';
import { useTransferWizard } from '../host/TransferWizardContext';

/** The last save got no answer. It stays until the customer goes on. */
export function UnknownOutcome() {
  const { type, hasUnknownOutcome } = useTransferWizard().data;
  if (!hasUnknownOutcome) return null;
  // A payment leads to the transfers page of money movement, the other types to the transfer
  // history.
  return (
    <Alert status="warning" mb={4} className="unknown-outcome">
      <p>{mayHaveActedText(placeOf(type))}</p>
      <LinkButton outlined to={type === TransferType.Payment ? '/money-movement/transfers' : '/transfers/history'}>
        {transferCreateL10n.seeScheduled}
      </LinkButton>
    </Alert>
  );
}
