import type { SourceOption } from '@/api/money-movement';
import type { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { accountLabel, accountOptionLabel } from '@/ui-kit/format';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { getEndpointNumericId } from '../../model/recipient';
import { fetchSourceOptions } from '../../services/transferServices';
import { recipientFieldTexts as texts } from '../../texts/recipientFieldTexts';

interface RecipientOfMethod {
  id?: string;
  type?: EndpointType;
  transferMethod: TransferMethod;
}

/** The accounts from which the recipient can be paid. */
export const useSourceOptions = ({ id, type: destinationType, transferMethod }: RecipientOfMethod, isWanted = true) =>
  useAsync(
    async () => (isWanted ? fetchSourceOptions({ id, destinationType, transferMethod }) : []),
    [id, destinationType, transferMethod, isWanted],
  );

interface PreferredAccountFieldProps {
  name: string;
  label?: string;
  recipient: RecipientOfMethod;
}

/** From where the customer usually pays a bill. */
export function PreferredAccountField({ name, label = texts.preferredAccount, recipient }: PreferredAccountFieldProps) {
  const [options, { isLoading, error }, reload] = useSourceOptions(recipient);
  return (
    <>
      <SelectField<SourceOption>
        name={name}
        label={label}
        placeholder={texts.preferredAccountPlaceholder}
        options={options}
        optionLabel={accountLabel}
        fieldValue="id"
        loading={isLoading}
        disabled={isLoading}
        allowClear
      />
      {error !== undefined && <FieldLoadFailure error={error} onRetry={reload} />}
    </>
  );
}

interface FundingAccountFieldProps {
  name?: string;
  options: readonly SourceOption[] | undefined;
  /** Why they are missing. */
  error?: unknown;
  onRetry(): unknown;
}

/** From which account money is taken; the form keeps the number alone. */
export const FundingAccountSelect = ({ name = 'fundingAccountId', options, error, onRetry }: FundingAccountFieldProps) => (
  <>
    <SelectField<SourceOption>
      name={name}
      label={texts.fundingAccount}
      placeholder={texts.preferredAccountPlaceholder}
      options={options}
      optionLabel={accountOptionLabel}
      fieldValue={getEndpointNumericId}
      required
    />
    {error !== undefined && <FieldLoadFailure error={error} onRetry={onRetry} />}
  </>
);

export function FundingAccountField(props: Omit<RecipientOfMethod, 'type'> & { destinationType: EndpointType }) {
  const { destinationType, ...recipient } = props;
  const [options, { error }, reload] = useSourceOptions({ ...recipient, type: destinationType });
  return <FundingAccountSelect options={options} error={error} onRetry={reload} />;
}
