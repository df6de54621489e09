/*
 * Shows one payment or request with its history and the buttons for what can still be done. The
 * links that come with the activity decide which buttons appear, and useActivityOrder carries out
 * those that follow a link, while accepting a request goes through the worksheet. Below the
 * summary, the timeline runs from the newest entry to the oldest. If the last reading failed, the
 * buttons vanish and ActivityFailure offers to read again, because the links might no longer hold.
 */
import type { ReactNode } from 'react';
import {
  ZelleActivityNote as Note,
  ZelleActivityStatus as Status,
  ZelleActivityType,
  type ZelleActivityRecord,
  type ZelleActivityState,
} from '@/api/zelle';
import { followLink, type LinkRecord } from '@/core/rest';
import { formatCurrency } from '@/ui-kit/format';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Fact, Facts } from '@/ui-kit/lists/Facts';
import { notifyError } from '@/ui-kit/notifications';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { formatZelleToken } from '../model/tokens';
import { ZellePaths } from '../paths';
import { throwIfRefused } from '../payment/submitPayment';
import { useWorksheet } from '../payment/useWorksheet';
import { activityTexts, noteTexts, stateTexts } from '../texts/activityTexts';
import { createRecipientTexts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';
import { acceptZelleRequest } from './acceptZelleRequest';
import { formatActivityDate, formatSigned, getStatusText, isFromOther, isOutgoing, isPayment } from './activityRules';
import { ActivityFailure, type ActivityReading } from './ActivityFailure';
import { useActivityOrder } from './useActivityOrder';
import { getStatusLook, ZelleActivityStatusIndicator } from './ZelleActivityStatusIndicator';

const useStyles = makeStyles((theme) => ({
  card: { display: 'flex', flexDirection: 'column', alignItems: 'center', gap: theme.spacing(1), textAlign: 'center', overflowWrap: 'anywhere' },
  entry: { padding: theme.spacing(3, 0, 3, 3), borderLeft: '2px solid' },
}));

/**
 * The activity gives only the colour of the line; what the entry says comes from the other
 * properties.
 */
interface TimelineEntryProps {
  activity: ZelleActivityRecord;
  /**
   * Without it the entry has no heading, and the status goes unsaid with it, but the children are
   * still shown.
   */
  timestamp?: string;
  /**
   * Text ready to be shown, not a status code: callers translate it first.
   */
  status: string;
  children: ReactNode;
}

/** The line beside all entries has the colour of what became of it. */
function TimelineEntry({ activity, timestamp, status, children }: TimelineEntryProps) {
  const classes = useStyles();
  return (
    <div className={classes.entry} style={{ borderColor: getStatusLook(activity.status, activity.type).color }}>
      {timestamp && (
        <Text tag="h3" weight="bold">
          {formatActivityDate(timestamp)} – {status}
        </Text>
      )}
      {children}
    </div>
  );
}

/**
 * StateEntry leaves these notes out. LatestEntry makes them the heading of an entry of their own
 * where they apply, and elsewhere they would say nothing useful.
 */
const reminders: readonly string[] = [Note.PaymentWillExpire1Reminder, Note.PaymentWillExpire2Reminder];

/**
 * The status is passed in rather than read from the activity, since an older entry must show what
 * held at that time.
 */
function StateEntry({ activity, state, status }: { activity: ZelleActivityRecord; state: ZelleActivityState; status: string }) {
  const { type, amount, tokenType, token, profileType, sharedDirectoryName } = activity;
  const sign = isOutgoing(activity) ? '-' : '';
  // If the activity is about 50 and this state about 20, both amounts are listed, 20 as the
  // partial and 50 as the original one. A state without an amount isn't partial.
  const isPartial = state.amount !== undefined && state.amount !== amount;
  // A tag is shown itself, a business by its full directory name, and anybody else only by the
  // first word of it: 'First Last' becomes 'First'.
  const enrolledAs = tokenType === 'zelletag' ? token : profileType === 'BUSINESS' ? sharedDirectoryName : sharedDirectoryName?.split(' ')[0];
  const { note = '' } = state;
  return (
    <TimelineEntry activity={activity} timestamp={state.timestamp} status={getStatusText(status, type)}>
      {noteTexts[note] && !reminders.includes(note) && <Text tag="p">{say(noteTexts[note])}</Text>}
      <Facts lines>
        {isPartial ? (
          <>
            <Fact label={say(stateTexts.partialAmount)}>{formatSigned(sign, state.amount)}</Fact>
            <Fact label={say(stateTexts.originalAmount)}>{formatCurrency(amount)}</Fact>
          </>
        ) : (
          <Fact label={say(stateTexts.amount)}>{formatSigned(sign, state.amount)}</Fact>
        )}
        <Fact label={say(stateTexts.memo)}>{state.memo}</Fact>
        <Fact label={say(stateTexts.enrolledAs)}>{enrolledAs}</Fact>
        <Fact label={say(stateTexts.sentFrom)}>{state.fromAccountName}</Fact>
        <Fact label={say(stateTexts.token)}>{state.token && formatZelleToken(state.token)}</Fact>
        <Fact label={say(stateTexts.expirationDate)}>{formatActivityDate(state.expireTimestamp)}</Fact>
        <Fact label={say(stateTexts.transactionId)}>{state.id}</Fact>
      </Facts>
    </TimelineEntry>
  );
}

/** What happened last: another state, or a word of the bank that time is running out. */
function LatestEntry({ activity, state }: { activity: ZelleActivityRecord; state: ZelleActivityState }) {
  const { type, status, initialState } = activity;
  const isWaitingForCustomer = type === ZelleActivityType.PaymentRequestReceived && status === Status.Pending;
  // The second reminder counts for every activity, the first only while a received request still
  // waits for the customer's answer. In other cases the first one falls through to a plain entry
  // with the current status.
  const isReminder =
    state.note === Note.PaymentWillExpire2Reminder || (state.note === Note.PaymentWillExpire1Reminder && isWaitingForCustomer);
  if (!isReminder) return <StateEntry activity={activity} state={state} status={status} />;
  // The heading is the reminder's own text, and the date is that of the initial state, where the
  // running time was set.
  return (
    <TimelineEntry activity={activity} timestamp={state.timestamp} status={say(noteTexts[state.note!]!)}>
      <Facts lines>
        <Fact label={say(stateTexts.expirationDate)}>{formatActivityDate(initialState?.expireTimestamp)}</Fact>
      </Facts>
    </TimelineEntry>
  );
}

function ZelleActivityTimeline({ activity }: { activity: ZelleActivityRecord }) {
  const { status, initialState, updatedState, retryId, retryTimestamp } = activity;
  // Both the id and the time are needed, since the entry shows the one and is dated by the other.
  const isRetried = Boolean(retryId && retryTimestamp);
  // Newest first: the retry, the latest state, then the beginning. When anything came after it,
  // the beginning is shown as pending, because the activity's present status belongs to the later
  // entry.
  return (
    <div>
      {isRetried && (
        <TimelineEntry activity={activity} timestamp={retryTimestamp} status={say(stateTexts.retried)}>
          <Facts lines>
            <Fact label={say(stateTexts.transactionId)}>{retryId}</Fact>
          </Facts>
        </TimelineEntry>
      )}
      {updatedState && <LatestEntry activity={activity} state={updatedState} />}
      {initialState && (
        <StateEntry activity={activity} state={initialState} status={updatedState || isRetried ? Status.Pending : status} />
      )}
    </div>
  );
}

interface ZelleActivityHandlers {
  accept: () => Promise<void>;
  /** Makes the press that follows the link. */
  follow: (link: LinkRecord, done: string, isMoneySent?: boolean) => () => Promise<void>;
}

/** What can still be done, as the buttons of the screen. */
function getZelleActivityActions({ type, amount, links = {} }: ZelleActivityRecord, { accept, follow }: ZelleActivityHandlers) {
  // A decline link marks a request that waits for an answer, and it takes precedence: the buttons
  // are then accept and decline, even if retry or cancel links are there. Otherwise retry and
  // cancel each appear on their own link.
  const { decline, cancel, retry } = links;
  const first = decline
    ? { submitTitle: say(activityTexts.accept), onSubmit: accept }
    : retry && { submitTitle: say(activityTexts.retry, { amount: formatCurrency(amount) }), onSubmit: follow(retry, say(activityTexts.retried), true) };
  const second = decline
    ? { cancelTitle: say(activityTexts.decline), onCancel: follow(decline, say(activityTexts.declined)) }
    : cancel && {
        cancelTitle: say(isPayment(type) ? activityTexts.cancelPayment : activityTexts.cancelRequest),
        onCancel: follow(cancel, say(activityTexts.cancelled)),
      };
  // With a cancel link alone, first is undefined and adds nothing to the result, but the buttons
  // stay visible for the second. They are hidden only when there is neither.
  return { hideActions: !first && !second, ...first, ...second };
}

/** One payment or request: what became of it, and what can still be done. */
export function ZelleActivityDetail({ activity, reading }: { activity: ZelleActivityRecord; reading: ActivityReading }) {
  const classes = useStyles();
  const { act, isSending, codeModal } = useActivityOrder(activity, reading.reload);
  // While an order is on its way or the activity is being read again, both buttons are disabled,
  // so the same link isn't followed twice.
  const isReady = !isSending && !reading.isLoading;
  const { start } = useWorksheet();
  const isShown = useIsShown();
  const { type, status, amount, fullName, token = '', tokenType } = activity;

  const accept = async () => {
    try {
      await acceptZelleRequest(activity, start);
    } catch (error) {
      // Whoever has left the screen meanwhile isn't told about a failure there.
      if (isShown()) notifyError({ message: error, defaultText: say(createRecipientTexts.notReady) });
    }
  };
  // Returns the handler and sends nothing yet, so it can be called while rendering. The request
  // runs only on the press.
  const follow: ZelleActivityHandlers['follow'] = (link, done, isMoneySent = false) => () =>
    act({
      request: async (_activity, options) => {
        const answer = await followLink(link, undefined, options);
        // A retry moves money, and its answer can carry a refusal although the call itself
        // succeeded. Throwing turns that into a failure, so the message of success doesn't follow.
        // An empty answer is checked as an empty object.
        if (isMoneySent) throwIfRefused(answer || {});
      },
      done,
      refused: say(activityTexts.refused, { amount: formatCurrency(amount), fullName }),
    });

  return (
    <ZelleStepContainer
      className="zelle-activity-detail"
      title={isPayment(type) ? activityTexts.payment : activityTexts.request}
      backUrl={ZellePaths.Activity}
      submitAllowed={isReady}
      cancelAllowed={isReady}
      {...(reading.error === undefined ? getZelleActivityActions(activity, { accept, follow }) : { hideActions: true })}
    >
      <div className={classes.card}>
        {amount !== undefined && (
          <Text tag="h2" size="h2" weight="bold">
            {formatCurrency(amount)}
          </Text>
        )}
        <Text size="lg">
          {say(isFromOther(type) ? activityTexts.from : activityTexts.to)} {fullName}
        </Text>
        <Text size="sm">{tokenType?.toLowerCase() === 'zelletag' ? token : formatZelleToken(token)}</Text>
        <ZelleActivityStatusIndicator status={status} type={type} />
      </div>
      <ZelleActivityTimeline activity={activity} />
      <ActivityFailure {...reading} />
      {codeModal}
    </ZelleStepContainer>
  );
}
