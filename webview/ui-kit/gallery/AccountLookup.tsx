/*
 * Looks up the balance of the account chosen by radio button and shows it in a panel. A choice
 * changes `id`, which is the dependency of the request and so starts a new one; the panel is told
 * about the wait through `loading`.
 */
import { useState } from 'react';
import { httpClient } from '@/core/rest';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { formatCurrency } from '@/ui-kit/format';
import { RadioGroup } from '@/ui-kit/forms/RadioGroup';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { SummaryPanel } from '@/ui-kit/widgets/SummaryPanel';
import { accounts } from './galleryData';

const items = accounts.slice(0, 2).map(({ id, name }) => ({ id: `lookup-${id}`, value: id, label: name }));

/** The savings account answers slowly; whoever has gone on to another one never sees its late answer. */
export function AccountLookup() {
  const [id, setId] = useState('checking');
  const [account, { isLoading }] = useAsync(
    () => httpClient.get<{ id: string; balance: number }>(`/v4/gallery/accounts/${id}`).then(({ data }) => data),
    [id],
  );
  // Taken from the answer and not from the choice, so name and balance belong to the same account.
  // Before the first answer nothing matches.
  const name = accounts.find((one) => one.id === account?.id)?.name;
  return (
    <>
      <RadioGroup name="lookup" items={items} selected={id} onChange={setId} inline />
      <SummaryPanel title="Balance" loading={isLoading} className="mt-3">
        <AttributeValue name={name ?? ''} value={formatCurrency(account?.balance)} valueTextWeight="bold" />
      </SummaryPanel>
    </>
  );
}
