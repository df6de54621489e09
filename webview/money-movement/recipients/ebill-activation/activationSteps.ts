import type { EBillActivation } from '@/api/money-movement';
import type { FormOfRecipient } from '../../services/ebillServices';

export const EbillActivationStep = {
  AccountInfo: 'accountInfo',
  LocationDetails: 'locationDetails',
  Agreements: 'agreements',
} as const;
export type EbillActivationStep = (typeof EbillActivationStep)[keyof typeof EbillActivationStep];

/** A step with nothing to fill in or to choose is left out. */
export const stepsOf = ({ activationFields, serviceAddress, suppressionOptions }: EBillActivation): EbillActivationStep[] => [
  ...(activationFields?.length ? [EbillActivationStep.AccountInfo] : []),
  ...(serviceAddress ? [EbillActivationStep.LocationDetails] : []),
  ...(suppressionOptions?.length ? [EbillActivationStep.Agreements] : []),
];

/** What the steps share. */
export interface EbillStepperData {
  activation: FormOfRecipient<EBillActivation>;
  email?: string;
  /** Steps before or after this one were filled in. */
  hasMore: boolean;
  /** Takes what is typed on the step in view, for whoever goes back and comes again. */
  keep(typed: EBillActivation): void;
}

export interface EbillStepProps {
  id: EbillActivationStep;
  /** Absent on the first step. */
  back?(): void;
}
