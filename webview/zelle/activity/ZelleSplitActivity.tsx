/*
 * Shows the requests of one split, the pending ones above the completed ones, and lets the
 * customer cancel all pending ones at once. The button for that appears from two pending requests
 * upwards, and only while the last reading has no error. A click hands act a request function that
 * sends one cancellation for each pending entry; act reports a single outcome for them all and
 * supplies the dialog for a code, which is rendered at the end.
 */
import type { AxiosRequestConfig } from 'axios';
import { ZelleActivityStatus, type ZelleActivityRecord } from '@/api/zelle';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Heading } from '@/ui-kit/text/Heading';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { zelleApi } from '../services/zelleApi';
import { activityTexts as texts } from '../texts/activityTexts';
import { say } from '../texts/zelleText';
import { ActivityFailure, type ActivityReading } from './ActivityFailure';
import { useActivityOrder } from './useActivityOrder';
import { ZelleActivityCard } from './ZelleActivityCard';

/** The requests of one split. */
export function ZelleSplitActivity({ activities, reading }: { activities: ZelleActivityRecord[]; reading: ActivityReading }) {
  const { act, isSending, codeModal } = useActivityOrder(activities, reading.reload);
  const isPending = ({ status }: ZelleActivityRecord) => status === ZelleActivityStatus.Pending;
  // Sorting works in place, so it is done on a copy and the prop keeps its order. Pending requests
  // stay oldest first; the reverse below turns only the filtered array, which puts the latest
  // completed one on top.
  const byTime = [...activities].sort((a, b) => a.timestamp.localeCompare(b.timestamp));
  const pending = byTime.filter(isPending);
  const completed = byTime.filter((activity) => !isPending(activity)).reverse();

  const cancelAll = () => {
    // Made anew for each click but outside request, so it outlives a second run of request within
    // the same order.
    const gone = new Set<ZelleActivityRecord['id']>();
    // All are answered before the list is read again. Where a code is asked for, only the others are sent once more.
    const request = async (_activities: unknown, options: AxiosRequestConfig) => {
      // allSettled waits for every answer. With Promise.all the first refusal would end the wait
      // while other cancellations were still under way.
      const answers = await Promise.allSettled(
        pending
          .filter(({ id }) => !gone.has(id))
          .map(async ({ type, id }) => {
            // An id is noted only after its cancellation has succeeded, so a refused one remains
            // due.
            await zelleApi.updateUserActivityDetail(type, id, 'cancel', options);
            gone.add(id);
          }),
      );
      // One refusal makes the whole request fail, with the first reason in the order of pending.
      // Of three requests where the second is refused, the first and third are in gone, the
      // second's reason is thrown, and another run sends only the second.
      for (const answer of answers) if (answer.status === 'rejected') throw answer.reason;
    };
    return act({ request, done: say(texts.cancelled), refused: say(texts.notAllCancelled) });
  };

  return (
    <ZelleStepContainer className="zelle-split-activity" title={texts.split} backUrl={ZellePaths.Activity} hideActions>
      {pending.length > 0 && (
        <section>
          <Heading size="lg">{`${say(texts.pending)} (${pending.length})`}</Heading>
          {pending.map((activity) => (
            <ZelleActivityCard key={activity.id} activity={activity} />
          ))}
        </section>
      )}
      <ActivityFailure {...reading} />
      {pending.length > 1 && reading.error === undefined && (
        <AsyncButton outlined disabled={isSending || reading.isLoading} className="cancel-all-requests" onClick={cancelAll}>
          {say(texts.cancelAll)}
        </AsyncButton>
      )}
      {completed.length > 0 && (
        <section>
          <Heading size="lg">{say(texts.completed)}</Heading>
          {completed.map((activity) => (
            <ZelleActivityCard key={activity.id} activity={activity} />
          ))}
        </section>
      )}
      {codeModal}
    </ZelleStepContainer>
  );
}
