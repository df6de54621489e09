/*
 * Draws the last page of a dispute from the data that the earlier steps handed on: the
 * confirmation number, then one row for each label and value, then a button that calls done. It
 * sends nothing itself, because the summary step has already sent the dispute and put the number
 * into the data before coming here.
 */
import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import type { WizardStepProps } from '@/ui-kit/flows/wizardStep';
import { accountLabel, formatDisplayDate, formatCurrency } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { DisputeMemo } from './DisputeMemo';
import { DisputeNumber } from './DisputeNumber';
import type { DisputeData } from './disputeRequests';
import { disputeTexts } from './disputeTexts';

const texts = disputeTexts.result;

/** The customer's receipt. */
export function DisputeResultStep({ data, done }: WizardStepProps<DisputeData>) {
  // The reason is a text key and not the text itself, so it's translated below; the empty default
  // gives translate a string even when no reason was set.
  const { account, transaction, reason = '', reasonAdditionalInfo, confirmationNumber } = data;
  // The labels are the keys of this object, so they must differ from one another: two equal ones
  // would merge into a single row. The rows appear in the order written here.
  const rows = {
    [texts.transactionName]: transaction?.name,
    [texts.account]: accountLabel(account),
    [texts.transactionAmount]: formatCurrency(transaction?.amount),
    [texts.transactionDate]: formatDisplayDate(transaction?.date),
    [texts.reason]: translate(reason),
    [texts.memo]: reasonAdditionalInfo && <DisputeMemo>{reasonAdditionalInfo}</DisputeMemo>,
  };
  return (
    <Card>
      <Heading tag="h1" size="h2" mb={2} className="dispute-confirmation-title">
        {texts.title}
      </Heading>
      <Text as="p">{texts.subtitle}</Text>
      <Divider my={3} />
      <DisputeNumber>{confirmationNumber}</DisputeNumber>
      <Divider my={3} />
      <Text as="p" weight="bold">
        {texts.label}
      </Text>
      {Object.entries(rows).map(([name, value]) => (
        <AttributeValue key={name} name={name} value={value} />
      ))}
      <Divider my={3} />
      <Text as="p">{texts.helpText}</Text>
      <AsyncButton color="callToAction" className="dispute-confirm-btn mt-3" onClick={() => done()}>
        {texts.btn}
      </AsyncButton>
    </Card>
  );
}
