/*
 * Picks the form for a chosen type and method and gives it one shared way to save. Companies paid
 * by bill pay go through a flow of their own; the rest get a heading and a form inside the
 * out-of-band verification. When a form reports another method, the heading and the parent follow,
 * but the form itself stays the one that was chosen.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { Card } from '@/ui-kit/layout/Card';
import { isBusinessProfile } from '../../model/recipient';
import { RecipientsActions } from '../../state/recipientsSlice';
import { RecipientForm } from '../forms/RecipientForm';
import { AddRecipientFormHeading } from './AddRecipientFormHeading';
import type { ChosenValues } from './addRecipientValues';
import { BillPayCompanyFlow } from './BillPayCompanyFlow';
import { BusinessAchRecipientForm } from './BusinessAchRecipientForm';
import { IntlWireRecipientForm } from './IntlWireRecipientForm';
import { OutOfBandVerification } from './OutOfBandVerification';
import { useRecipientSave, type RecipientSave } from './useRecipientSave';

interface FormOfMethodProps {
  chosen: ChosenValues;
  onMethodChange: (method: TransferMethod) => void;
  save: RecipientSave['saveNewRecipient'];
}

/**
 * The order matters: ACH has its own form for business profiles only, so a personal ACH recipient
 * falls through to the general form. That last form is also the only one given onMethodChange, so
 * the heading can't change under the other two.
 */
function FormOfMethod({ chosen, onMethodChange, save }: FormOfMethodProps) {
  const { type, transferMethod } = chosen;
  if (transferMethod === TransferMethod.Ach && isBusinessProfile()) return <BusinessAchRecipientForm {...{ type, save }} />;
  if (transferMethod === TransferMethod.IntlWire) return <IntlWireRecipientForm {...{ type, save }} />;
  return (
    <RecipientForm
      recipient={{ name: '', type, scheduleTypes: [], provider: { transferMethod } }}
      onSubmit={save}
      onMethodChange={onMethodChange}
    />
  );
}

export interface AddRecipientFormStepProps {
  chosen: ChosenValues;
  /** Called when a routing number calls for another way than the chosen one. */
  onMethodChange: (method: TransferMethod) => void;
  done: () => void;
}

/** The form that belongs to the chosen kind of recipient. */
export function AddRecipientFormStep({ chosen, onMethodChange, done }: AddRecipientFormStepProps) {
  const dispatch = useDispatch();
  // The modal is rendered after both branches, so a save from either the bill pay flow or a form
  // can show it.
  const { saveNewRecipient, codeModal } = useRecipientSave(chosen, done);
  const { type, transferMethod } = chosen;
  // Kept apart from chosen, which still decides the form. If ACH was chosen and the form reports
  // TransferNow, the heading changes to TransferNow while FormOfMethod still receives ACH.
  const [shownMethod, setShownMethod] = useState(transferMethod);
  // Both conditions count: a person paid by bill pay gets the general form.
  const isBillPayCompany = transferMethod === TransferMethod.BillPay && type === EndpointType.Company;

  // Asks for the groups once when the step mounts, since dispatch keeps its identity for the same
  // store.
  useEffect(() => {
    dispatch(RecipientsActions.getRecipientGroups());
  }, [dispatch]);

  return (
    <Card>
      {isBillPayCompany ? (
        <BillPayCompanyFlow save={saveNewRecipient} />
      ) : (
        <OutOfBandVerification
          feature={`moneyMovement.recipient.${type.toLowerCase()}`}
          verificationType="RECIPIENT"
        >
          {shownMethod !== TransferMethod.IntlWire && (
            <AddRecipientFormHeading key={shownMethod} type={type} transferMethod={shownMethod} />
          )}
          <FormOfMethod
            chosen={chosen}
            save={saveNewRecipient}
            onMethodChange={(method) => {
              setShownMethod(method);
              onMethodChange(method);
            }}
          />
        </OutOfBandVerification>
      )}
      {codeModal}
    </Card>
  );
}
