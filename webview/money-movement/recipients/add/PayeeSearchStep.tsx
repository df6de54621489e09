/*
 * Lets the customer search for a company and pick one, or enter the payee by hand. The form hands
 * its merchants up to the step, which keeps them and passes them to the result list.
 */
import { useState } from 'react';
import type { Merchant } from '@/api/money-movement';
import { isEnabled } from '@/core/settings';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { notifyError } from '@/ui-kit/notifications';
import { schema } from '@/ui-kit/validation';
import { findMerchants } from '../../services/payeeServices';
import { payeeSearchL10n as texts } from '../../texts/payeeSearchTexts';
import { PayeeSearchAutocomplete, PayeeSearchInput } from './PayeeSearchInput';
import { PayeeSearchResults } from './PayeeSearchResults';
import { StepHeading } from './StepHeading';

interface PayeeSearchFormProps {
  onSearch: (results: Merchant[]) => void;
}

/**
 * Length counts after trimming, so " a " fails and "ab" passes. Both rules give the same message.
 */
const createRules = () =>
  schema.object({ companyTerm: schema.string().trim().required(texts.tooShort).min(2, texts.tooShort) });

function PayeeSearchForm({ onSearch }: PayeeSearchFormProps) {
  // Either component writes to companyTerm, so the form around them is the same for both.
  const SearchField = isEnabled('moneyMovement.billPay.payee.search.autocomplete.enabled')
    ? PayeeSearchAutocomplete
    : PayeeSearchInput;
  const search = async ({ companyTerm }: { companyTerm: string }) => {
    try {
      // Trims again, so the request does not depend on whether validation changed the submitted
      // value.
      onSearch(await findMerchants(companyTerm.trim()));
    } catch (error) {
      // A failed search does not call onSearch, so the results of the one before stay on screen.
      notifyError({ message: error });
    }
  };
  return (
    <FormContainer initialValues={{ companyTerm: '' }} validationSchema={createRules()} onSubmit={search}>
      <Form autoComplete="off" className="d-flex align-items-start">
        <div className="flex-grow-1 mr-2">
          <SearchField />
        </div>
        <SubmitButton outlined className="search-btn">
          {texts.search}
        </SubmitButton>
      </Form>
    </FormContainer>
  );
}

interface PayeeSearchStepProps {
  onPicked: (result: Merchant) => void;
  /**
   * Offered after any completed search, even one that found companies, but not before the first.
   */
  onEnterByHand: () => void;
}

export function PayeeSearchStep({ onPicked, onEnterByHand }: PayeeSearchStepProps) {
  // Undefined until a search succeeds, which is different from an empty list: that one means
  // nothing was found.
  const [results, setResults] = useState<Merchant[]>();
  return (
    <>
      <StepHeading title={texts.title} subtitle={texts.description} />
      <PayeeSearchForm onSearch={setResults} />
      <PayeeSearchResults results={results} resultClick={onPicked} />
      {results && (
        <TextButton className="enter-by-hand-btn px-0 mt-3" onClick={onEnterByHand}>
          {texts.enterByHand}
        </TextButton>
      )}
    </>
  );
}
