/*
 * Shows a modal with the terms for entering and holds the customer there until they are confirmed
 * or the customer leaves. On mounting, one request decides whether the modal opens at all. The
 * control from useDisclosureControl then ties the parts together: ControlledDisclosures works on
 * it, the spinner and the disabled button wait for its disclosures, and handleSubmit closes the
 * modal. Cancelling doesn't close anything but navigates away.
 */
import { useEffect, useState } from 'react';
import { DisclosureUsageType } from '@/api/disclosures';
import { ControlledDisclosures, DisclosureService, fetchControlledDisclosure, useDisclosureControl } from '@/consent/public';
import { goBackOr } from '@/core/router';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { CryptoIcon } from './CryptoIcon';
import { cryptoText } from './cryptoText';

/**
 * Kept outside the component, so that ControlledDisclosures gets the same array on each render.
 */
const services = [DisclosureService.CryptoEnterPlatform];
const heading = styleClass({ display: 'flex', alignItems: 'center', gap: '0.75rem', marginBottom: '1rem' });
/** Has the room of the terms before they are there, so that title and buttons stay in their places. */
const terms = styleClass({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  alignContent: 'center',
  minHeight: '17rem',
});
const centred = styleClass({ margin: 'auto' });

/** The terms for entering, on every visit until they are accepted. */
export function CryptoWelcomeModal() {
  // Closed until the request answers, so a customer with nothing to accept sees no modal flash up.
  // A failed request leaves it closed.
  const [isOpen, setOpen] = useState(false);
  const { control, handleSubmit } = useDisclosureControl();

  useEffect(() => {
    // Set by the cleanup below, so that an answer arriving after the customer has left no longer
    // touches the state.
    let isLeft = false;
    fetchControlledDisclosure(DisclosureService.CryptoEnterPlatform).then(
      ({ accept, usageType }) => {
        // Either condition is enough: something to accept, or a usage type of Visible even without
        // it. With neither, the modal stays closed.
        if (!isLeft) setOpen(Boolean(accept) || usageType === DisclosureUsageType.Visible);
      },
      // Nobody is kept out by terms that can't be read.
      () => {},
    );
    return () => {
      isLeft = true;
    };
  }, []);

  const title = cryptoText('tradeWelcomeModalTitle');
  return (
    <ConfirmModal
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      allowClose={false}
      titleAriaLabel={title}
      confirmText={cryptoText('tradeWelcomeModalSubmitButton')}
      confirmDisabled={!control.disclosures}
      onConfirm={handleSubmit(() => setOpen(false))}
      cancelText={cryptoText('tradeWelcomeModalCancelButton')}
      onCancel={() => goBackOr('/accounts')}
    >
      <div className={heading}>
        <CryptoIcon size={2} />
        <Text as="h2" size="h3" weight="bold">
          {title}
        </Text>
      </div>
      <div className={terms}>
        {!control.disclosures && <CircularProgress size={44} className={centred} />}
        <ControlledDisclosures
          control={control}
          services={services}
          checkboxLabel={cryptoText('tradeWelcomeModalCheckboxText')}
        />
      </div>
    </ConfirmModal>
  );
}
