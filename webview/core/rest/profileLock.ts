import { hasProfile, isSwitchingProfile, watchForSwitch } from '@/core/actions/profileInUse';
import { getState, velto } from '@/core/global';
import { translate } from '@/core/l10n/translate';

/*
 * No request names the profile that it is meant for: the bank takes the one in use. So the profile stays while a write
 * is under way, in all windows of the browser, and whoever switches waits for the writes.
 */
const LOCK = 'velto-profile';
/** A bank that keeps silent holds up nobody for longer. */
const WRITE_LIMIT = 20_000;
const SWITCH_PATIENCE = 5_000;

type Release = () => void;

const after = (duration: number) => new Promise<void>((resolve) => setTimeout(resolve, duration));

export const switchedMeanwhile = () => new Error(translate('toggle.profile.change.meanwhile.text'));

/** Resolves once no switch is under way, as far as this window has been told. */
export const switchEnded = (): Promise<void> =>
  new Promise((resolve) => {
    if (!isSwitchingProfile(getState())) return resolve();
    const stop = velto.store!.subscribe(() => {
      if (isSwitchingProfile(getState())) return;
      stop();
      resolve();
    });
  });

/** Browsers have locks over HTTPS alone, and not in every frame: without them each window waits for its own writes. */
const takeLock = (mode: LockMode, signal?: AbortSignal): Promise<Release> =>
  new Promise((resolve, reject) => {
    const work = () => new Promise<void>((release) => resolve(release));
    const { locks } = navigator as Partial<Navigator>;
    const request = locks ? locks.request(LOCK, { mode, signal }, work) : work();
    request.catch((failure) => (signal?.aborted ? reject(failure) : work()));
  });

/** What this window writes holds the lock together: the second of two writes in a row mustn't wait behind a switch. */
let hold: Promise<Release> | undefined;
let writes = 0;
let ending: ReturnType<typeof setTimeout> | undefined;

/** Whether this window waits for what became of something, but not for a bank that keeps silent. */
export const isWriting = (): boolean => writes > 0;

async function holdProfile(): Promise<Release> {
  for (;;) {
    await switchEnded();
    const release = await takeLock('shared');
    // The news of a switch can be quicker than its lock: if this one were kept, the two would wait for each other.
    if (!isSwitchingProfile(getState())) return release;
    release();
  }
}

function endWrite(): void {
  writes--;
  // One timer for all: a second one could take the lock from a write that has only just asked for it.
  clearTimeout(ending);
  // What the same work sends next is already on its way by then.
  ending = setTimeout(() => {
    if (writes > 0) return;
    void hold?.then((release) => release());
    hold = undefined;
  });
}

/** True for a moment after an answer so late that the profile was switched all the same. */
let isFormerWork = false;

/** What has been carried out is told, whoever is in use by now; what the same work sends next would land in the other profile. */
function endFormerWork(): void {
  isFormerWork = true;
  setTimeout(() => (isFormerWork = false));
}

/** Sends a write to the profile that is in use now, or not at all. */
export async function writeForProfile<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  if (!hasProfile(getState())) return send();
  if (isFormerWork) throw switchedMeanwhile();
  const isTooLate = watchForSwitch(getState);
  await (hold ??= holdProfile());
  writes++;
  try {
    if (isTooLate()) throw switchedMeanwhile();
    const answer = send();
    await Promise.race([answer.catch(() => {}), after(WRITE_LIMIT)]);
    return answer.finally(() => {
      // After a sign-out there is no other profile.
      if (isTooLate() && hasProfile(getState())) endFormerWork();
    });
  } finally {
    endWrite();
  }
}

/** For who switches the profile: waits until nothing is being written, and fails when that takes too long. */
export async function takeProfileAlone(): Promise<Release> {
  const giveUp = new AbortController();
  const patience = setTimeout(() => giveUp.abort(), SWITCH_PATIENCE);
  try {
    while (writes > 0) {
      giveUp.signal.throwIfAborted();
      await after(50);
    }
    return await takeLock('exclusive', giveUp.signal);
  } catch {
    throw new Error(translate('toggle.profile.change.busy.text'));
  } finally {
    clearTimeout(patience);
  }
}
