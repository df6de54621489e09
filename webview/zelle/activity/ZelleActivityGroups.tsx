/*
 * Renders enrollment activity as two sections, what is pending and everything else, with one
 * clickable row per entry. ZelleActivityGroups sorts the entries once and filters that sorted list
 * twice, so both sections keep the same order. Each row works out its name, amount and status line
 * from its own entry and reports a click through onSelect with the whole entry. A split carries
 * its requests in items, so its name, total and status are drawn from those rather than from the
 * entry itself.
 */
import dayjs from 'dayjs';
import { ZelleActivityStatus, ZelleActivityType, type ZelleEnrollmentActivity } from '@/api/zelle';
import { ButtonBase } from '@/ui-kit/buttons/ButtonBase';
import { formatCurrency, sumAmounts } from '@/ui-kit/format';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { RecipientItemDetails } from '../recipients/RecipientItem';
import { activityTexts as texts, splitPeopleTexts } from '../texts/activityTexts';
import { say } from '../texts/zelleText';
import { getStatusText, isOutgoing, summarizeSplitStatuses } from './activityRules';

/** "Ann Lee", or "Ann Lee and 2 others" of a split. */
function getPeople({ participant, items = [] }: ZelleEnrollmentActivity): string {
  const recipient = items[0]?.participant?.fullName;
  if (!recipient) return participant?.fullName ?? '';
  // The count leaves out the person who is named. One item gives 0 and picks the first text, two
  // give 1 and the second; three give 2, which is past the end of the pair, so the text for
  // several is used with a count of 2.
  const count = items.length - 1;
  return say([splitPeopleTexts.one, splitPeopleTexts.two][count] ?? splitPeopleTexts.several, { recipient, count });
}

function ZelleActivityRow({ activity, onSelect }: { activity: ZelleEnrollmentActivity; onSelect: () => void }) {
  const { type, status, timestamp, items = [] } = activity;
  const isSplit = type === ZelleActivityType.Split;
  const people = getPeople(activity);
  // A split's total is added up from its items; the entry's own amount is not used for it.
  const amount = formatCurrency(isSplit ? sumAmounts(items.map((item) => item.amount)) : activity.amount);
  return (
    <ButtonBase block onClick={onSelect}>
      <RecipientItemDetails
        name={people}
        avatarName={isSplit ? String(items.length) : people}
        details={
          <>
            {isSplit ? summarizeSplitStatuses(items) : getStatusText(status, type)}
            <br />
            {dayjs(timestamp).format('MMM DD')}
          </>
        }
      >
        <Text weight="bold" color={isOutgoing(activity) ? undefined : 'primary.main'}>
          {isOutgoing(activity) ? `-${amount}` : amount}
        </Text>
      </RecipientItemDetails>
    </ButtonBase>
  );
}

interface ZelleActivityGroupsProps {
  activity: readonly ZelleEnrollmentActivity[];
  onSelect: (activity: ZelleEnrollmentActivity) => void;
}

/** What waits and what is done, each with the latest first. */
export function ZelleActivityGroups({ activity, onSelect }: ZelleActivityGroupsProps) {
  // toSorted returns a new array, so the list handed in stays as it was. The timestamps are
  // compared as text, which gives the order of time only while they share one format that sorts by
  // date.
  const latestFirst = activity.toSorted((a, b) => b.timestamp.localeCompare(a.timestamp));
  const isPending = ({ status }: ZelleEnrollmentActivity) => status === ZelleActivityStatus.Pending;
  const groups = [
    { title: texts.pending, members: latestFirst.filter(isPending) },
    { title: texts.past, members: latestFirst.filter((one) => !isPending(one)) },
  ];
  // A group without members yields false, which React draws as nothing, so no heading with (0)
  // appears.
  return groups.map(
    ({ title, members }) =>
      members.length > 0 && (
        <section key={title.name}>
          <Heading size="lg">{`${say(title)} (${members.length})`}</Heading>
          {members.map((one) => (
            <ZelleActivityRow key={one.id} activity={one} onSelect={() => onSelect(one)} />
          ))}
        </section>
      ),
  );
}
