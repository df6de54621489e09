/*
 * Edits the second account of an employee and its share of the pay. The recipient gives the
 * initial values, and the validation depends on the routing number results and on whether a
 * funding account is still to be chosen. A submit cleans the values, saves them and then calls
 * `onSaved`; a failure is reported and `onSaved` isn't called. One `rtnValidation` object serves
 * both the schema and, through the context, the fields.
 */
import type { Recipient } from '@/api/money-movement';
import { SplitType, TransferMethod } from '@/api/money-movement-values';
import { isEnabled } from '@/core/settings';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { schema } from '@/ui-kit/validation';
import { saveSecondaryAccount } from '../../services/recipientServices';
import { readProviderProps } from '../../state/providerProps';
import { addRecipientL10n, recipientDetailsL10n } from '../../texts/recipientFormTexts';
import { withClearNumbers } from '../accountNumbers';
import { orAbsent, secondaryAccountRules, withoutSecondBranch } from '../add/achRecipient';
import { SecondaryAccountSection } from '../forms/SecondaryAccountSection';
import { SubmitRow } from '../forms/SubmitRow';
import { notifySaveFailure } from '../notifySaveFailure';
import { RtnValidationContext, useRtnValidation, type RtnValidation } from '../useRoutingNumberLookup';

interface SecondaryAccountFormProps {
  recipient: Recipient;
  /**
   * Called after a successful save, never after a failed one.
   */
  onSaved(): void;
}

/** The account that pays the employee: chosen on this form, or when the employee was added. */
const getFundingAccountId = ({ provider, preferredAccountId }: Recipient) => preferredAccountId || provider.preferredAccountId;

/**
 * Every field starts with a value, '' where the provider has none, so that the inputs are
 * controlled from the start. A recipient without a split starts with `SplitType.Amount`. The
 * defaults in the destructuring replace undefined only, so a `splitAmount` of null stays null,
 * which its type allows for.
 */
function getInitialValues(recipient: Recipient) {
  const { provider } = recipient;
  const { splitType = SplitType.Amount, splitAmount = '', splitPercent = '' } = provider;
  return {
    secondaryAccountType: provider.secondaryAccountType ?? '',
    secondaryAccountNumber: provider.secondaryAccountNumber ?? '',
    secondaryRoutingNumber: provider.secondaryRoutingNumber ?? '',
    secondaryFiName: provider.secondaryFiName ?? '',
    splitType: splitType as SplitType,
    splitAmount: splitAmount as number | '' | null,
    splitPercent: splitPercent as number | '',
    fundingAccountId: getFundingAccountId(recipient) ?? '',
  };
}

/**
 * Part of the schema only where the recipient has no funding account yet.
 */
const fundingAccountRule = schema.number().required(addRecipientL10n.forms.validate.preferredAccountId.required);

/**
 * Built anew on each render, so that it checks against the latest `rtnValues`. Without provider
 * properties for ACH the account type isn't required. Spreading `false` adds no key, which leaves
 * the funding account unchecked when it is known already.
 */
const secondaryAccountSchema = (rtnValues: RtnValidation['rtnValues'], requireFundingAccount: boolean) =>
  schema.object({
    ...secondaryAccountRules({
      rtnValues,
      rtnValidationEnabled: isEnabled('moneyMovement.recipients.rtnValidation.enabled'),
      requireAccountType: Boolean(readProviderProps(TransferMethod.Ach)?.endpointAccountTypeRequired),
    }),
    ...(requireFundingAccount && { fundingAccountId: fundingAccountRule }),
  });

/** The second account of an employee, and its share of each payment. The account itself can only be replaced whole. */
export default function SecondaryAccountForm({ recipient, onSaved }: SecondaryAccountFormProps) {
  // A `splitType` on the provider means that the second account exists. The section below is then
  // told not to let the account be changed, while the share stays open to editing.
  const { type, provider } = recipient;
  // If this is empty, the form has to ask for the funding account: the schema then requires it,
  // and the section gets the same value.
  const preferredAccountId = getFundingAccountId(recipient);
  const rtnValidation = useRtnValidation();
  return (
    <RtnValidationContext value={rtnValidation}>
      <FormContainer
        initialValues={getInitialValues(recipient)}
        validationSchema={secondaryAccountSchema(rtnValidation.rtnValues, !preferredAccountId)}
        onSubmit={async (values) => {
          // `withClearNumbers` goes over the values before anything is picked from them. The
          // fields named here can be left empty and are passed through `orAbsent` below; the rest
          // stay together in `account` and are sent as they are.
          const { secondaryAccountType, splitAmount, splitPercent, fundingAccountId, ...account } = withClearNumbers(values);
          try {
            // The order of the spreads matters: `withoutSecondBranch` comes after `account`, so
            // its keys win over the form's.
            await saveSecondaryAccount(recipient, {
              ...account,
              ...withoutSecondBranch,
              secondaryAccountType: orAbsent(secondaryAccountType),
              splitAmount: orAbsent(splitAmount),
              splitPercent: orAbsent(splitPercent),
              fundingAccountId: orAbsent(fundingAccountId),
            });
            onSaved();
          } catch (error) {
            // The error ends here, so the submit handler itself finishes normally.
            notifySaveFailure(error);
          }
        }}
      >
        <Form className="secondary-account-form" autoComplete="off">
          <TypedGuard />
          <SecondaryAccountSection
            disableChangingAccount={Boolean(provider.splitType)}
            preferredAccountId={preferredAccountId}
            transferMethod={provider.transferMethod}
            destinationType={type}
          />
          <SubmitRow text={recipientDetailsL10n.secondaryAccount.submitBtn} />
        </Form>
      </FormContainer>
    </RtnValidationContext>
  );
}
