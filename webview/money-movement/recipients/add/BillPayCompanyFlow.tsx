import { useState } from 'react';
import type { Merchant, RecipientDraft } from '@/api/money-movement';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { payeeSearchL10n } from '../../texts/payeeSearchTexts';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { BillPayCompanyForm } from '../forms/BillPayCompanyForm';
import { BillPayManualCompanyForm } from '../forms/BillPayManualCompanyForm';
import { RecipientForm } from '../forms/RecipientForm';
import { AddRecipientFormHeading } from './AddRecipientFormHeading';
import { PayeeSearchStep } from './PayeeSearchStep';
import type { RecipientSave } from './useRecipientSave';

/** From the directory to a company that only the customer knows: each step asks for more. */
export const BillPayEntryStep = { Search: 'SEARCH', Three: 'THREE', Six: 'SIX' } as const;
export type BillPayEntryStep = (typeof BillPayEntryStep)[keyof typeof BillPayEntryStep];

const transferMethod = TransferMethod.BillPay;
const type = EndpointType.Company;
const newCompany: RecipientDraft = { name: '', type, scheduleTypes: [], provider: { transferMethod } };

const withProvider = (recipient: RecipientDraft, changes: RecipientDraft['provider']): RecipientDraft => ({
  ...recipient,
  provider: { ...recipient.provider, ...changes },
});

export const applyPayeeSearchResult = (recipient: RecipientDraft, result: Merchant): RecipientDraft => {
  const { name, merchantZipRequired, phoneNumber, address: primaryAddress } = result;
  return { ...withProvider(recipient, { merchantZipRequired, phoneNumber, primaryAddress, searchResult: result }), name };
};

/** Entry by hand; what the bank cannot match, the customer confirms. */
function BillPayManualEntryStep({ recipient, save }: { recipient: RecipientDraft; save: RecipientSave['saveNewRecipient'] }) {
  const [unmatched, setUnmatched] = useState<RecipientDraft>();
  const texts = addRecipientL10n.manualEntryModal;
  const confirm = async () => {
    const { sixFactorRequired: _required, searchResult: _result, ...provider } = unmatched!.provider;
    await save({ ...unmatched!, provider: { ...provider, confirmManual: true } });
    setUnmatched(undefined);
  };
  return (
    <>
      <RecipientForm
        recipient={recipient}
        ProviderForm={BillPayManualCompanyForm}
        onSubmit={(draft) => save(draft, () => setUnmatched(draft))}
      />
      <ConfirmModal
        isOpen={Boolean(unmatched)}
        allowClose={false}
        onClose={() => setUnmatched(undefined)}
        text={texts.text}
        confirmText={texts.confirmButtonText}
        onConfirm={confirm}
        cancelText={texts.cancelButtonText}
      />
    </>
  );
}

/** Adds a company to pay bills to: found in the directory, or entered from a bill. */
export function BillPayCompanyFlow({ save: send }: { save: RecipientSave['saveNewRecipient'] }) {
  const [step, setStep] = useState<BillPayEntryStep>(BillPayEntryStep.Search);
  const [recipient, setRecipient] = useState(newCompany);
  // The bank's answer may lead to another step, and must not take anybody out of a new search.
  const [isSaving, setSaving] = useState(false);
  const save: typeof send = async (...draft) => {
    setSaving(true);
    await send(...draft);
    setSaving(false);
  };
  const goTo = (next: BillPayEntryStep, changed: RecipientDraft) => {
    setRecipient(changed);
    setStep(next);
  };

  // What the bank wants to know besides is asked in a form that begins with what was typed.
  const { phoneRequired, sixFactorRequired } = recipient.provider;
  useTypedGuard(Boolean(phoneRequired || sixFactorRequired) && !isSaving);

  const saveCompany = (draft: RecipientDraft) =>
    save(draft, (reason) => {
      // A bank that isn't content with the number needs the whole address, too.
      if (reason === 'phoneRequired' && !phoneRequired) setRecipient(withProvider(draft, { phoneRequired: true }));
      else goTo(BillPayEntryStep.Six, withProvider(draft, { sixFactorRequired: true }));
    });

  if (step === BillPayEntryStep.Search) {
    return (
      <PayeeSearchStep
        onPicked={(result) => goTo(BillPayEntryStep.Three, applyPayeeSearchResult(newCompany, result))}
        onEnterByHand={() => goTo(BillPayEntryStep.Six, newCompany)}
      />
    );
  }
  return (
    <>
      <AddRecipientFormHeading key={step} {...{ type, transferMethod }} />
      {step === BillPayEntryStep.Three ? (
        <RecipientForm recipient={recipient} ProviderForm={BillPayCompanyForm} onSubmit={saveCompany} />
      ) : (
        <BillPayManualEntryStep {...{ recipient, save }} />
      )}
      <TextButton
        className="search-again-btn px-0 mt-3"
        disabled={isSaving}
        onClick={() => goTo(BillPayEntryStep.Search, newCompany)}
      >
        {payeeSearchL10n.searchAgain}
      </TextButton>
    </>
  );
}
