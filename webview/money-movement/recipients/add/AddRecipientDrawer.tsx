import { useState } from 'react';
import { useSelector } from 'react-redux';
import { eventService } from '@/core/events';
import type { RootState } from '@/core/global';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { AddRecipientType } from '../../model/enumerations';
import { canAddRecipient } from '../../state/recipientOffers';
import { getAddRecipientL10n } from '../../texts/recipientKindTexts';
import { AddRecipientFormStep } from './AddRecipientFormStep';
import type { AddRecipientValues, ChosenValues } from './addRecipientValues';
import { RecipientTypeStep } from './RecipientTypeStep';

const { Payments, Transfers } = AddRecipientType;

const otherKind: Partial<Record<AddRecipientType, AddRecipientType>> = { [Payments]: Transfers, [Transfers]: Payments };

export interface AddRecipientDrawerProps {
  done: () => void;
  addRecipientType?: AddRecipientType;
  initialValues?: AddRecipientValues;
}

const isComplete = (values: AddRecipientValues): values is ChosenValues => Boolean(values.type && values.transferMethod);

/** Asks whom the customer wants to pay and how, then for the details. */
export function AddRecipientDrawer({ done, addRecipientType = AddRecipientType.All, initialValues = {} }: AddRecipientDrawerProps) {
  const [contentType, setContentType] = useState(addRecipientType);
  const [values, setValues] = useState(initialValues);
  const [isFormShown, setFormShown] = useState(isComplete(initialValues));
  const other = otherKind[contentType];
  const canSwitch = useSelector((state: RootState) => Boolean(other && canAddRecipient(state, other)));
  const switchKind = canSwitch ? () => setContentType(other!) : undefined;

  return (
    <>
      <DrawerHeader
        title={getAddRecipientL10n(contentType).title}
        goBack={isFormShown ? () => setFormShown(false) : undefined}
        onClose={() => eventService.dispatchEvent('recipient:add:cancelled', { type: values.type })}
      />
      <DrawerContent>
        {isFormShown && isComplete(values) ? (
          <AddRecipientFormStep chosen={values} switchKind={switchKind} done={done} />
        ) : (
          <RecipientTypeStep
            contentType={contentType}
            initialValues={values}
            switchKind={switchKind}
            onChosen={(chosen) => {
              eventService.dispatchEvent('recipient:type:selected', { type: chosen.type });
              setValues(chosen);
              setFormShown(true);
            }}
          />
        )}
      </DrawerContent>
    </>
  );
}

export const createAddRecipientDrawer = (addRecipientType: AddRecipientType, initialValues?: AddRecipientValues) =>
  function OpenedAddRecipientDrawer({ done }: { done: () => void }) {
    return <AddRecipientDrawer {...{ done, addRecipientType, initialValues }} />;
  };
