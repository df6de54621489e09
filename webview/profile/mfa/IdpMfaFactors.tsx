/*
 * Lists the customer's enrolled factors and lets them be deleted or added to. Two local states
 * steer the view: one swaps the card for the enrollment wizard, the other opens the confirmation
 * for a deletion. The list itself belongs to the parent, so each change goes back there, either as
 * the list that a deletion returns or through a new fetch.
 */
import { useState } from 'react';
import type { IdpFactor, IdpFactors } from '@/api/profile';
import { isMissing, mayHaveActed, writeFailureMessage } from '@/core/rest';
import { Button } from '@/ui-kit/buttons/Button';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { Text } from '@/ui-kit/text/Text';
import { useColumnStyles } from '../useColumnStyles';
import { IdpEnrollWizard } from './IdpEnrollWizard';
import { IdpFactorItem } from './IdpFactorItem';
import { mfaL10n } from './mfaL10n';
import { deleteIdpFactor } from './mfaRequests';

const { okta: texts } = mfaL10n;

interface Props {
  destinations: IdpFactors;
  updateDestinations: (destinations: IdpFactors) => void;
  setDrawerTitle: (title: string) => void;
  fetchDestinations: () => Promise<unknown>;
}

/** The factors that the identity provider keeps for the customer. */
export default function IdpMfaFactors(props: Props) {
  const { destinations: { destinations }, updateDestinations, setDrawerTitle, fetchDestinations } = props;
  const columns = useColumnStyles();
  const [isAdding, setAdding] = useState(false);
  // Both the factor to be deleted and the sign that the confirmation is open.
  const [pending, setPending] = useState<IdpFactor>();
  // Factors without an id are left out, since the deletion needs one; the id! in confirmDelete
  // relies on this. The length also governs deletion: with two factors each row has a button, with
  // one there is none, so the last factor cannot be removed here.
  const enrolled = destinations.filter(({ id, enrolled: isEnrolled }) => isEnrolled && id !== undefined);
  // The list also contains factors that are not enrolled. As long as there is one, something is
  // left to add; otherwise the button is hidden.
  const canAdd = destinations.some((factor) => !factor.enrolled);

  // Stands below all the hooks, because React needs them to run in the same order on every render.
  if (isAdding) {
    return (
      <IdpEnrollWizard
        onComplete={() => {
          // The title was changed when the wizard opened and lives outside this component, so it
          // has to be put back by hand.
          setDrawerTitle(texts.title);
          // Who gives up may have added one before.
          void fetchDestinations();
          setAdding(false);
        }}
      />
    );
  }
  // Used for the factor in the open confirmation, which stays open until the request and any new
  // fetch have ended.
  const confirmDelete = async ({ id, type }: IdpFactor) => {
    try {
      // The deletion returns the remaining factors, so no separate fetch is needed after a
      // success.
      updateDestinations(await deleteIdpFactor(id!));
      notifySuccess({ message: texts.delete[type].success() });
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, mfaL10n.place()) });
      // If the factor may be gone in spite of the failure, or was gone already, the shown list can
      // be wrong and is fetched again.
      if (mayHaveActed(failure) || isMissing(failure)) await fetchDestinations();
    }
    // Reached after a success and after a handled failure, so the customer returns to the list
    // either way.
    setPending(undefined);
  };
  return (
    <Card>
      <Text tag="p" mb={3}>
        {texts.description()}
      </Text>
      <div className={columns.columns}>
        {enrolled.map((factor) => (
          <IdpFactorItem key={factor.id} destination={factor} isDeleteAllowed={enrolled.length > 1} onDelete={setPending} />
        ))}
      </div>
      {canAdd && (
        <Button
          color="callToAction"
          className="mt-3"
          onClick={() => {
            setDrawerTitle(texts.addTitle);
            setAdding(true);
          }}
        >
          {texts.addAnotherBtn()}
        </Button>
      )}
      {pending && (
        <ConfirmModal
          isOpen
          onClose={() => setPending(undefined)}
          title={texts.delete[pending.type].title()}
          text={texts.delete[pending.type].text()}
          confirmText={texts.delete.confirmBtn()}
          cancelText={texts.delete.cancelBtn()}
          onConfirm={() => confirmDelete(pending)}
        />
      )}
    </Card>
  );
}
