import { TransferMethod } from '@/api/money-movement-values';
import { TextField } from '@/ui-kit/forms/TextField';
import { getAttributeValue } from '../../../model/recipient';
import { getMemoMaxLength } from '../../../model/wireMemo';
import { isFieldEditDisabled, isFieldVisible } from '../../../state/providerProps';
import { memoNoteL10n } from '../../../texts/transferFormTexts';
import type { ReviewedTransfer } from '../rules/reviewTransfer';

const NOTE_LENGTH = 255;
const WIRE_LINES = [1, 2, 3, 4];

/** What the bank says of that field; nothing where such a transfer has none. */
function getFieldRules(field: 'memo' | 'note', { transfer: { id, recurring }, method }: ReviewedTransfer) {
  if (!isFieldVisible(method, 'transfer', field, recurring)) return undefined;
  return { isLocked: Boolean(id) && isFieldEditDisabled(method, 'transfer', field, recurring) };
}

interface MemoFieldProps {
  reviewed: ReviewedTransfer;
  /** A wire's memo in one field, whose text the bank cuts into lines. */
  isCompact?: boolean;
}

/** What the recipient reads with the money. */
export function MemoField({ reviewed, isCompact = false }: MemoFieldProps) {
  const rules = getFieldRules('memo', reviewed);
  if (!rules) return null;
  const { method, destination } = reviewed;
  // Only a paper check has room for it.
  if (method === TransferMethod.BillPay && getAttributeValue(destination.provider, 'paperPaymentEnabled') !== 'true') return null;
  const length = getMemoMaxLength(method);
  if (method !== TransferMethod.Fedwire || isCompact) {
    return (
      <TextField
        name="memo"
        label={memoNoteL10n.memoLabel}
        placeholder={memoNoteL10n.memoPlaceholder}
        maxLength={length}
        disabled={rules.isLocked}
      />
    );
  }
  return (
    <div className="row">
      {WIRE_LINES.map((line) => (
        <div key={line} className="col-12 col-md-6">
          <TextField
            name={`memo${line}`}
            label={memoNoteL10n.memoLineLabel(line)}
            placeholder={memoNoteL10n.memoLinePlaceholder}
            maxLength={Math.floor(length / WIRE_LINES.length)}
            disabled={rules.isLocked}
          />
        </div>
      ))}
    </div>
  );
}

/** What the customer notes for himself. */
export function NoteField({ reviewed }: Pick<MemoFieldProps, 'reviewed'>) {
  const rules = getFieldRules('note', reviewed);
  if (!rules) return null;
  return (
    <TextField
      name="note"
      label={memoNoteL10n.noteLabel}
      placeholder={memoNoteL10n.notePlaceholder}
      maxLength={NOTE_LENGTH}
      disabled={rules.isLocked}
    />
  );
}
