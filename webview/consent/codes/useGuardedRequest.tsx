import type { AxiosRequestConfig } from 'axios';
import { useEffect, useState, type ReactNode } from 'react';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import type { OtpTarget } from './featureOtp';
import { OtpModal } from './OtpModal';
import { getOtpTokenHeaders, isOtpRequired } from './otpRequests';

export interface GuardedRequest {
  /**
   * Settles as the request does. Where the bank wants a one-time code first, the customer is asked for it and the same
   * request goes out again; undefined when the customer gives up.
   */
  send: <Answer>(request: (options?: AxiosRequestConfig) => Promise<Answer>) => Promise<Answer | undefined>;
  codeModal: ReactNode;
}

/** For changes that the bank may guard with a one-time code. */
export function useGuardedRequest(otpContext: OtpTarget): GuardedRequest {
  const isShown = useIsShown();
  const [answerCode, setAnswerCode] = useState<(token?: string) => void>();

  const askForCode = () =>
    new Promise<string | undefined>((resolve) => {
      setAnswerCode(() => (token?: string) => {
        setAnswerCode(undefined);
        resolve(token);
      });
    });

  // Whoever leaves the page while the question is open has given up.
  useEffect(() => () => answerCode?.(), [answerCode]);

  const send: GuardedRequest['send'] = async (request) => {
    for (let options: AxiosRequestConfig | undefined; ; ) {
      try {
        return await request(options);
      } catch (failure) {
        // Whoever has left the page can't be asked any more, and an answer would be awaited for ever.
        if (!isOtpRequired(failure) || !isShown()) throw failure;
        const token = await askForCode();
        if (token === undefined) return undefined;
        options = getOtpTokenHeaders(token);
      }
    }
  };

  const codeModal = (
    <OtpModal
      otpContext={otpContext}
      isOpen={Boolean(answerCode)}
      onComplete={(token) => answerCode?.(token)}
      onClose={() => answerCode?.()}
    />
  );
  return { send, codeModal };
}
