import { useEffect, useState } from 'react';
import type { EBill, ServerSourceOption } from '@/api/money-movement';
import { EBillActivationStatus, EBillStatus, TransferMethod } from '@/api/money-movement-values';
import { getState, velto } from '@/core/global';
import { followLink } from '@/core/rest';
import { destroyNotifications, notifyError, notifyWarning } from '@/ui-kit/notifications';
import { AddRecipientType, TransferType } from '../../../model/enumerations';
import { findById } from '../../../model/recipient';
import type { TransferFormValues } from '../../../model/transferValues';
import { fetchEbillForEndpoint, fetchLatestUnpaidEbill } from '../../../services/ebillServices';
import { fetchDestinationsForSource, fetchExternalRecipients, fetchRecipient } from '../../../services/recipientServices';
import {
  fetchSourceOptionsByMethod,
  fetchSourceOptionsForDestination,
  fetchSourceOptionsForTransfer,
  fetchTransferNowMeta,
  toSourceOptions,
} from '../../../services/transferServices';
import { fetchWireTemplates } from '../../../services/wireTemplateServices';
import { MoneyMovementActions, MoneyMovementSelectors } from '../../../state/moneyMovementSlice';
import { transferCreateL10n } from '../../../texts/transferFormTexts';
import type { TransferWizardData } from '../host/transferHost';
import { useTransferWizard } from '../host/TransferWizardContext';
import type { TransferChange } from '../rules/applyChange';
import { derive, getSettledBill, pairOf, paysOpenedEbill } from '../rules/derive';
import { getDefaultSourceAccount } from './defaultSource';
import { useArrival } from './useArrival';

/** What the bank offers decides on lists and fields alike. It comes with the session or, when that failed, now. */
async function withOffers<Value>(load: () => Promise<Value>): Promise<Value> {
  if (!MoneyMovementSelectors.hasMMProps(getState())) {
    await Promise.resolve<unknown>(velto.store?.dispatch(MoneyMovementActions.fetchMMProps()));
  }
  return load();
}

const methodOf = ({ type }: TransferWizardData) =>
  type === TransferType.Wire ? TransferMethod.Fedwire : TransferMethod.Internal;

/** The accounts to pay from: of a saved transfer, of any way, or of the chosen recipient. */
function askForSources(values: TransferFormValues, data: TransferWizardData) {
  const { id, destination, recurring } = values;
  if (id) return { question: `transfer ${id}`, load: () => fetchSourceOptionsForTransfer(id) };
  if (data.sourceFirst && data.allowDestinationChange && !data.isPayLoan) {
    return { question: 'all', load: () => fetchSourceOptionsByMethod(methodOf(data)) };
  }
  if (!destination) return { question: undefined, load: async () => [] };
  const preferred = String(recurring || paysOpenedEbill(values, data));
  return {
    question: `${destination} ${preferred}`,
    load: () => fetchSourceOptionsForDestination(destination, preferred),
  };
}

function askForDestinations({ id, source, destination }: TransferFormValues, data: TransferWizardData) {
  if (destination && (id || !data.allowDestinationChange)) {
    return { question: `only ${destination}`, load: async () => [await fetchRecipient(destination)] };
  }
  if (!data.sourceFirst) return { question: 'payees', load: () => fetchExternalRecipients(AddRecipientType.Payments) };
  if (!source && !data.isPayLoan) return { question: undefined, load: async () => [] };
  return { question: `from ${source}`, load: () => fetchDestinationsForSource(methodOf(data), source || undefined) };
}

const BILL_CLOSED = 'bill-closed';

/** Speaks of the chosen payee's bill, and goes with that payee and with the form. */
function useBillClosedNotice(isClosed: boolean) {
  useEffect(() => {
    if (!isClosed) return undefined;
    // The bank may have refused the payment for it: one reason is enough.
    destroyNotifications('error');
    notifyWarning({ id: BILL_CLOSED, message: transferCreateL10n.billClosed });
    return () => document.getElementById(BILL_CLOSED)?.remove();
  }, [isClosed]);
}

const isSameParty = (question = '', former = '') => question.split(' ')[0] === former.split(' ')[0];

