import { randomUUID } from 'node:crypto';
import type { AuthChallenge, ChallengeEnvelope, ChallengeItem } from '../webview/api/challenge-records';
import { refuse, Reply } from './area';

export type ChallengeType = AuthChallenge['type'];
export type Message = NonNullable<AuthChallenge['message']>;

/**
 * A way through an exchange: yields what the bank asks next and gets the answered
 * items. A yielded `Reply` is a refusal, after which the same challenge stands.
 */
export type Road<Result> = Generator<AuthChallenge | Reply, Result, ChallengeItem[]>;

export const error = (text: string): Message => ({ type: 'ERROR', text });

export const ask = (type: ChallengeType, items: ChallengeItem[], message?: Message): AuthChallenge => ({
  type,
  items,
  ...(message && { message }),
});

export const responseTo = (items: ChallengeItem[], ...types: ChallengeItem['type'][]): string =>
  items.find(({ type }) => types.includes(type))?.response ?? '';

export const action = (word: string): ChallengeItem => ({ type: 'ACTION', value: word });

export const hasAction = (items: ChallengeItem[], word: string): boolean => responseTo(items, 'ACTION') === word;

export const ITEM_FIELD = { choice: { type: 'CHOICE' }, input: { type: 'INPUT' }, secret: { type: 'INPUT', masked: true } } as const;

/** One sign-in or identity check between a client and the bank, held together by its tokens. */
export class ChallengeExchange<Result> {
  readonly firstToken = randomUUID();
  #token: string = this.firstToken;
  #challenge: AuthChallenge | undefined;
  #answered: ChallengeItem[] = [];
  #outcome: Partial<ChallengeEnvelope> | undefined;

  constructor(
    private readonly road: Road<Result>,
    /** Called once, when the road has come to its end; returns what the last reply says. */
    private readonly finish: (result: Result) => Partial<ChallengeEnvelope>,
  ) {
    this.#go([]);
  }

  /** The latest reply. */
  get envelope(): ChallengeEnvelope {
    if (this.#outcome) return { token: this.#token, ...this.#outcome };
    return {
      isAuthenticated: false,
      authenticated: false,
      token: this.#token,
      challenge: this.#challenge,
      previousItems: this.#answered,
    };
  }

  /** A cancel may come from a client that has kept the first token only. */
  mayCancel = (token: unknown): boolean => token === this.#token || token === this.firstToken;

  answer(body: { token?: string; challenge?: AuthChallenge } | undefined): ChallengeEnvelope | Reply {
    const { token, challenge } = body ?? {};
    if (this.#outcome || token !== this.#token) {
      return refuse(400, 'This step was already answered. Please start again.', 'challenge.outdated');
    }
    if (challenge?.type !== this.#challenge?.type || !Array.isArray(challenge?.items)) {
      return refuse(400, 'This answer doesn’t belong to the question.', 'challenge.mismatch');
    }
    if (challenge.items.some(({ response }) => response === 'boom')) {
      return refuse(400, 'We couldn’t check this just now. Please try again in a moment.', 'challenge.failed');
    }
    const refusal = this.#go(challenge.items);
    if (refusal) return refusal;
    this.#token = randomUUID();
    this.#answered = challenge.items.map(({ response: _secret, ...item }) => item);
    return this.envelope;
  }

  #go(items: ChallengeItem[]): Reply | undefined {
    const { done, value } = this.road.next(items);
    if (value instanceof Reply) return value;
    if (done) this.#outcome = this.finish(value as Result);
    else this.#challenge = value as AuthChallenge;
    return undefined;
  }
}
