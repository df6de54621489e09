/*
 * Asks for one address and puts it into the wizard's record as `serviceAddress`. In the form it
 * lies one level down, under `address`, the name that starting values, schema and fields have to
 * share. `toRecord` takes it out again, so the record does not see that level.
 */
import type { PostalAddress } from '@/api/money-movement';
import { useWizard } from '@/ui-kit/flows/useWizard';
import { AddressFields } from '@/ui-kit/forms/AddressFields';
import { createAddressSchema } from '@/ui-kit/forms/createAddressSchema';
import { schema } from '@/ui-kit/validation';
import { getRecipientDisplayName } from '../../model/recipient';
import { ebillLocationStepL10n as texts } from '../../texts/ebillActivationTexts';
import type { EbillStepperData, EbillStepProps } from './activationSteps';
import { EbillStepForm, EbillStepSection } from './EbillStepForm';

/** The address to which the bills come today. */
export function EbillLocationStep({ back }: EbillStepProps) {
  // The record may hold an unfinished address, since going back keeps what was typed without
  // submitting it.
  const { serviceAddress = {}, recipient } = useWizard<EbillStepperData>().data!.activation;
  return (
    <EbillStepForm<{ address: PostalAddress }>
      initialValues={{ address: serviceAddress }}
      validationSchema={schema.object({ address: createAddressSchema(true) })}
      toRecord={({ address }) => ({ serviceAddress: address })}
      back={back}
    >
      <EbillStepSection title={texts.title} text={texts.text(getRecipientDisplayName(recipient))} />
      <AddressFields name="address" required labels={texts.address} placeholders={texts.address} />
    </EbillStepForm>
  );
}
