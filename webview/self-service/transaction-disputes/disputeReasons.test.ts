/*
 * Checks how the texts of a dispute are looked up: those of its kind first, then the general ones.
 * A small table of texts stands in for the bank's, with gaps left on purpose so that each fallback
 * is met.
 */
import { beforeAll, expect, test } from 'vitest';
import { initTranslations } from '@/core/l10n';
import { getDisputeReasons, getReasonText, typedDisputeText } from './disputeReasons';

/**
 * CARD has no reason 3, which shows that a gap doesn't end the list, and its reason 16 lies beyond
 * the 15 numbers that are tried, so it must stay out.
 */
const texts = {
  'disputes.auth.infoHeader': 'for all',
  'disputes.auth.CARD.infoHeader': 'for cards',
  'disputes.reason.1.reason': 'general 1',
  'disputes.reason.3.reason': 'general 3',
  'disputes.reason.3.placeholder': 'say more about 3',
  'disputes.reason.placeholder': 'say more',
  'disputes.reason.CARD.1.reason': 'card 1',
  'disputes.reason.CARD.2.reason': 'card 2',
  'disputes.reason.CARD.4.reason': 'card 4',
  'disputes.reason.CARD.16.reason': 'one too many',
  'disputes.reason.CARD.4.placeholder': 'say more about card 4',
  'disputes.reason.CARD.instructions': 'about cards',
};
beforeAll(() => initTranslations(texts));

test.each([
  ['CARD', 'for cards', ['card 1', 'card 2', 'card 4']],
  ['WIRE', 'for all', ['general 1', 'general 3']],
  ['', 'for all', ['general 1', 'general 3']],
  [undefined, 'for all', ['general 1', 'general 3']],
])('a dispute of the kind %j asks in its own words', (type, header, reasons) => {
  expect(typedDisputeText('disputes.auth.__TYPE__.infoHeader', type)).toBe(header);
  expect(getDisputeReasons(type).map(({ text }) => text)).toEqual(reasons);
});

// For card 2 the placeholder is sought at the reason, then at CARD, and is found only in the
// general "say more".
test.each([
  ['disputes.reason.CARD.4.reason', 'placeholder', 'say more about card 4'],
  ['disputes.reason.CARD.2.reason', 'placeholder', 'say more'],
  ['disputes.reason.CARD.2.reason', 'instructions', 'about cards'],
  ['disputes.reason.3.reason', 'placeholder', 'say more about 3'],
  ['disputes.reason.1.reason', 'placeholder', 'say more'],
  // A bare key must not stand in what the customer sends.
  ['disputes.reason.1.reason', 'instructions', ''],
] as const)('%s: %s', (key, kind, text) => {
  expect(getReasonText(key, kind)).toBe(text);
});
