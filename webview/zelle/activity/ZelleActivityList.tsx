/*
 * Shows the pending or the completed activity of one tab, page by page. ZelleActivityList reads
 * the first page and hands it to LoadedList, which keeps further pages in its own state and puts
 * them behind the first one on each render. One button under the cards does three things in turn:
 * it unfolds the short list, then fetches the next page for as long as there is one, then folds
 * the list again.
 */
import { useState } from 'react';
import type { ZelleActivityList as ActivityPage, ZelleActivityRecord, ZelleActivityTab } from '@/api/zelle';
import { followLink, type LinkRecord } from '@/core/rest';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError } from '@/ui-kit/notifications';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { fetchActivity } from '../services/activityServices';
import { activityTexts, pagingTexts } from '../texts/activityTexts';
import { loadingTexts, say } from '../texts/zelleText';
import { ZelleActivityCard } from './ZelleActivityCard';

type ListStatus = 'pending' | 'complete';

/**
 * How many cards a folded list shows. A list no longer than this starts unfolded, and gets a
 * button only if there is another page.
 */
const SHORT = 3;

/**
 * A page without entries ends the paging even if it carries a link, so the button doesn't go on
 * offering pages that add nothing.
 */
const nextOf = ({ activities, links }: ActivityPage) => (activities?.length ? links?.nextPage : undefined);

interface ZelleActivityListToggleProps {
  status: ListStatus;
  showsLess: boolean;
  onClick: () => Promise<void>;
}

function ZelleActivityListToggle({ status, showsLess, onClick }: ZelleActivityListToggleProps) {
  const texts = pagingTexts[status];
  return (
    <AsyncButton
      text
      block
      className={`zelle-view-${showsLess ? 'less' : 'more'}-${status}`}
      aria-label={say(showsLess ? texts.lessDescription : texts.moreDescription)}
      onClick={onClick}
    >
      {say(showsLess ? texts.less : texts.more)}
    </AsyncButton>
  );
}

function LoadedList({ status, first }: { status: ListStatus; first: ActivityPage }) {
  const isShown = useIsShown();
  const [more, setMore] = useState<{ activities: ZelleActivityRecord[]; nextPage?: LinkRecord }>();
  // Once a further page is loaded, only its link counts, even when it is undefined. Falling back
  // to the link of the first page then would fetch the second page again.
  const nextPage = more ? more.nextPage : nextOf(first);
  const newest = first.activities ?? [];
  // The first page is read again when money has moved, and may hold some of the second then.
  const older = more?.activities.filter(({ id }) => !newest.some((one) => one.id === id)) ?? [];
  const activities = [...newest, ...older];
  // The length counts only on the first render: three entries start unfolded, four start folded.
  // Later growth of the list doesn't fold it.
  const [isExpanded, setExpanded] = useState(activities.length <= SHORT);

  const toggle = async () => {
    // With five entries and a link to a last page, the first click shows all five, the second
    // fetches the rest, and the third folds the list to three. After that the clicks only unfold
    // and fold.
    if (!isExpanded || !nextPage) return setExpanded(!isExpanded);
    try {
      const page = await followLink<ActivityPage>(nextPage);
      // The new page goes behind those already loaded and its link replaces the old one. After a
      // failure nothing is stored, so the same link serves the next click.
      setMore((loaded) => ({ activities: [...(loaded?.activities ?? []), ...(page.activities ?? [])], nextPage: nextOf(page) }));
    } catch (error) {
      if (isShown()) notifyError({ message: error, defaultText: say(loadingTexts.activity) });
    }
  };

  // An empty completed list disappears with its heading, while an empty pending one stays and says
  // that nothing waits.
  if (status === 'complete' && !activities.length) return null;
  return (
    <section>
      <Heading size="lg">
        {status === 'pending' ? `${say(activityTexts.pending)} (${activities.length})` : say(activityTexts.completed)}
      </Heading>
      {!activities.length && <Text tag="p">{say(activityTexts.emptyPending)}</Text>}
      {(isExpanded ? activities : activities.slice(0, SHORT)).map((activity) => (
        <ZelleActivityCard key={activity.id} activity={activity} />
      ))}
      {(nextPage || activities.length > SHORT) && (
        <ZelleActivityListToggle status={status} showsLess={isExpanded && !nextPage} onClick={toggle} />
      )}
    </section>
  );
}

/** The pending or the completed activity of one tab. */
export function ZelleActivityList({ tab, status }: { tab: ZelleActivityTab; status: ListStatus }) {
  const [first, { error, isLoading }, reload] = useMoneyAsync(() => fetchActivity(tab, status));
  if (isLoading) return <ListPlaceholder />;
  // A page at hand goes before an error, so the failure with its retry shows only when there is no
  // list to draw.
  return first ? <LoadedList status={status} first={first} /> : error ? <LoadFailure text={say(loadingTexts.activity)} onRetry={reload} /> : null;
}
