import type {
  AuthChallengeItemType,
  AuthChallengeType,
  ChallengeFieldType,
  ChallengeMessageType,
  LoginChallengeType,
} from './challenge-values';

export interface ChallengeItemField {
  type?: ChallengeFieldType;
  /** The choice is shown but can't be taken. */
  disabled?: boolean;
  masked?: boolean;
  /** A regular expression that the input must match. */
  validation?: string;
}

export interface ChallengeItemOption {
  key: string;
  value: string;
}

export interface ChallengeItem {
  /** Items that the client makes up itself have none. */
  id?: number;
  type: AuthChallengeItemType;
  value?: string;
  /** Opaque to the client, and sent back unchanged. */
  data?: unknown;
  field?: ChallengeItemField;
  options?: ChallengeItemOption[];
  /** Only in answers. */
  response?: string;
}

export interface ChallengeMessage {
  type: ChallengeMessageType;
  text: string;
}

export interface AuthChallenge {
  type: AuthChallengeType | LoginChallengeType;
  items: ChallengeItem[];
  message?: ChallengeMessage;
}

/** Every reply of a challenge endpoint. */
export interface ChallengeEnvelope {
  challenge?: AuthChallenge;
  /** Sent back with the next answer or with a cancel. */
  token?: string;
  isAuthenticated?: boolean;
  authenticated?: boolean;
  previousItems?: ChallengeItem[];
  hostId?: string;
}

export interface ChallengeAnswer {
  challenge: AuthChallenge;
  token?: string;
}
