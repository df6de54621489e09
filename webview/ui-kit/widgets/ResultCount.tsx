import { translateWithDefault } from '@/core/l10n';
import { SecondaryText } from './SecondaryText';

/** How many entries a search has left, read out when it changes. */
export function ResultCount({ total }: { total: number }) {
  const text =
    total === 1
      ? translateWithDefault('common.result-count.one', '1 result')
      : translateWithDefault('common.result-count.other', '{{total}} results', { total });
  return (
    <SecondaryText as="p" role="status" className="result-count">
      {text}
    </SecondaryText>
  );
}
