import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { loadingTexts, say } from '../texts/zelleText';

export interface ActivityReading {
  error: unknown;
  isLoading: boolean;
  reload: () => Promise<unknown>;
}

/** After a try whose answer got lost, an entry read before it would offer the same again. */
export const isActivityKnown = ({ error, isLoading }: ActivityReading): boolean => !isLoading && error === undefined;

/** Stands in place of what can be done about an entry, until it is known. */
export function AwaitedActivity(reading: ActivityReading) {
  const { isLoading, error, reload } = reading;
  if (isActivityKnown(reading)) return null;
  return isLoading ? <ListPlaceholder /> : <LoadFailure text={say(loadingTexts.activity)} error={error} onRetry={reload} />;
}
