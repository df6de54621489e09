import type { SourceOption } from '@/api/money-movement';
import type { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { accountLabel, accountOptionLabel } from '@/ui-kit/format';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifyError } from '@/ui-kit/notifications';
import { getEndpointNumericId } from '../../model/recipient';
import { fetchSourceOptions } from '../../services/transferServices';
import { recipientFieldTexts as texts } from '../../texts/recipientFieldTexts';

interface RecipientOfMethod {
  id?: string;
  type?: EndpointType;
  transferMethod: TransferMethod;
}

/** The accounts from which the recipient can be paid; none when they could not be read, which is told. */
export function useSourceOptions({ id, type: destinationType, transferMethod }: RecipientOfMethod, isWanted = true) {
  return useAsync(
    async () => (isWanted ? fetchSourceOptions({ id, destinationType, transferMethod }) : []),
    { watchers: [id, destinationType, transferMethod, isWanted], onError: (error) => notifyError({ message: error }) },
  );
}

/** From where the customer usually pays a bill. */
export function PreferredAccountField({ name, recipient }: { name: string; recipient: RecipientOfMethod }) {
  const [options, { isLoading }] = useSourceOptions(recipient);
  return (
    <SelectField<SourceOption>
      name={name}
      label={texts.preferredAccount}
      placeholder={texts.preferredAccountPlaceholder}
      options={options}
      optionLabel={accountLabel}
      fieldValue="id"
      loading={isLoading}
      disabled={isLoading}
      allowClear
    />
  );
}

interface FundingAccountFieldProps {
  name?: string;
  options: readonly SourceOption[] | undefined;
}

/** From which account money is taken; the form keeps the number alone. */
export const FundingAccountSelect = ({ name = 'fundingAccountId', options }: FundingAccountFieldProps) => (
  <SelectField<SourceOption>
    name={name}
    label={texts.fundingAccount}
    placeholder={texts.preferredAccountPlaceholder}
    options={options}
    optionLabel={accountOptionLabel}
    fieldValue={getEndpointNumericId}
    required
  />
);

export function FundingAccountField(props: Omit<RecipientOfMethod, 'type'> & { destinationType: EndpointType }) {
  const { destinationType, ...recipient } = props;
  const [options, { error, isLoading }, reload] = useSourceOptions({ ...recipient, type: destinationType });
  return (
    <>
      <FundingAccountSelect options={options} />
      {Boolean(error) && !isLoading && (
        <AsyncButton text onClick={() => reload()}>
          {translate('common.loading-failed.btn.retry')}
        </AsyncButton>
      )}
    </>
  );
}
