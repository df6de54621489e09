/*
 * Leads through adding a recipient: first the kind and method, then the form, or a sign-in at
 * another institution instead of the form. Two copies of the choice are held on purpose: one
 * follows the latest method, the other stays as the form began. The form is rendered from the
 * second, so a method that changes while somebody types doesn't throw the typed details away.
 * Going back to the first step and choosing something different starts a fresh form.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { eventService } from '@/core/events';
import type { RootState } from '@/core/global';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { KeptStep } from '@/ui-kit/flows/KeptStep';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { AddRecipientType, RecipientRoute } from '../../model/enumerations';
import { getRecipientsRouteForMethod } from '../../state/providerProps';
import { canAddRecipient } from '../../state/recipientOffers';
import { getAddRecipientL10n } from '../../texts/recipientKindTexts';
import { AddRecipientFormStep } from './AddRecipientFormStep';
import type { AddRecipientValues, ChosenValues } from './addRecipientValues';
import { MxInstantVerificationPanel } from './MxInstantVerificationPanel';
import { RecipientTypeStep } from './RecipientTypeStep';

const { Payments, Transfers } = AddRecipientType;

/**
 * All has no entry, so a drawer opened for every kind finds no other kind and offers no switch.
 */
const otherKind: Partial<Record<AddRecipientType, AddRecipientType>> = { [Payments]: Transfers, [Transfers]: Payments };

export interface AddRecipientDrawerProps {
  done: () => void;
  addRecipientType?: AddRecipientType;
  initialValues?: AddRecipientValues;
}

/** In place of the form, an account elsewhere can be connected by signing in there. */
type Step = 'type' | 'form' | 'connect';

/**
 * Both parts are needed before a form can be picked; the type guard lets the form step take them
 * as certain.
 */
const isComplete = (values: AddRecipientValues): values is ChosenValues => Boolean(values.type && values.transferMethod);

/** Asks whom the customer wants to pay and how, then for the details. */
export function AddRecipientDrawer({ done, addRecipientType = AddRecipientType.All, initialValues = {} }: AddRecipientDrawerProps) {
  const [contentType, setContentType] = useState(addRecipientType);
  const [values, setValues] = useState(initialValues);
  /** What the form began with: a routing number may have called for another method since. */
  const [begun, setBegun] = useState({ chosen: initialValues, count: 0 });
  // A caller that passes both a type and a method lands straight on the form; with a type alone,
  // the customer still has to choose a method.
  const [step, setStep] = useState<Step>(isComplete(initialValues) ? 'form' : 'type');
  const other = otherKind[contentType];
  const canSwitch = useSelector((state: RootState) => Boolean(other && canAddRecipient(state, other)));
  // The assertion holds because canSwitch is true only when another kind exists.
  const switchKind = canSwitch ? () => setContentType(other!) : undefined;

  /** The saved recipient will stand in the list of its method. */
  const followMethod = (method: TransferMethod) => {
    // Only the latest choice changes, not begun. The form's key therefore stays the same and its
    // input survives.
    setValues({ ...values, transferMethod: method });
    const isPayee = getRecipientsRouteForMethod(method, values.type) === RecipientRoute.Payments;
    if (contentType !== AddRecipientType.All) setContentType(isPayee ? Payments : Transfers);
  };
  // Taken from the current kind, so the title follows when the method moves the recipient to the
  // other list.
  const words = getAddRecipientL10n(contentType);
  const goToForm = (chosen: ChosenValues) => {
    // Whoever chooses the same again finds the form as it was left.
    if (!sameValue(chosen, values)) setBegun({ chosen, count: begun.count + 1 });
    // The comparison above must see the old values. Say the form began with ACH and a routing
    // number led to TransferNow: choosing TransferNow again matches and keeps the form, while
    // choosing ACH differs, raises the count from 0 to 1 and mounts an empty one.
    setValues(chosen);
    setStep('form');
  };
  // The way out of connecting: the same kind of account, entered by hand. It skips the first step
  // and its selection event.
  const goToAch = () => goToForm({ type: EndpointType.Account, transferMethod: TransferMethod.Ach });

  return (
    <>
      <DrawerHeader
        title={words.title}
        goBack={step === 'type' ? undefined : () => setStep('type')}
        onClose={() => eventService.dispatchEvent('recipient:add:cancelled', { type: values.type })}
      />
      <DrawerContent>
        {step === 'connect' && (
          <>
            <MxInstantVerificationPanel done={done} goToAch={goToAch} />
            <div className="text-center mt-3">
              <TextButton onClick={goToAch}>{words.backToACHLink}</TextButton>
            </div>
          </>
        )}
        {isComplete(begun.chosen) && (
          <KeptStep key={begun.count} isShown={step === 'form'}>
            <AddRecipientFormStep chosen={begun.chosen} onMethodChange={followMethod} done={done} />
          </KeptStep>
        )}
        {step === 'type' && (
          <RecipientTypeStep
            contentType={contentType}
            initialValues={values}
            switchKind={switchKind}
            onChosen={(chosen) => {
              eventService.dispatchEvent('recipient:type:selected', { type: chosen.type });
              goToForm(chosen);
            }}
            onConnect={() => setStep('connect')}
          />
        )}
      </DrawerContent>
    </>
  );
}

/**
 * Call this once for each opening, not during a render: every call makes a new component type,
 * which React would mount afresh, losing the step and the form.
 */
export const createAddRecipientDrawer = (addRecipientType: AddRecipientType, initialValues?: AddRecipientValues) =>
  function OpenedAddRecipientDrawer({ done }: { done: () => void }) {
    return <AddRecipientDrawer {...{ done, addRecipientType, initialValues }} />;
  };
