import { useMemo, useState } from 'react';
import { AggregationMarker, type AggregationUserAccount } from '@/api/aggregation';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { MultiselectCheckboxFieldset } from '@/ui-kit/forms/MultiselectCheckboxFieldset';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { useAggregationContext } from './AggregationContext';
import { aggregationL10n as texts } from './aggregationL10n';
import { saveSelectedAccounts, type AggregationChallenge } from './aggregationServices';
import type { StepProps } from './AggregationSteps';
import { formatAggregationAccountLabel, selectAccountsSchema } from './challengeForm';
import { SectionTitle } from './SectionTitle';

interface SelectionValues {
  selectedAccounts: (string | number)[];
}

const none: AggregationUserAccount[] = [];

const nothing: SelectionValues = { selectedAccounts: [] };

function NoAccountsView({ institutionName }: AggregationChallenge) {
  const { goBack } = useAggregationContext();
  return (
    <div className="select-accounts no-accounts text-center">
      <SectionTitle title={institutionName} subtitle={texts.noAccounts} />
      <OutlinedButton onClick={goBack}>{texts.backBtn}</OutlinedButton>
    </div>
  );
}

/** Which of the accounts found there the customer wants to see here. */
export function SelectAccountsStep({ challenge, onComplete }: StepProps) {
  const { userAccounts = none, institutionName } = challenge;
  const { onAccountAdded } = useAggregationContext();
  const isShown = useIsShown();
  const [validationSchema] = useState(selectAccountsSchema);
  const items = useMemo(
    () => userAccounts.map((account) => ({ value: account.sourceAccountId, label: formatAggregationAccountLabel(account) })),
    [userAccounts],
  );

  const save = async ({ selectedAccounts }: SelectionValues) => {
    let next: AggregationChallenge;
    try {
      const chosen = userAccounts.filter(({ sourceAccountId }) => selectedAccounts.includes(sourceAccountId));
      next = await saveSelectedAccounts(challenge, chosen);
    } catch (failure) {
      notifyFailedWrite(failure, { title: texts.error.save, place: texts.place, defaultText: texts.error.general });
      return;
    }
    if (isShown() || next.marker !== AggregationMarker.Completed) onComplete(next);
    // The drawer was closed meanwhile: the customer hears of it all the same.
    else onAccountAdded?.();
  };

  if (userAccounts.length === 0) return <NoAccountsView {...challenge} />;
  return (
    <div className="select-accounts">
      <SectionTitle title={institutionName} />
      <FormContainer initialValues={nothing} validationSchema={validationSchema} onSubmit={(values) => save(values)}>
        <Form>
          <TypedGuard hasMore />
          <MultiselectCheckboxFieldset name="selectedAccounts" groupLabel={texts.selectAccounts} items={items} />
          <ButtonRow className="actions mt-4">
            <SubmitButton className="next-btn">{texts.nextBtn}</SubmitButton>
          </ButtonRow>
        </Form>
      </FormContainer>
    </div>
  );
}
