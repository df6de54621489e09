/*
 * Shows what was waiting for a customer who has just joined, or a plain sentence when nothing can
 * be attributed to anyone. The list itself is drawn by `ZelleActivityGroups`, which also gets the
 * handler for a chosen entry.
 */
import type { ZelleEnrollmentActivity } from '@/api/zelle';
import { Text } from '@/ui-kit/text/Text';
import { ZelleActivityGroups } from '../activity/ZelleActivityGroups';
import { enrolSuccessTexts as texts } from '../texts/enrolmentTexts';
import { say } from '../texts/zelleText';

interface ZellePendingActivityItemsProps {
  accountName: string;
  activity: ZelleEnrollmentActivity[];
  onSelect: (activity: ZelleEnrollmentActivity) => void;
}

/** What was waiting for the customer to join. */
export function ZellePendingActivityItems({ accountName, activity, onSelect }: ZellePendingActivityItemsProps) {
  // One entry with a participant, its own or that of its first item, is enough to show the whole
  // list, entries without one included. An empty `activity` counts as nothing.
  const isNamed = activity.some(({ participant, items }) => participant ?? items?.[0]?.participant);
  if (!isNamed) return <Text tag="p">{say(texts.nothing)}</Text>;
  return (
    <section>
      <Text tag="h3">{say(texts.pending, { account: accountName })}</Text>
      <ZelleActivityGroups activity={activity} onSelect={onSelect} />
    </section>
  );
}
