import { TransferMethod } from '@/api/money-movement-values';
import { TextField } from '@/ui-kit/forms/TextField';
import { getAttributeValue } from '../../../model/recipient';
import { getMemoMaxLength } from '../../../model/wireMemo';
import { isFieldEditDisabled, isFieldVisible } from '../../../state/providerProps';
import { memoNoteL10n } from '../../../texts/transferFormTexts';
import { useTransferWizard } from '../host/TransferWizardContext';
import { derive } from '../rules/derive';

const NOTE_LENGTH = 255;
const WIRE_LINES = [1, 2, 3, 4];

interface MemoFieldsProps {
  /** A wire's memo in one field, whose text the bank cuts into lines. */
  isCompact?: boolean;
}

/** What the recipient reads with the money, and what the customer notes for himself. */
export function MemoFields({ isCompact = false }: MemoFieldsProps) {
  const { data } = useTransferWizard();
  const { id, recurring } = data.transfer;
  const { method, destination } = derive(data.transfer, data);
  if (!method) return null;
  const isVisible = (field: string) => isFieldVisible(method, 'transfer', field, recurring);
  const isLocked = (field: string) => Boolean(id) && isFieldEditDisabled(method, 'transfer', field, recurring);
  // Only a paper check has room for it.
  const reachesPayee =
    method !== TransferMethod.BillPay || getAttributeValue(destination?.provider, 'paperPaymentEnabled') === 'true';
  const length = getMemoMaxLength(method);
  const hasLines = method === TransferMethod.Fedwire && !isCompact;
  return (
    <>
      {isVisible('memo') && reachesPayee && !hasLines && (
        <TextField
          name="memo"
          label={memoNoteL10n.memoLabel}
          placeholder={memoNoteL10n.memoPlaceholder}
          maxLength={length}
          disabled={isLocked('memo')}
        />
      )}
      {isVisible('memo') && hasLines && (
        <div className="row">
          {WIRE_LINES.map((line) => (
            <div key={line} className="col-12 col-md-6">
              <TextField
                name={`memo${line}`}
                label={memoNoteL10n.memoLineLabel(line)}
                placeholder={memoNoteL10n.memoLinePlaceholder}
                maxLength={Math.floor(length / WIRE_LINES.length)}
                disabled={isLocked('memo')}
              />
            </div>
          ))}
        </div>
      )}
      {isVisible('note') && (
        <TextField
          name="note"
          label={memoNoteL10n.noteLabel}
          placeholder={memoNoteL10n.notePlaceholder}
          maxLength={NOTE_LENGTH}
          disabled={isLocked('note')}
        />
      )}
    </>
  );
}
