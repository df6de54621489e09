import { useEffect, useRef, useState, type RefObject } from 'react';
import type { FormActionHelpers } from '@/ui-kit/forms/formState';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { destroyNotifications, notifyError, ToastType } from '@/ui-kit/notifications';
import { hasReply, isRefusal } from '@/core/rest/refusals';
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
  /** The bank waits for no answer to this form any more, or wants another code although this one was accepted. */
  onRestart: () => void;
  /** The form's own place for messages, used while it stands in a dialog. */
  messages: RefObject<HTMLElement | null>;
}

const MODAL = '.velto-modal.otp-modal';
const ignore = () => undefined;

/** The conversation with the server behind the form. */
export function useOtpExchange({ otpContext, onComplete, onCancel, onRestart, messages }: OtpExchangeOptions) {
  const isShown = useIsShown();
  /** Until the code was accepted or the customer cancelled. */
  const isPending = useRef(true);
  const [verification, setVerification] = useState<OtpVerificationStep>();
  const failed = useRef<{ answer: string; isLost: boolean }>(undefined);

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

  /**
   * Runs one request of the exchange; its failure leaves everything as typed. Only what is refused twice, or after the
   * reply to another answer got lost, begins the form anew: the bank has gone on then, and takes nothing from here.
   */
  const attempt = async <Result,>(answer: string, request: () => Promise<Result>): Promise<Result | undefined> => {
    destroyNotifications(ToastType.Error);
    try {
      const result = await request();
      failed.current = undefined;
      return result;
    } catch (failure) {
      const before = failed.current;
      failed.current = { answer, isLost: !hasReply(failure) };
      if (!isShown()) return undefined;
      showFailure(failure);
      if (before && isRefusal(failure) && (before.isLost || before.answer === answer)) {
        isPending.current = false;
        onRestart();
      }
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
      if (isOtpRequired(failure) && isShown()) onRestart();
    }
  };

  return {
    start,
    /** The bank knows no place to send a code to. */
    hasNoChoice: start !== undefined && start.destinations.every(({ disabled }) => disabled),
    verification,
    retry: error && !isLoading ? () => void retry() : undefined,

    async submit({ destinationId, otpCode }: OtpValues, form: OtpFormActions) {
      if (verification) {
        const token = await attempt(otpCode, () => verification.links.validateCode(otpCode.replace(/\s/g, '')));
        // Whoever closed the form meanwhile no longer wants the guarded request.
        if (token !== undefined && isShown()) await complete(token);
      } else if (start) {
        const step = await attempt(destinationId, () => start.links.sendCode(Number(destinationId)));
        if (step) showCodeStep(step, destinationId, form);
      }
    },

    async resend({ destinationId }: OtpValues, form: OtpFormActions): Promise<boolean> {
      const request = verification?.links.resendCode;
      if (!request) return false;
      form.setSubmitting(true);
      const step = await attempt('resend', request);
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
