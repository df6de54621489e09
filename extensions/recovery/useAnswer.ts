import { createContext, useRef } from 'react';
import { hasReply, host, isForgotten, isRefusal } from '../host-contract';
import { useIsMounted } from './useIsMounted';

/** Called when the bank no longer waits for the step on the screen; it may have taken an answer whose reply was lost. */
export type StartOver = (wasLost: boolean) => void;

export const StartOverContext = createContext<StartOver>(() => {});

/** Sends an answer to the bank. A refusal is shown, and begins the flow anew where the step has become useless. */
export function useAnswer(startOver: StartOver) {
  const isMounted = useIsMounted();
  /** The last answer whose reply was lost, until the bank says something about the step. */
  const lost = useRef<string>(undefined);
  return async <Reply>(answer: unknown, request: () => Promise<Reply>, take: (reply: Reply) => void): Promise<void> => {
    const text = JSON.stringify(answer);
    // The refusal of the last try would stand beside the outcome of this one. A bank may send it as a warning.
    host.destroyNotifications(['error', 'warning']);
    try {
      const reply = await request();
      lost.current = undefined;
      if (isMounted()) take(reply);
    } catch (error) {
      const before = lost.current;
      if (!hasReply(error)) lost.current = text;
      else if (isRefusal(error)) lost.current = undefined;
      if (!isMounted()) return;
      host.notifyError({ message: error });
      if (isRefusal(error) && (before === text || isForgotten(error))) startOver(before !== undefined);
    }
  };
}
