/*
 * Carries out the two overdraft tasks on the element it is handed. Both first wait for
 * fetchOverdraftStatus; then one frees or redirects the button, and the other clicks the answer
 * that matches the status. Without a status neither changes anything.
 */
import { addStyles } from '../shared/addStyles';
import { providePage } from '../shared/later';
import styles from './dialog.css?inline';
import { decideOverdraft, fetchOverdraftStatus } from './overdraftStatus';
import { showOverdraftOptOutModal } from './showOverdraftOptOutModal';

addStyles(styles);

async function guardOverdraftProtectionButton(button: Element): Promise<void> {
  const status = await fetchOverdraftStatus();
  const decision = decideOverdraft(status);
  // The button stays disabled, as it was handed over.
  if (decision === 'nothing') return;
  button.removeAttribute('disabled');
  if (decision === 'open') return;
  // Capturing puts this listener ahead of the page's bubbling ones, which it then stops: the press
  // shows the dialog instead.
  button.addEventListener(
    'click',
    (event) => {
      event.preventDefault();
      event.stopImmediatePropagation();
      showOverdraftOptOutModal(status?.OverdraftCourtesy);
    },
    true,
  );
}

const CHOICE = 'ATM_DEBIT_CARD_TRANSACTIONS_OPTED_';

async function preselectRegEOption(question: Element): Promise<void> {
  // What the customer chooses while the bank is slow is not turned round: fees follow from it.
  let isChosen = false;
  const note = ({ isTrusted, target }: Event) => {
    // Clicks made by script are not trusted, so only the customer's own count; once true, it stays
    // true.
    isChosen ||= isTrusted && target instanceof Element && target.closest('.overdraft-preference') !== null;
  };
  document.addEventListener('click', note, true);
  document.addEventListener('change', note, true);
  const status = await fetchOverdraftStatus();
  document.removeEventListener('click', note, true);
  document.removeEventListener('change', note, true);
  // Nor does it answer for the next account, whose page asks the same.
  if (!status || isChosen || !question.isConnected) return;
  // The flag is true for opted out: true clicks the label of the choice ending in OPTED_OUT, false
  // that of OPTED_IN.
  document.querySelector<HTMLElement>(`label[for="${CHOICE}${status.IsRegulationEOptIn ? 'OUT' : 'IN'}"] span`)?.click();
}

providePage('overdraft', (task: 'guard' | 'preselect', element: Element) =>
  task === 'guard' ? guardOverdraftProtectionButton(element) : preselectRegEOption(element),
);
