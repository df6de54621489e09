/*
 * Requires just the field of the step on screen, so the other one may stay empty.
 */
import { schema } from '@/ui-kit/validation';
import { otpMessages } from './otpMessages';

export const getOtpValidationSchema = (isCodeStep: boolean) =>
  isCodeStep
    ? schema.object({ otpCode: schema.string().required(otpMessages.verify.error()) })
    : schema.object({ destinationId: schema.string().required(otpMessages.destinations.error()) });
