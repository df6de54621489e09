import type { AxiosRequestConfig } from 'axios';
import { useSyncExternalStore } from 'react';
import { watchForSwitch } from '@/core/actions/profileInUse';
import { getState } from '@/core/global';
import { translate } from '@/core/l10n';
import { mayHaveActed, switchEnded, UnclearOutcome } from '@/core/rest';
import { getNameAmongSeveral, isSwitchingProfile } from '@/core/session';
import { tellMoneyChange } from './moneyChanges';
import { isUnanswered, noteSending, takeUnanswered } from './unanswered';

declare const hasBeenRead: unique symbol;

/** What the customer has read, and so the only thing that can be sent. `useOrder` makes it. */
export interface Order<Draft = unknown> {
  readonly draft: Draft;
  readonly [hasBeenRead]: true;
}

/** How each order ends, and for which profile where the customer has several. */
export type Outcome<Value = undefined> = Ending<Value> & { sender?: string };

type Ending<Value> =
  | { end: 'done'; value: Value }
  /** Nothing has happened; the same order may go again. Held back, it has a forerunner that no headline may deny. */
  | { end: 'refused'; reason: unknown; isHeldBack?: boolean }
  /** Nothing was sent: terms, a question or a code were given up, or the same order has been pressed twice. */
  | { end: 'stopped' }
  /** No answer came: the bank may have acted. Only what is read anew can be sent after that. */
  | { end: 'unknown' };

export interface SendingConditions {
  /** Asks what has to be agreed to first, such as the bank's terms; false when the customer doesn't. */
  agree?: () => Promise<boolean>;
  /** Asks for a one-time code where the bank wants one, and sends again; undefined when the customer gives up. */
  guard?: <Answer>(request: (options?: AxiosRequestConfig) => Promise<Answer>) => Promise<Answer | undefined>;
  /** Where the customer sees what has gone out, as in "Check your scheduled payments": for whoever leaves the page meanwhile. */
  place: string;
  /** What the same order once more would have in common with this one. Whoever has `agree` asks about it there, with `isUnanswered`. */
  subject?: string;
}

/** On its way. */
let held: Order | undefined;
const listeners = new Set<() => void>();

/** Those that the bank has taken, or may have taken. */
const spent = new WeakSet<Order>();

function hold(order?: Order): void {
  held = order;
  for (const listener of listeners) listener();
}

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** True while an order is on its way, also for who has left its page and come back. */
export const useIsSending = (): boolean => useSyncExternalStore(listen, () => held !== undefined);

async function send<Draft, Value>(
  order: Order<Draft>,
  request: (draft: Draft, options: AxiosRequestConfig) => Promise<Value>,
  { agree, guard, place, subject }: SendingConditions,
): Promise<Ending<Value>> {
  const press = async (options: AxiosRequestConfig = {}) => {
    const noteEnd = noteSending(place, subject);
    try {
      const value = await request(order.draft, options);
      noteEnd('done');
      return { value };
    } catch (reason) {
      noteEnd(mayHaveActed(reason) ? 'unknown' : 'refused');
      throw reason;
    }
  };
  const isOtherProfile = watchForSwitch(getState);
  try {
    // Agreeing takes its time: another profile has other accounts, and other payees by the same ids.
    if (agree && (!(await agree()) || isOtherProfile())) return { end: 'stopped' };
  } catch (reason) {
    return { end: 'refused', reason };
  }
  try {
    const answer = await (guard ? guard(press) : press());
    return answer ? { end: 'done', value: answer.value } : { end: 'stopped' };
  } catch (reason) {
    return mayHaveActed(reason) ? { end: 'unknown' } : { end: 'refused', reason };
  }
}

/** While the profile is switched nobody sees how an order ends, and only afterwards is it known whether its page stays. */
async function uncovered(): Promise<void> {
  if (!isSwitchingProfile(getState())) return;
  await switchEnded();
  await new Promise((resolve) => setTimeout(resolve));
}

/** Subjects whose first press was held back: the next one is the customer's decision. */
const asked = new Set<string>();

function findUnasked({ agree, subject, place }: SendingConditions): string | undefined {
  if (subject === undefined) return takeUnanswered(place)[0];
  if (agree || asked.delete(subject) || !isUnanswered(subject)) return undefined;
  asked.add(subject);
  return place;
}

/**
 * The one way for money to leave: one order at a time on the whole page, and each once. `request` hands its options on
 * to the REST client, since they hold the code that the bank wants. It never rejects.
 */
export async function sendOrder<Draft, Value>(
  order: Order<Draft>,
  request: (draft: Draft, options: AxiosRequestConfig) => Promise<Value>,
  conditions: SendingConditions,
): Promise<Outcome<Value>> {
  if (held === order || spent.has(order)) return { end: 'stopped' };
  // Whoever presses hears why nothing happens, also where the button isn't busy along with all others.
  if (held) return { end: 'refused', reason: new Error(translate('common.order-under-way.text')) };
  // Where nobody asks about the same order, the first press tells of one without an answer, and the second goes on.
  const place = findUnasked(conditions);
  if (place) return { end: 'refused', reason: new UnclearOutcome(translate('common.unanswered-order.held-back', { place })), isHeldBack: true };
  hold(order);
  try {
    const sender = getNameAmongSeveral(getState());
    const outcome = { ...(await send(order, request, conditions)), sender };
    await uncovered();
    if (outcome.end === 'done' || outcome.end === 'unknown') {
      spent.add(order);
      tellMoneyChange();
    }
    return outcome;
  } finally {
    hold();
  }
}
