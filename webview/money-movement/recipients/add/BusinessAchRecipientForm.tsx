/*
 * Collects an ACH recipient for a business profile and saves it once the agreement is accepted.
 * The recipient's type decides which fields appear, and the bank's settings decide how the account
 * is activated. Those same decisions go into the validation schema, so what is shown and what is
 * demanded have to be changed together. The routing number lookup is shared through a context
 * between the fields and the schema.
 */
import { Plus } from 'lucide-react';
import { useState } from 'react';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { getState } from '@/core/global';
import { isEnabled } from '@/core/settings';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { AddressFields } from '@/ui-kit/forms/AddressFields';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Divider } from '@/ui-kit/layout/Divider';
import { getAchSecCode } from '../../model/recipient';
import { isFieldVisible, readProviderProps } from '../../state/providerProps';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { isMicroDepositRequired, isPrenoteRequired } from '../activationRules';
import { AchAccountFields } from '../forms/AchAccountFields';
import { ActivationText } from '../forms/ActivationText';
import { ExternalAccountAgreement, useExternalAccountAgreement } from '../forms/ExternalAccountAgreement';
import { FieldCell, FieldGrid } from '../forms/FieldGrid';
import { FundingAccountField } from '../forms/PreferredAccountField';
import { RecipientGroupField } from '../forms/RecipientGroupField';
import { SecondaryAccountSection } from '../forms/SecondaryAccountSection';
import { SubmitRow } from '../forms/SubmitRow';
import { RtnValidationContext, useRtnValidation } from '../useRoutingNumberLookup';
import { achRecipientSchema, emptyAchRecipient, toBusinessAchRecipient } from './achRecipient';
import type { RecipientSave } from './useRecipientSave';

const METHOD = TransferMethod.Ach;
const texts = addRecipientL10n.forms;

const RecipientNameFields = () => (
  <>
    <FieldCell weight={2}>
      <TextField name="name" label={texts.name} maxLength={32} required />
    </FieldCell>
    <FieldCell weight={2}>
      <TextField name="nickname" label={texts.nickname} maxLength={30} />
    </FieldCell>
  </>
);

/** The company's own number for the employee. */
const EinField = () => (
  <FieldCell weight={2}>
    <TextField name="employeeId" label={texts.ein} maxLength={15} />
  </FieldCell>
);

/**
 * Gives false when the bank's settings hide the address, which React renders as nothing.
 */
const RecipientAddressField = () =>
  isFieldVisible(METHOD, 'endpoint', 'primaryAddress') && <AddressFields labels={texts.address} />;

interface BusinessAchRecipientFormProps {
  type: EndpointType;
  save: RecipientSave['saveNewRecipient'];
}

/** Whom a company pays by ACH: its own account elsewhere, another company, or an employee. */
export function BusinessAchRecipientForm({ type, save }: BusinessAchRecipientFormProps) {
  // Also passed to the schema, so removing the section changes the rules along with the fields.
  const [showSecondaryAccount, setShowSecondaryAccount] = useState(false);
  const rtnValidation = useRtnValidation();
  const agreement = useExternalAccountAgreement(type);
  // The second argument is fixed because the form step shows this form to business profiles only.
  const secCode = getAchSecCode(type, true);
  // Read from the store at render time without subscribing, so a changed setting counts from the
  // next render on.
  const requireMicroDeposit = isMicroDepositRequired(getState(), secCode);
  // Never true together with requireMicroDeposit, which is itself false as soon as a prenote is
  // required for the same code.
  const requirePreNote = isPrenoteRequired(getState(), secCode);
  const isPerson = type === EndpointType.Person;
  // A company or a person always needs a funding account. The customer's own account elsewhere
  // needs one only for the small deposits: with a prenote required, requireMicroDeposit is false,
  // so the field is left out and the schema is told the same.
  const requireFundingAccount = type !== EndpointType.Account || requireMicroDeposit;
  // Built anew in each render, so the rules work with the current lookup results and the current
  // state of the second account. Without provider properties for ACH, the account type is not
  // required.
  const rules = achRecipientSchema({
    type,
    requireFundingAccount,
    showSecondaryAccount,
    rtnValues: rtnValidation.rtnValues,
    rtnValidationEnabled: isEnabled('moneyMovement.recipients.rtnValidation.enabled'),
    requireAccountType: Boolean(readProviderProps(METHOD)?.endpointAccountTypeRequired),
  });
  // A second account is for people only, and only where the bank has turned it on. The button that
  // adds it goes away while the section is open and returns when the section is removed.
  const allowMultipleAccounts = isPerson && isEnabled('moneyMovement.ach.ppd.multipleAccounts.enabled');

  // The context carries the very object whose rtnValues went into the schema. A second lookup made
  // further down would leave the rules without its results.
  return (
    <RtnValidationContext value={rtnValidation}>
      <FormContainer
        initialValues={emptyAchRecipient}
        validationSchema={rules}
        onSubmit={async (values) => {
          // Acceptance comes first: if it is refused, nothing is sent. Awaiting the save keeps the
          // submit handler pending until the save has ended.
          if (await agreement.accept()) await save(toBusinessAchRecipient(values, type));
        }}
      >
        <Form className="ach-recipient-form" autoComplete="off">
          <TypedGuard />
          <FieldGrid>
            <RecipientNameFields />
            {isPerson && <EinField />}
            {requireFundingAccount && (
              <FieldCell weight={2}>
                <FundingAccountField destinationType={type} transferMethod={METHOD} />
              </FieldCell>
            )}
            <RecipientGroupField />
          </FieldGrid>
          {isPerson && <RecipientAddressField />}
          <Divider my={4} />
          <FieldGrid>
            <AchAccountFields />
            {type === EndpointType.Company && (
              <FieldCell weight={2}>
                <TextField name="secondaryAccountNumber" label={texts.billerAccountNumber} maxLength={34} required />
              </FieldCell>
            )}
          </FieldGrid>
          {allowMultipleAccounts && !showSecondaryAccount && (
            <TextButton data-field="" className="px-0 mb-3" color="callToAction" onClick={() => setShowSecondaryAccount(true)}>
              <Plus size="1.25rem" aria-hidden /> {addRecipientL10n.addSecondaryAccountBtn}
            </TextButton>
          )}
          {showSecondaryAccount && (
            <SecondaryAccountSection
              title={addRecipientL10n.secondaryAccountTitle}
              nested
              onRemove={() => setShowSecondaryAccount(false)}
            />
          )}
          <ExternalAccountAgreement terms={agreement.terms} />
          <ActivationText
            transferMethod={METHOD}
            endpointType={type}
            preNote={requirePreNote}
            microDeposit={requireMicroDeposit}
          />
          <SubmitRow text={texts.save} disabled={!agreement.isReadable} />
        </Form>
      </FormContainer>
    </RtnValidationContext>
  );
}
