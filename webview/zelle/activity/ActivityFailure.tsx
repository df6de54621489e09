import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { loadingTexts, say } from '../texts/zelleText';

export interface ActivityReading {
  error: unknown;
  isLoading: boolean;
  reload: () => Promise<unknown>;
}

/** Stands in place of what can be done about an entry: after a try whose answer got lost, one read before it would offer the same again. */
export const ActivityFailure = ({ error, reload }: ActivityReading) =>
  error === undefined ? null : <LoadFailure text={say(loadingTexts.activity)} error={error} onRetry={reload} />;
