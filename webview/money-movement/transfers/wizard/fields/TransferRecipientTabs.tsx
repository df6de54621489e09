import { useState } from 'react';
import type { EBill, Recipient } from '@/api/money-movement';
import { EBillActivationStatus } from '@/api/money-movement-values';
import { getToday } from '@/ui-kit/format';
import { RecipientTabs } from '../../../ebills/RecipientTabs';
import { TransferType } from '../../../model/enumerations';
import { fetchEbillForEndpoint, fetchLatestUnpaidEbill } from '../../../services/ebillServices';
import { useArrival } from './useArrival';
import { useTransferDetails } from './TransferDetailsContext';

const linksOf = (id: string) => {
  const query = `destinationId=${encodeURIComponent(id)}&limit=3`;
  return {
    pastTransfers: { href: `/v3/mm/transfers/latest?${query}&endDate=${getToday()}` },
    upcomingTransfers: { href: `/v3/mm/transfers/upcoming?${query}&startDate=${getToday()}` },
  };
};

/** What the payee was paid and is owed. The payment settles the bill that is shown here, and no other. */
export function TransferRecipientTabs({ destination }: { destination: Recipient }) {
  const { values, known, earliestDate, apply } = useTransferDetails();
  const { id, ebillId, amount, recurring } = values;
  const [shown, setShown] = useState<{ payee: string; ebill?: EBill }>();

  const sendsEbills = known.type === TransferType.Payment && destination.eBillActivationStatus === EBillActivationStatus.Active;
  // A saved payment keeps to the bill that it was made for.
  const hasEbill = sendsEbills && (!id || Boolean(ebillId));
  const isUndecided = ebillId === undefined;
  const { isLoading, hasFailed } = useArrival({
    question: hasEbill ? destination.id : undefined,
    answered: isUndecided ? undefined : shown?.payee,
    load: () => (ebillId ? fetchEbillForEndpoint(destination.id, ebillId) : fetchLatestUnpaidEbill(destination.id)),
    onArrival(ebill, payee) {
      setShown({ payee, ebill });
      apply({ arrived: 'ebill', destination: payee, ebillId: ebill?.id ?? null });
    },
  });

  if (isLoading || hasFailed) return null;
  const ebill = hasEbill ? shown?.ebill : undefined;
  return (
    <RecipientTabs
      key={`${destination.id} ${ebill?.id}`}
      item={{ ebill, amount: Number(amount), earliestScheduleDate: earliestDate, links: linksOf(destination.id) }}
      showEbill={!recurring}
      initialSelected={ebill && 'EBILL'}
      updateItem={(change) => apply({ arrived: 'ebillAmount', destination: destination.id, ...change })}
    />
  );
}
