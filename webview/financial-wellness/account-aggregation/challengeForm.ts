import type { AggregationChallengeKey, AggregationUserAccount } from '@/api/aggregation';
import { schema } from '@/ui-kit/validation';
import { aggregationL10n as texts } from './aggregationL10n';
import type { ChallengeAnswers } from './aggregationServices';

/** Names of questions hold dots, which a form would take for records: its fields are named by their place. */
export const fieldName = (position: number): string => `answer${position}`;

type AnswerValues = Record<string, string>;

export const emptyAnswers = (keys: AggregationChallengeKey[]): AnswerValues =>
  Object.fromEntries(keys.map((_, position) => [fieldName(position), '']));

export const readAnswers = (keys: AggregationChallengeKey[], values: AnswerValues): ChallengeAnswers =>
  Object.fromEntries(keys.map(({ name }, position) => [name, values[fieldName(position)] ?? '']));

/** A question's text may hold markup, which has no place in a message. */
const bareText = (html = '') => new DOMParser().parseFromString(html, 'text/html').body.textContent;

export const createChallengeSchema = (keys: AggregationChallengeKey[]) =>
  schema.object(
    Object.fromEntries(
      keys.map(({ description }, position) => {
        const message = texts.validation.requiredField(bareText(description));
        return [fieldName(position), schema.string().trim().required(message)];
      }),
    ),
  );

export const selectAccountsSchema = () =>
  schema.object({
    selectedAccounts: schema
      .array()
      .required(texts.validation.selectAccount)
      .min(1, texts.validation.selectAccount),
  });

/** "Savings - Money market - (*4410)" */
export const formatAggregationAccountLabel = ({ nickname, name, product, number }: AggregationUserAccount): string =>
  [nickname || name, product?.name, number && `(${number})`].filter(Boolean).join(' - ');
