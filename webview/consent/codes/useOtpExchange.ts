import { useEffect, useRef, useState, type RefObject } from 'react';
import type { FormActionHelpers } from '@/ui-kit/forms/formState';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { destroyNotifications, notifyError, ToastType } from '@/ui-kit/notifications';
import { startFeatureOtp, type OtpTarget, type OtpVerificationStep } from './featureOtp';
import { isOtpRequired } from './otpRequests';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';

export const initialOtpValues = { destinationId: '', otpCode: '' };
type OtpValues = typeof initialOtpValues;
type OtpFormActions = Pick<FormActionHelpers<OtpValues>, 'resetForm' | 'setSubmitting'>;

export interface OtpExchangeOptions {
  otpContext: OtpTarget;
  /**
   * Called once the code was accepted, to send the guarded request again. When its
   * promise fails because a code is wanted anew, the form begins anew.
   */
  onComplete: (token: string) => unknown;
  onCancel?: () => void;
  /** The guarded request wants another code, although this one was accepted. */
  onRefusedAgain: () => void;
  /** The form's own place for messages, used while it stands in a dialog. */
  messages: RefObject<HTMLElement | null>;
}

const MODAL = '.velto-modal.otp-modal';
const ignore = () => undefined;

/** The conversation with the server behind the form. */
export function useOtpExchange({ otpContext, onComplete, onCancel, onRefusedAgain, messages }: OtpExchangeOptions) {
  const isShown = useIsShown();
  /** Until the code was accepted or the customer cancelled. */
  const isPending = useRef(true);
  const [verification, setVerification] = useState<OtpVerificationStep>();

  const showFailure = (message: unknown) => {
    const target = messages.current?.closest(MODAL) ? `${MODAL} .otp-messages` : undefined;
    notifyError({ message, target });
  };
  const [start, { error, isLoading }, retry] = useAsync(() => startFeatureOtp(otpContext), { onError: showFailure });

  useEffect(
    () => () => {
      if (isPending.current) start?.links.cancel().catch(ignore);
    },
    [start],
  );

  /** Runs one request of the exchange; its failure leaves everything as typed. */
  const attempt = async <Result,>(request: () => Promise<Result>): Promise<Result | undefined> => {
    destroyNotifications(ToastType.Error);
    try {
      return await request();
    } catch (failure) {
      if (isShown()) showFailure(failure);
      return undefined;
    }
  };

  const showCodeStep = (step: OtpVerificationStep, destinationId: string, { resetForm }: OtpFormActions) => {
    setVerification(step);
    resetForm({ values: { destinationId, otpCode: '' } });
  };

  const complete = async (token: string) => {
    isPending.current = false;
    try {
      await onComplete(token);
    } catch (failure) {
      showFailure(failure);
      if (isOtpRequired(failure) && isShown()) onRefusedAgain();
    }
  };

  return {
    start,
    verification,
    retry: error && !isLoading ? () => void retry() : undefined,

    async submit({ destinationId, otpCode }: OtpValues, form: OtpFormActions) {
      if (verification) {
        const token = await attempt(() => verification.links.validateCode(otpCode.replace(/\s/g, '')));
        // Whoever closed the form meanwhile no longer wants the guarded request.
        if (token !== undefined && isShown()) await complete(token);
      } else if (start) {
        const step = await attempt(() => start.links.sendCode(Number(destinationId)));
        if (step) showCodeStep(step, destinationId, form);
      }
    },

    async resend({ destinationId }: OtpValues, form: OtpFormActions): Promise<boolean> {
      const request = verification?.links.resendCode;
      if (!request) return false;
      form.setSubmitting(true);
      const step = await attempt(request);
      if (step) showCodeStep(step, destinationId, form);
      else form.setSubmitting(false);
      return Boolean(step);
    },

    async cancel({ setSubmitting }: OtpFormActions) {
      setSubmitting(true);
      const wasPending = isPending.current;
      isPending.current = false;
      if (wasPending) await start?.links.cancel().catch(ignore);
      if (isShown()) onCancel?.();
    },
  };
}
