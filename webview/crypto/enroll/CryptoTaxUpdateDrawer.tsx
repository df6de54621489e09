/*
 * Lets an enrolled customer send new tax information from a drawer. The inner form converts and
 * sends the values, and reports back through onSaved or onCancel; the outer component owns the
 * question about unsaved input. A failed save leaves the drawer open with everything still
 * entered.
 */
import { Receipt } from 'lucide-react';
import { useState } from 'react';
import { writeFailureMessage } from '@/core/rest';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { updateTaxInformation } from '../cryptoRequests';
import { cryptoText } from '../cryptoText';
import { CryptoTaxInformationForm } from './CryptoTaxInformationForm';
import { toTaxInformation, type TaxFormValues } from './taxForm';
import { UnsavedModal } from './UnsavedModal';

interface TaxUpdateFormProps {
  onCancel: (hasChanged: boolean) => void;
  onSaved: () => void;
}

function TaxUpdateForm({ onCancel, onSaved }: TaxUpdateFormProps) {
  const isShown = useIsShown();
  const save = async (values: TaxFormValues) => {
    try {
      await updateTaxInformation(toTaxInformation(values));
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, cryptoText('drawerEnrollPlace')) });
      // Leaving here keeps onSaved and the success message from following a failure.
      return;
    }
    // Asked after the request, because the customer may have left meanwhile: then there is nothing
    // to close, but the success is still told.
    if (isShown()) onSaved();
    notifySuccess({ message: cryptoText('taxUpdateSuccessMessage') });
  };
  return (
    <CryptoTaxInformationForm
      onCancel={onCancel}
      onSubmit={save}
      cancelText={cryptoText('drawerTaxUpdateCancelButton')}
      confirmText={cryptoText('drawerTaxUpdateSubmitButton')}
    />
  );
}

/** Replaces the tax information; what the bank has is never shown. */
export function CryptoTaxUpdateDrawer({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  // Closing the drawer itself asks each time, since only the form knows whether anything was
  // changed. Its cancel button passes that on and closes at once when nothing was. While the
  // question is open the drawer gives up its hold on the focus, so that the modal can take it.
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <Drawer isOpen={isOpen} onClose={() => setAsking(true)} disableEnforceFocus={isAsking} className="crypto-tax-drawer">
        <DrawerHeader
          title={cryptoText('drawerEnrollTaxInfoTitle')}
          subTitle={cryptoText('drawerEnrollTaxInfoSubTitle')}
          icon={<Receipt aria-hidden />}
        />
        <DrawerContent>
          <TaxUpdateForm onCancel={(hasChanged) => (hasChanged ? setAsking(true) : onClose())} onSaved={onClose} />
        </DrawerContent>
      </Drawer>
      <UnsavedModal isOpen={isAsking} onClose={() => setAsking(false)} onLeave={onClose} />
    </>
  );
}
