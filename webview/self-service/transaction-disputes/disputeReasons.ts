import { l10nKeyExists, translate } from '@/core/l10n';

const MOST_REASONS = 15;

/** The text for this kind of dispute, else the one for all: the pattern holds "__TYPE__" where the kind belongs. */
export function typedDisputeText(pattern: string, disputeType?: string): string {
  const typed = pattern.replace('__TYPE__', disputeType ?? '');
  return translate(disputeType && l10nKeyExists(typed) ? typed : pattern.replace('__TYPE__.', ''));
}

export interface DisputeReason {
  /** What the bank is told. */
  key: string;
  text: string;
}

const reasonsBelow = (path: string): DisputeReason[] =>
  Array.from({ length: MOST_REASONS }, (_, index) => `${path}.${index + 1}.reason`)
    .filter(l10nKeyExists)
    .map((key) => ({ key, text: translate(key) }));

/** The bank's texts are the list: one reason for each that it has written. */
export function getDisputeReasons(disputeType?: string): DisputeReason[] {
  const typed = disputeType ? reasonsBelow(`disputes.reason.${disputeType}`) : [];
  return typed.length ? typed : reasonsBelow('disputes.reason');
}

/** What belongs to a reason: its own text, else that of its list, else the one for all. */
export function getReasonText(reasonKey: string, kind: 'instructions' | 'placeholder'): string {
  const reason = reasonKey.slice(0, reasonKey.lastIndexOf('.'));
  const list = reason.slice(0, reason.lastIndexOf('.'));
  const path = [reason, list, 'disputes.reason'].find((one) => l10nKeyExists(`${one}.${kind}`));
  return path ? translate(`${path}.${kind}`) : '';
}
