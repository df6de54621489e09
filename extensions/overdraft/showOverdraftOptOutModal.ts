/*
 * Builds a modal dialog from one of two pairs of title and message and opens it. The English
 * wording here goes to resolveL10nValue together with the key of the bank's own text.
 */
import { resolveL10nValue } from '../shared/bankTexts';
import { setMarkup } from '../shared/setMarkup';

const CALL = 'please visit your local branch or call 1-800-555-0100.';

const DEFAULTS = {
  bank: ['Overdraft Privilege Suspended', `You have been removed from Overdraft Privilege.<br>For more information, ${CALL}`],
  cust: ['Unable to Enroll', `You are not currently enrolled in Overdraft Privilege Standard Coverage.<br>To enroll, ${CALL}`],
} as const;

/** Says why the customer can't enroll. A press beside the dialog leaves it open. */
export function showOverdraftOptOutModal(courtesy?: string | null): void {
  // Closing a dialog only hides it, so the former one is removed here; otherwise the id would
  // occur twice.
  for (const former of document.querySelectorAll('#Modal')) former.remove();
  // Any other courtesy, null and undefined included, gets the customer's wording.
  const who = courtesy === 'BankOptOut' ? 'bank' : 'cust';
  const [title, message] = DEFAULTS[who];
  const dialog = document.createElement('dialog');
  dialog.id = 'Modal';
  dialog.setAttribute('aria-labelledby', 'ModalLabel');
  dialog.innerHTML = `<header><h2 id="ModalLabel"></h2><button type="button" aria-label="Close">×</button></header>
<div class="modal-body"><div class="warn"></div><p></p></div>
<footer><button type="button" class="ok velto-cta-color-background velto-cta-text-color">OK</button></footer>`;
  dialog.querySelector('h2')!.textContent = resolveL10nValue(`ext.overdraft.${who}-opt-out-title`, title);
  // The message goes in as markup, since its default holds a line break; the title is plain text.
  setMarkup(dialog.querySelector('p')!, resolveL10nValue(`ext.overdraft.${who}-opt-out-message`, message));
  for (const button of dialog.querySelectorAll('button')) button.addEventListener('click', () => dialog.close());
  document.body.append(dialog);
  // showModal throws for a dialog outside the document, so the append comes first.
  dialog.showModal();
}
