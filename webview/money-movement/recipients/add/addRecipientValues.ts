import type { EndpointType, TransferMethod } from '@/api/money-movement-values';

/** What the first step asks for. */
export interface AddRecipientValues {
  type?: EndpointType;
  transferMethod?: TransferMethod;
}

export type ChosenValues = Required<AddRecipientValues>;
