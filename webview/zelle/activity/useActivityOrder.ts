import type { AxiosRequestConfig } from 'axios';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { sendOrder, useIsSending, useOrder } from '@/core/orders';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { destroyNotifications, ToastType } from '@/ui-kit/notifications';
import { tellOutcome } from '@/ui-kit/notifications/tellOutcome';
import { outcomeTexts } from '../texts/paymentTexts';
import { say } from '../texts/zelleText';

interface Action<Entry> {
  request: (entry: Entry, options: AxiosRequestConfig) => Promise<unknown>;
  /** What the customer reads when it is done, and when it is refused. */
  done: string;
  refused: string;
}

/** Sends what touches money on its way: a new try, a refusal, a cancellation. Each needs the entry read anew. */
export function useActivityOrder<Entry>(entry: Entry, reload: () => Promise<unknown>) {
  const order = useOrder(entry, entry);
  const isSending = useIsSending();
  const isShown = useIsShown();
  const { send: guard, codeModal } = useGuardedRequest(OtpFeatureContext.Transfer);

  const act = async ({ request, done, refused }: Action<Entry>) => {
    const place = say(outcomeTexts.place);
    // The refusal of the last try would stand beside the outcome of this one.
    destroyNotifications(ToastType.Error);
    const outcome = await sendOrder(order, request, { guard, place });
    tellOutcome(outcome, { done, refused, place });
    // What has gone out, or may have, is read again by itself.
    if (outcome.end === 'refused' && isShown()) await reload();
  };
  return { act, isSending, codeModal };
}
