/*
 * Lets the customer choose how tax documents are delivered and saves that choice. The stored
 * preference becomes the form's initial values, and `save` runs when the form is submitted,
 * writing only where the choice differs from the one in `held`. After a success the form begins
 * anew from the saved values and the preferences are read again, which brings them back as new
 * initial values.
 */
import { useEffect, useMemo, useRef } from 'react';
import { DeliveryPreference } from '@/api/accounts';
import type { EdocPreferenceGroup } from '@/api/edocs';
import { mayHaveActed } from '@/core/rest';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifySuccess } from '@/ui-kit/notifications';
import { saveTaxDocumentPreference } from '../../services/documentPreferenceServices';
import { documentsL10n } from '../documentTexts';
import { notifyDeliveryError } from '../notifyDeliveryError';
import { DeliveryOptionField } from './DeliveryOptionField';
import { canChangeDelivery, canGoBackToPaper } from './deliveryOptions';
import { DeliveryRows } from './DeliveryRows';
import { ManageDocumentsForm, type DeliverySectionProps } from './ManageDocumentsForm';

interface TaxValues {
  taxPreference: DeliveryPreference;
}

interface TaxDeliveryPreferenceProps extends DeliverySectionProps {
  preference: EdocPreferenceGroup | undefined;
}

/** How the customer's own tax documents are delivered. */
export function TaxDeliveryPreference({ preference: group, onUpdatePreferences, setShowNavPrompt }: TaxDeliveryPreferenceProps) {
  const { deliveryMethod, notification } = documentsL10n.tax.manage;
  // Memoized because the form's effect runs again for each new record, so a new one is made only
  // when the group changes.
  const initialValues = useMemo(() => ({ taxPreference: group?.taxPreference ?? DeliveryPreference.Paper }), [group]);
  const { taxPreference } = initialValues;
  /** What the bank has; a lost answer leaves it open. */
  const held = useRef<DeliveryPreference | undefined>(taxPreference);
  useEffect(() => {
    held.current = taxPreference;
  }, [taxPreference]);
  const isShown = useIsShown();
  // Stands after the hooks, which React needs in the same order on each render, also while there
  // is no group.
  if (!group) return null;

  async function save(values: TaxValues, reset: (saved: TaxValues) => void) {
    // Lifted while the save is on its way; the catch below puts it back.
    setShowNavPrompt(false);
    try {
      // With Paper held, choosing Electronic sends one request; submitting Electronic again sends
      // none, yet still reports success.
      if (values.taxPreference !== held.current) await saveTaxDocumentPreference(values.taxPreference);
      held.current = values.taxPreference;
      // Comes before the new reading: if the answer agrees with these values, the form finds
      // nothing to change.
      reset(values);
      notifySuccess({ title: notification.success.title(), message: notification.success.message() });
      onUpdatePreferences();
    } catch (error) {
      // No choice equals undefined, so the next save is sent whatever it is, even a return to the
      // earlier preference.
      if (mayHaveActed(error)) held.current = undefined;
      if (isShown()) setShowNavPrompt(true);
      notifyDeliveryError(error);
    }
  }

  const delivery = { preference: taxPreference, availablePreferences: group.availableTaxPreferences };
  const label = deliveryMethod();
  return (
    <ManageDocumentsForm<TaxValues>
      type="TAX"
      initialValues={initialValues}
      onSave={save}
      canUnenroll={canGoBackToPaper(delivery)}
      canPerformUpdates={canChangeDelivery('TAX', delivery)}
      setShowNavPrompt={setShowNavPrompt}
    >
      <DeliveryRows
        rows={[{ id: 'tax', label, field: <DeliveryOptionField name="taxPreference" type="TAX" {...{ label, ...delivery }} /> }]}
      />
    </ManageDocumentsForm>
  );
}
