/*
 * Opens a drawer in which a travel notice is created or changed, and takes it from reading to
 * confirmation. For an existing notice each opening first reads the stored version, which becomes
 * the form's starting values; a new notice starts at once. Saving swaps the form for the
 * confirmation. The counter `opening` ties a read and a form to one opening, and `start` is the
 * yardstick for validation and for whether there are edits to lose. Closing the drawer reads the
 * cards again.
 */
import { Plane } from 'lucide-react';
import { useMemo, useRef, useState } from 'react';
import type { PaymentCard, TripNotification } from '@/api/card-accounts';
import { isMissing, writeFailureMessage } from '@/core/rest';
import { TextButton, type TextButtonProps } from '@/ui-kit/buttons/TextButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import type { FormState } from '@/ui-kit/forms/formState';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Card } from '@/ui-kit/layout/Card';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { cardControlsService } from '../cardControlsService';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { isEdited } from '../isEdited';
import { UnsavedEdits } from '../UnsavedEdits';
import { useDiscardPrompt } from '../useDiscardPrompt';
import { TravelNoticeConfirmation } from './TravelNoticeConfirmation';
import { TravelNoticeForm } from './TravelNoticeForm';
import { toTravelNoticeValues, toTripNotification, travelNoticeSchema, type TravelNoticeValues } from './travelNoticeValues';
import { getTravelNoticeSettings, hasRoomForTrip } from './travelNoticeSettings';

export interface TravelNoticeProps {
  card: PaymentCard;
  /** Reads all cards again. */
  refetchCardAccounts(): unknown;
}

interface TravelNoticeDrawerProps extends TravelNoticeProps, Omit<TextButtonProps, 'onClick'> {
  /** The notice to change; a new one without. */
  trip?: TripNotification;
}

/**
 * Shared by the prompt on closing the drawer and by `UnsavedEdits` inside the form, so both ask in
 * the same words.
 */
const discardTexts = {
  title: texts.travelNoticePromptModalTitle,
  text: texts.travelNoticePromptModalText,
  cancelText: texts.travelNoticePromptModalCancelButton,
  confirmText: texts.travelNoticePromptModalConfirmButton,
};

/** Whether a saved notice leaves room for one more; without the count nobody knows. */
async function canAddAnother(cardId: PaymentCard['id']): Promise<boolean> {
  // Without a limit in the settings the answer is no, and the request is spared.
  if (!getTravelNoticeSettings().maxTrips) return false;
  try {
    return hasRoomForTrip((await cardControlsService.getTripNotifications(cardId)).tripNotifications);
  } catch {
    // The notice itself is saved by now, so a failed count must not look like a failed save. It
    // only costs the customer the button for another one.
    return false;
  }
}