/** Loads what the details need, and hands each arrival to the form as a change. */
export function useTransferLists(values: TransferFormValues, apply: (change: TransferChange) => void) {
  const { data, setWizardData } = useTransferWizard();
  const { id, destination, ebillId } = values;
  const isPayment = data.type === TransferType.Payment;

  const sourcesWanted = askForSources(values, data);
  const sources = useArrival({
    ...sourcesWanted,
    load: () => withOffers(sourcesWanted.load),
    answered: data.sourcesFor,
    readAt: data.sourcesAt,
    onArrival(sourceAccounts, sourcesFor, sourcesAt) {
      setWizardData({ sourceAccounts, sourcesFor, sourcesAt });
      apply({ arrived: 'lists' });
    },
  });

  const destinationsWanted = askForDestinations(values, data);
  const destinations = useArrival({
    ...destinationsWanted,
    load: () => withOffers(destinationsWanted.load),
    answered: data.destinationsFor,
    readAt: data.destinationsAt,
    onArrival(destinationAccounts, destinationsFor, destinationsAt) {
      setWizardData({ destinationAccounts, destinationsFor, destinationsAt });
      apply({ arrived: 'lists' });
    },
  });

  // What was offered for a former choice is not offered for this one.
  const known: TransferWizardData = {
    ...data,
    sourceAccounts: isSameParty(sourcesWanted.question, data.sourcesFor) ? data.sourceAccounts : undefined,
    destinationAccounts:
      destinationsWanted.question === data.destinationsFor ? data.destinationAccounts : undefined,
  };

  const { method } = derive(values, known);
  const pair = pairOf(values);
  const services = useArrival({
    question: method === TransferMethod.TransferNow ? pair : undefined,
    answered: data.transferNowFor,
    readAt: data.transferNowAt,
    load: () => fetchTransferNowMeta(values.source, destination, Boolean(id)),
    onArrival(transferNowMetadata, transferNowFor, transferNowAt) {
      setWizardData({ transferNowMetadata, transferNowFor, transferNowAt });
      apply({ arrived: 'lists' });
    },
  });

  // The fee and the dates of the faster way are asked for again before they count, and after each reading of the accounts.
  const details = values.expedited ? findById(known.sourceAccounts, values.source)?.links?.providerDetails : undefined;
  const [fasterWayFor, setFasterWayFor] = useState<string>();
  if (!values.expedited && fasterWayFor) setFasterWayFor(undefined);
  const fasterWay = useArrival({
    question: details && `${pair} ${sources.readings}`,
    answered: fasterWayFor,
    load: async () => toSourceOptions(await followLink<ServerSourceOption[]>(details!)),
    onArrival(fresh, question) {
      setFasterWayFor(question);
      setWizardData({ sourceAccounts: known.sourceAccounts?.map((account) => findById(fresh, account.id) ?? account) });
      apply({ arrived: 'lists' });
    },
    onFailure: (message) => notifyError({ message }),
  });

  const payee = findById(known.destinationAccounts, destination);
  const payers = known.sourceAccounts;
  const usualSource = useArrival({
    question: isPayment && !id && payee && payers ? destination : undefined,
    answered: data.defaultSourceFor,
    load: async () => getDefaultSourceAccount(destination, payers!, payee),
    onArrival(source, defaultSourceFor) {
      // Once for each payee: whoever empties the field again wants another account.
      setWizardData({ defaultSourceFor, offeredSource: source });
      if (source) apply({ arrived: 'defaultSource', destination, source });
    },
  });

  // The payment settles the payee's open bill. A saved one keeps to the bill that it was made for.
  const hasBill = isPayment && payee?.eBillActivationStatus === EBillActivationStatus.Active && (!id || Boolean(ebillId));
  const [bill, setBill] = useState<{ payee: string; readAt: number; ebill?: EBill; isClosedElsewhere: boolean }>();
  useBillClosedNotice(Boolean(bill?.isClosedElsewhere) && bill?.payee === destination);
  const bills = useArrival({
    question: hasBill ? destination : undefined,
    answered: ebillId === undefined ? undefined : bill?.payee,
    readAt: bill?.readAt,
    async load() {
      const known = ebillId ? await fetchEbillForEndpoint(destination, ebillId) : undefined;
      if (id || known?.status === EBillStatus.Unpaid) return { ebill: known, isSettled: false };
      return { ebill: await fetchLatestUnpaidEbill(destination), isSettled: Boolean(ebillId) };
    },
    onArrival({ ebill, isSettled }, question, readAt) {
      // The customer may have paid or dismissed it elsewhere; after a lost answer, here, which the form says already.
      const isClosed = isSettled && Boolean(getSettledBill(values, data));
      setBill({ payee: question, readAt, ebill, isClosedElsewhere: isClosed && !data.hasUnknownOutcome });
      setWizardData({ bill: ebill });
      apply({ arrived: 'ebill', destination: question, ebillId: ebill?.id ?? null, isClosed });
    },
  });

  useArrival({
    question: data.type === TransferType.Wire && !id && !data.wireTemplates ? 'templates' : undefined,
    answered: undefined,
    load: fetchWireTemplates,
    onArrival: ({ wireTemplates }) => setWizardData({ wireTemplates }),
  });

  return {
    known,
    sources,
    destinations,
    services,
    bills,
    ebill: hasBill && bill?.payee === destination ? bill.ebill : undefined,
    /** What is on its way decides what is sent: the account, the way, the fee, the bill. */
    isWaiting: [sources, destinations, services, fasterWay, usualSource, bills].some(
      ({ isLoading, isRereading }) => isLoading || isRereading,
    ),
  };
}

export type TransferLists = ReturnType<typeof useTransferLists>;
