/*
 * Runs the one-time code exchange with the server as a chain of steps. A GET brings the first
 * envelope, from which the caller picks a destination; each answer is posted back to the same
 * address, and the reply yields the next step, until a checked code gives the token for the
 * guarded request. The steps hold no state of their own beyond the closure from createAnswering,
 * which remembers the reply to be answered next. A refusal surfaces as a thrown error, after which
 * the same step can be tried again.
 */
import { FEATURE_OTP_PATH, MFA_CHANGE_OTP_PATH } from '@/api/authentication';
import {
  AuthChallengeItemType,
  ChallengeAction,
  ChallengeMessageType,
  destinationTypes,
  toAnswerItem,
  withoutField,
  type ChallengeEnvelope,
  type ChallengeItem,
} from '@/api/challenges';
import { httpClient } from '@/core/rest';
import { sameId } from '@/ui-kit/forms/sameId';
import { OtpFeatureContext } from './otpFeatureContext';

/** The guarded feature, or the REST path that runs the exchange. */
export type OtpTarget = OtpFeatureContext | (string & {});

export interface OtpDestination {
  id?: number;
  /** As the server shows it, usually masked. */
  value?: string;
  type: ChallengeItem['type'];
  disabled?: boolean;
}

/** Each step is used once: its requests answer the reply that it was made from. */
export interface OtpDestinationStep {
  destinations: OtpDestination[];
  links: {
    sendCode: (destinationId: number) => Promise<OtpVerificationStep>;
    cancel: () => Promise<unknown>;
  };
}

export interface OtpVerificationStep {
  destinationLabel: string;
  links: {
    /** Absent when the server doesn't offer it. */
    resendCode?: () => Promise<OtpVerificationStep>;
    /** The token for the guarded request; empty when the server needs none to be sent. */
    validateCode: (code: string) => Promise<string>;
    cancel: () => Promise<unknown>;
  };
}

const isContext = (target: OtpTarget) => (Object.values(OtpFeatureContext) as string[]).includes(target);

/**
 * A plain REST path is any string that is not one of the context values.
 */
function addressOf(target: OtpTarget) {
  // This test has to come first: MFAChange is a context value too, and would otherwise go to the
  // shared path with a header.
  if (target === OtpFeatureContext.MFAChange) return { path: MFA_CHANGE_OTP_PATH };
  if (!isContext(target)) return { path: target };
  return { path: FEATURE_OTP_PATH, options: { headers: { 'velto-otp-feature-context': target } } };
}

const itemsOf = ({ challenge }: ChallengeEnvelope): ChallengeItem[] => challenge?.items ?? [];

const isResend = ({ type, value }: ChallengeItem) =>
  type === AuthChallengeItemType.Action && value === ChallengeAction.Resend;

const isToken = ({ type }: ChallengeItem) => type === AuthChallengeItemType.Token;

export const isOtpDestination = ({ type }: ChallengeItem): boolean => destinationTypes.includes(type);

/**
 * The target must be the one the exchange was started with, as it decides both the path and the
 * header.
 */
export async function cancelFeatureOtp(target: OtpTarget, token: string | undefined): Promise<unknown> {
  const { path, options } = addressOf(target);
  const { data } = await httpClient.post<unknown>(`${path}/cancel`, { token }, options);
  return data;
}

/**
 * Sends the answers to one reply of the server. When it refuses them by asking
 * the same again, the next answers, or the end of it all, go to that newer reply.
 */
export function createAnswering(target: OtpTarget, envelope: ChallengeEnvelope) {
  const { path, options } = addressOf(target);
  let latest = envelope;
  // Reads the token when called, so after a refusal it ends the newer reply and not the first one.
  const cancel = () => cancelFeatureOtp(target, latest.token);
  const answer = async (toAnswers: (items: ChallengeItem[]) => ChallengeItem[]): Promise<ChallengeEnvelope> => {
    // Everything else in the envelope, the token included, goes back as it came; only the items
    // are replaced.
    const body = { ...latest, challenge: { ...latest.challenge, items: toAnswers(itemsOf(latest)) } };
    const { data: reply } = await httpClient.post<ChallengeEnvelope>(path, body, options);
    const { type, message } = reply.challenge ?? {};
    // An error message alone is no refusal: with another challenge type the exchange has moved on,
    // and the reply is returned as the next step.
    if (message?.type === ChallengeMessageType.Error && type === latest.challenge?.type) {
      // Must happen before the throw, or the next attempt would answer the outdated reply again.
      latest = reply;
      throw new Error(message.text);
    }
    return reply;
  };
  return { answer, cancel };
}

export function buildOtpVerification(target: OtpTarget, envelope: ChallengeEnvelope): OtpVerificationStep {
  const { answer, cancel } = createAnswering(target, envelope);
  const items = itemsOf(envelope);

  const resendCode = async () => {
    // Every item goes back here, with only the resend action answered; the reply then makes a
    // fresh step that replaces this one.
    const reply = await answer((latest) =>
      latest.map((item) => (isResend(item) ? toAnswerItem(item, ChallengeAction.Resend) : withoutField(item))),
    );
    return buildOtpVerification(target, reply);
  };

  const validateCode = async (code: string) => {
    // At most one destination and one token item are sent, and a kind that the reply lacks is
    // simply left out.
    const reply = await answer((latest) => [
      ...latest.filter(isOtpDestination).slice(0, 1).map(withoutField),
      ...latest.filter(isToken).slice(0, 1).map((item) => toAnswerItem(item, code)),
    ]);
    // Looser than isToken: a type that merely contains the token type's name matches too. An empty
    // result still means success, and getOtpTokenHeaders then adds no header.
    return itemsOf(reply).find(({ type }) => type.includes(AuthChallengeItemType.Token))?.value ?? '';
  };

  return {
    destinationLabel: items.find(isOtpDestination)?.value ?? '',
    links: {
      ...(items.some(isResend) && { resendCode }),
      validateCode,
      cancel,
    },
  };
}

export async function startFeatureOtp(target: OtpTarget): Promise<OtpDestinationStep> {
  const { path, options } = addressOf(target);
  const { data: envelope } = await httpClient.get<ChallengeEnvelope>(path, options);
  const { answer, cancel } = createAnswering(target, envelope);
  return {
    destinations: itemsOf(envelope)
      .filter(isOtpDestination)
      .map(({ id, value, type, field }) => ({ id, value, type, disabled: field?.disabled })),
    links: {
      sendCode: async (destinationId) => {
        // Looks the destination up in the newest reply, so a second try after a refusal sends that
        // reply's item. The other destinations are left out.
        const reply = await answer((latest) => {
          const chosen = latest.find(({ id }) => sameId(id, destinationId)) ?? ({} as ChallengeItem);
          return [toAnswerItem(chosen, chosen.value)];
        });
        return buildOtpVerification(target, reply);
      },
      cancel,
    },
  };
}
