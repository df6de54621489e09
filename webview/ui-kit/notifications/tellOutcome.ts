import { translate } from '@/core/l10n';
import type { Outcome } from '@/core/orders';
import { mayHaveActedText } from '@/core/rest';
import { notifyError, notifySuccess, notifyWarning } from '.';

interface OutcomeTexts {
  /** What the customer hears when it went through. */
  done: string;
  /** The bank has taken it, and not all of it went well. */
  isPartly?: boolean;
  /** Stands above the bank's reason: nothing else in view tells what was refused. */
  refused: string;
  /** Where it can be seen, as in "Check your scheduled payments before you try again". */
  place: string;
}

/** For who has left the page of the order since. It stays until it is closed. */
export const tellLeftOrder = (place: string, sender?: string): void =>
  notifyWarning({ title: sender, message: translate('common.unanswered-order.text', { place }), timeout: false });

/** For a customer who has gone elsewhere while the order was on its way. */
export function tellOutcome(outcome: Outcome<unknown>, { done, isPartly, refused, place }: OutcomeTexts): void {
  // Who goes on as another profile would look there in vain.
  const title = outcome.sender;
  if (outcome.end === 'done') (isPartly ? notifyWarning : notifySuccess)({ title, message: done });
  else if (outcome.end === 'refused') notifyError({ title: outcome.isHeldBack ? title : refused, message: outcome.reason });
  else if (outcome.end === 'unknown') notifyWarning({ title, message: mayHaveActedText(place), timeout: false });
}
