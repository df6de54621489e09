/*
 * Lets the customer turn the wire just sent into a template. The offer appears when the wizard
 * data and the permission allow it; a click converts the reviewed transfer, calls done and then
 * hands the template to the host's callback.
 */
import { FilePlus2 } from 'lucide-react';
import type { WireTemplate } from '@/api/money-movement';
import { TransferMethod } from '@/api/money-movement-values';
import { hasPermission } from '@/core/settings';
import { recipientAccountLabel } from '@/ui-kit/format';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { Divider } from '@/ui-kit/layout/Divider';
import { TransferType } from '../../../model/enumerations';
import { TransferPermission } from '../../../model/transferDisplay';
import { splitMemoLines } from '../../../model/wireMemo';
import { wireL10n } from '../../../texts/transferWizardTexts';
import { useTransferWizard } from '../host/TransferWizardContext';
import type { ReviewedTransfer } from '../rules/reviewTransfer';

/** The wire as a template that only lacks a name. */
function toWireTemplate({ transfer, source, destination }: ReviewedTransfer): WireTemplate {
  const lines = splitMemoLines(transfer.memo, TransferMethod.Fedwire);
  // The sent amount becomes the template's maximum. Memo lines are numbered from one, so two lines
  // give memo1 and memo2, the names under which wireTemplateToFormValues reads them back.
  return {
    maxAmount: Number(transfer.amount),
    sourceAccount: { id: transfer.source, displayName: recipientAccountLabel(source, true, false) },
    endpoint: { id: transfer.destination, displayName: recipientAccountLabel(destination, true, false) },
    note: transfer.note ?? '',
    ...Object.fromEntries(lines.map((line, index) => [`memo${index + 1}`, line])),
  };
}

/** Offers to keep a wire that has just been sent. */
export function CreateWireTemplateFromTransfer() {
  const { data, done, onCreateWireTemplate } = useTransferWizard();
  const { reviewed, transfer, type } = data;
  // A transfer with an id existed before and was changed, and one with a wireTemplateId came from
  // a template, so neither is offered. Without a callback there is nobody to take the template.
  const isOffered = reviewed && onCreateWireTemplate && type === TransferType.Wire && !transfer.id && !transfer.wireTemplateId;
  if (!isOffered || !hasPermission(TransferPermission.CreateWireTemplate)) return null;
  return (
    <div className="create-wire-template-from-transfer">
      <Divider my={4} />
      <p>{wireL10n.createInfo}</p>
      <OutlinedButton
        block
        className="create-wire-template-btn"
        onClick={() => {
          // Built from the reviewed wire before done runs, so the template does not depend on what
          // done leaves in the wizard data.
          const template = toWireTemplate(reviewed);
          done();
          onCreateWireTemplate(template);
        }}
      >
        <FilePlus2 size="1.25rem" aria-hidden /> {wireL10n.createBtn}
      </OutlinedButton>
    </div>
  );
}
