/*
 * Lets the customer change delivery account by account, asking for acceptance of terms where a
 * change calls for it. The form calls saveOnceAccepted, which reads the disclosures and then
 * either saves at once or leaves the save to the dialog through awaitingTerms. save compares
 * against held, the last known state at the bank, and afterwards brings held, the account list and
 * the form into line with what was accepted.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { DisclosureUsageType } from '@/api/disclosures';
import type { EdocAccountPreference } from '@/api/edocs';
import { DisclosureService, fetchDisclosure } from '@/consent/public';
import { useAction } from '@/core/actions';
import { mayHaveActed } from '@/core/rest';
import { accountLabel } from '@/ui-kit/format';
import { sameId } from '@/ui-kit/forms/sameId';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { saveChangedEdocPreferences } from '../../services/documentPreferenceServices';
import { accountsActions } from '../../state/accountsActions';
import { documentsL10n } from '../documentTexts';
import { getDocumentRouteSegment } from '../documentTypes';
import { notifyDeliveryError } from '../notifyDeliveryError';
import { syncAccountDocumentPreferences, type DeliveryRow } from '../syncAccountDocumentPreferences';
import { AccountDeliveryPreferencesForm } from './AccountDeliveryPreferencesForm';
import { DeliveryChangeDisclosureModal } from './DeliveryChangeDisclosureModal';
import { getDeliveryChangeDisclosures } from './deliveryOptions';
import type { DeliverySectionProps } from './ManageDocumentsForm';

interface AccountDeliveryPreferencesProps extends DeliverySectionProps {
  type: 'STATEMENT' | 'NOTICE';
  accounts: readonly EdocAccountPreference[];
}

const toRows = (accounts: readonly EdocAccountPreference[]): DeliveryRow[] =>
  accounts.map(({ userAccountId, preference }) => ({ userAccountId, preference }));

/**
 * Generic in the row, so that a match keeps the fuller type of the list it came from.
 */
const findRow = <Row extends DeliveryRow>(rows: readonly Row[], { userAccountId }: DeliveryRow) =>
  rows.find((row) => sameId(row.userAccountId, userAccountId));

/** How the statements or notices of each account are delivered. */
export function AccountDeliveryPreferences({
  type,
  accounts,
  onUpdatePreferences,
  setShowNavPrompt,
}: AccountDeliveryPreferencesProps) {
  const texts = documentsL10n[getDocumentRouteSegment(type)].manage;
  const isShown = useIsShown();
  const updateAccounts = useAction(accountsActions.updateAccounts);
  // Memoised because the effect below depends on it: a new array on each render would set held
  // back each time and lose what a save has put there.
  const initialRows = useMemo(() => toRows(accounts), [accounts]);
  const [awaitingTerms, setAwaitingTerms] = useState<{ services: DisclosureService[]; save(): Promise<unknown> }>();

  /** What the bank has, as far as it is known: a lost answer leaves it open for the accounts that were sent. */
  const held = useRef(initialRows);
  useEffect(() => {
    held.current = initialRows;
  }, [initialRows]);

  async function save(rows: DeliveryRow[], reset: (saved: DeliveryRow[]) => void) {
    const previous = held.current;
    // The form itself is free while the terms are being read.
    setShowNavPrompt(false);
    // The later spread wins, so the chosen preference replaces the account's own. An account
    // without a row keeps what it has.
    const wanted = accounts.map((account) => ({ ...account, ...findRow(rows, account) }));
    try {
      const refused = await saveChangedEdocPreferences(wanted, previous, type);
      // Refused accounts go back to their initial row. If 1 and 2 were both to change from Paper
      // to Electronic and 2 was refused, saved has 1 on Electronic and 2 on Paper.
      const saved = rows.map((row) => (findRow(refused, row) && findRow(initialRows, row)) || row);
      held.current = saved;
      syncAccountDocumentPreferences(type, previous, saved, updateAccounts);
      reset(saved);
      // A refusal comes back as a value and does not throw, so some accounts may be saved while
      // others are named in the error notice. The preferences are loaded again either way.
      if (refused.length === 0) {
        notifySuccess({ title: texts.notification.success.title(), message: texts.notification.success.message() });
      } else {
        notifyError({
          title: texts.notification.error.title(),
          message: documentsL10n.manage.refusedAccounts(),
          msgArray: refused.map((account) => accountLabel(account, false)),
        });
      }
      onUpdatePreferences();
    } catch (error) {
      if (mayHaveActed(error)) {
        // Rows that were not to change stay known. If 1 keeps Paper and 2 was to go from Paper to
        // Electronic, held is left with 1 alone, and nothing is claimed about 2.
        held.current = previous.filter((row) => findRow(rows, row)?.preference === row.preference);
      }
      // The choice is still unsaved, so leaving has to be asked about again. Once this component
      // is gone, the prompt must not be raised for whatever page came after it.
      if (isShown()) setShowNavPrompt(true);
      notifyDeliveryError(error);
    }
  }

  async function saveOnceAccepted(rows: DeliveryRow[], reset: (saved: DeliveryRow[]) => void) {
    // Different accounts may go both ways at once, so there can be two services. With none,
    // Promise.all gives an empty array and the save goes ahead without a dialog.
    const { isGoingPaperless, isGoingBackToPaper } = getDeliveryChangeDisclosures(rows, accounts);
    const services = [
      ...(isGoingPaperless ? [DisclosureService.GO_PAPERLESS] : []),
      ...(isGoingBackToPaper ? [DisclosureService.ESTATEMENTS_TO_PAPER] : []),
    ];
    try {
      const disclosures = await Promise.all(services.map(fetchDisclosure));
      // Whoever has left meanwhile was asked, and has dropped the choice.
      if (!isShown()) return;
      if (disclosures.some(({ usageType }) => usageType !== DisclosureUsageType.Disabled)) {
        // Returns without saving, which ends the submit and frees the form; the dialog is not
        // drawn before that. The closure keeps the rows as they were submitted.
        setAwaitingTerms({ services, save: () => save(rows, reset) });
        return;
      }
    } catch (failure) {
      // Terms that could not be read are not accepted.
      if (isShown()) notifyError({ message: documentsL10n.manage.termsFailed(), failure });
      return;
    }
    // Awaited so that the submit lasts until the save is over.
    await save(rows, reset);
  }

  return (
    <AccountDeliveryPreferencesForm
      type={type}
      accounts={accounts}
      initialValues={initialRows}
      onSave={saveOnceAccepted}
      setShowNavPrompt={setShowNavPrompt}
    >
      {awaitingTerms && (
        <DeliveryChangeDisclosureModal type={type} {...awaitingTerms} onClose={() => setAwaitingTerms(undefined)} />
      )}
    </AccountDeliveryPreferencesForm>
  );
}