/** A button, and the drawer in which the customer tells the bank about a trip. */
export function TravelNoticeDrawer({ card, trip, refetchCardAccounts, ...button }: TravelNoticeDrawerProps) {
  const [isOpen, setOpen] = useState(false);
  // Whoever opens it again while it still slides away begins anew, too.
  const [opening, setOpening] = useState(0);
  // While this is set, the confirmation takes the place of the form. It survives closing, so the
  // content doesn't change as the drawer slides away, and is cleared on the next opening.
  const [saved, setSaved] = useState<{ notice: TravelNoticeValues; hasRoom: boolean }>();
  // Gives `close` access to the form's current values. It is empty while a placeholder, a message
  // or the confirmation is shown.
  const form = useRef<FormState<TravelNoticeValues>>(null);
  const isShown = useIsShown();
  const { ask, prompt } = useDiscardPrompt(discardTexts);
  // The notice as the bank holds it now: it may have been changed elsewhere since the list was read.
  const [read, { error: readError }, readAgain] = useAsync(async () => {
    // Nothing is read before the first opening, so a list of many notices doesn't send a request
    // for each row.
    if (!trip || !opening) return undefined;
    const { tripNotifications } = await cardControlsService.getTripNotifications(card.id);
    return { opening, stored: tripNotifications.find(({ tripRefId }) => tripRefId === trip.tripRefId) };
  }, [opening]);
  // A result counts only for the opening it was read for. After a second opening `opening` is 2,
  // and a result marked 1 leaves the placeholder in place until the new one arrives.
  const isRead = !trip || read?.opening === opening;
  const stored = isRead ? read?.stored : undefined;
  // Memoized so that rendering again doesn't hand the form a new object as its initial values.
  // Without a stored notice these are the values for a new one.
  const start = useMemo(() => toTravelNoticeValues(stored), [stored]);

  const open = () => {
    setSaved(undefined);
    // The new number starts a fresh read and, as the form's key, also throws away whatever was
    // typed before.
    setOpening(opening + 1);
    setOpen(true);
  };
  /** The list has to show what was saved here, or what became of a notice whose answer got lost. */
  const closeAndRead = () => {
    setOpen(false);
    void refetchCardAccounts();
  };
  const close = () => {
    // A running save can't be called back, so the drawer stays until its outcome is known.
    if (form.current?.isSubmitting) return;
    // Once saved, or with no form on show, there is nothing to lose and no question to ask.
    // Otherwise the drawer closes only after the customer agrees to discard the edits.
    if (saved || !form.current || !isEdited(form.current.values, start)) closeAndRead();
    else ask(closeAndRead);
  };

  const submit = async (notice: TravelNoticeValues) => {
    const request = toTripNotification(notice);
    try {
      // A notice with a reference is updated, and anything else is created.
      if (trip?.tripRefId) await cardControlsService.updateTripNotification(card.id, trip.tripRefId, request);
      else await cardControlsService.createTripNotification(card.id, request);
    } catch (error) {
      // Deleted elsewhere meanwhile: that shows in place of the form.
      if (trip && isMissing(error)) return void readAgain();
      // The form stays open with its values, so the customer can submit again.
      notifyError({ message: writeFailureMessage(error, texts.place) });
      return;
    }
    // Whoever has gone elsewhere hears of it there.
    if (isShown()) {
      // A changed notice doesn't add to the count, so `hasRoom` is false without a request. For a
      // new one the confirmation waits for the count.
      setSaved({ notice, hasRoom: !trip && (await canAddAnother(card.id)) });
    } else {
      // With the drawer out of sight nobody will press its done button, so the cards are read
      // again right here.
      notifySuccess({ message: texts.travelNoticeSuccessTitle });
      void refetchCardAccounts();
    }
  };

  const content = () => {
    // This comes first because a saved notice has to win over the form. Adding another clears
    // `saved`, and as the form was unmounted meanwhile, it comes back with its starting values.
    if (saved) {
      return (
        <TravelNoticeConfirmation
          card={card}
          notice={saved.notice}
          onAdd={saved.hasRoom ? () => setSaved(undefined) : undefined}
          onDone={closeAndRead}
        />
      );
    }
    if (!isRead) {
      return readError ? <LoadFailure text={texts.loadingFailed} error={readError} onRetry={readAgain} /> : <ListPlaceholder />;
    }
    // The read succeeded but no longer lists the notice. This is also where a save ends up that
    // found the notice missing and read again.
    if (trip && !stored) return <MessagePanel text={texts.travelNoticeGone} />;
    return (
      <FormContainer
        key={opening}
        innerRef={form}
        initialValues={start}
        validationSchema={travelNoticeSchema(start)}
        onSubmit={submit}
      >
        {({ resetForm }) => (
          <Form className="travel-notices-form">
            <UnsavedEdits start={start} texts={discardTexts} />
            <div data-field="">
              <TravelNoticeForm card={card} stored={start} />
            </div>
            <FormActions
              showDivider
              className="travel-notices-buttons mt-3"
              cancelLabel={texts.travelNoticeClearBtn}
              onCancel={() => resetForm()}
              submitLabel={texts.travelNoticeSubmitBtn}
              submitClassName="travel-notice-submit"
            />
          </Form>
        )}
      </FormContainer>
    );
  };

  // The caller's button props are spread first, so they can't replace the color or the click that
  // opens the drawer.
  return (
    <>
      <TextButton {...button} color="callToAction" onClick={open} />
      <Drawer isOpen={isOpen} onClose={close} className="travel-notices-drawer asks-itself">
        <DrawerHeader className="travel-notices-drawer" title={texts.travelNoticeTitle} icon={Plane} />
        <DrawerContent className="travel-notices-drawer-content">
          <Card>{content()}</Card>
        </DrawerContent>
      </Drawer>
      {prompt}
    </>
  );
}
