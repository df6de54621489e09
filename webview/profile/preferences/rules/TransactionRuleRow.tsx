/*
 * Draws one rule as a sentence with a delete button beside it. It serves both kinds of rule, so
 * the sentence, name and success message come from the caller, while the button label and the
 * confirmation are the same for both.
 */
import { styleClass } from '@/ui-kit/style';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { DeleteButton } from '../DeleteButton';
import { preferencesL10n } from '../preferencesL10n';

const { rules: texts } = preferencesL10n;

interface Props {
  /** The sentence, as markup. */
  rule: string;
  name: string;
  deleteMessage: string;
  onDelete: () => Promise<unknown>;
  refresh: () => Promise<unknown>;
}

/**
 * The sentence may shrink below its content and break anywhere, so a long description without
 * spaces wraps inside the row.
 */
const row = styleClass({
  'display': 'flex',
  'flexWrap': 'wrap',
  'alignItems': 'center',
  'justifyContent': 'space-between',
  'columnGap': '1rem',
  '& > :first-child': { flex: '1 1 9rem', minWidth: 0, overflowWrap: 'anywhere' },
});

/**
 * `deletion` holds `onDelete` and `refresh`. It is spread last on the button, so a prop added to
 * `Props` and not named here would reach `DeleteButton` too.
 */
export function TransactionRuleRow({ rule, name, deleteMessage, ...deletion }: Props) {
  return (
    <div className={`transaction-rule ${row}`}>
      <HtmlL10n l10n={rule} />
      <DeleteButton
        className="delete-rule-btn"
        label={texts.delete()}
        name={name}
        texts={texts.confirmationModal}
        successMessage={deleteMessage}
        {...deletion}
      />
    </div>
  );
}
