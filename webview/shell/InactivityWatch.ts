import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { isMobileApp } from '@/core/bridge';
import { getLocalStorageItem, lastActivityFormat, setLocalStorageItem, veltoLastActivityMoment } from '@/core/browser';
import { velto } from '@/core/global';
import { sessionTimeoutTexts, translate } from '@/core/l10n';
import { httpClient } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';

dayjs.extend(customParseFormat);

const CHECK_PERIOD = 60_000;
const WARNING_CHECK_PERIOD = 1000;
const WARNING_SECONDS = 120;
const ACTIVE_SECONDS = 55;
const LOGOUT_DELAY = 2000;
/** How long a silent bank keeps the customer from asking once more. */
const PATIENCE = 10_000;

/** In the hour that comes twice when the clocks are set back, the last moment of that name counts. */
function readMoment(text: string): number {
  const first = dayjs(text, lastActivityFormat);
  const second = first.add(1, 'hour');
  return (second.format(lastActivityFormat) === text && !second.isAfter(dayjs()) ? second : first).valueOf();
}

interface InactivityWatchOptions {
  maxInactivityMinutes: number;
  /** Called at each check that finds recent activity. */
  userActive: () => void;
  /** Receives the seconds left when the warning must open, and nothing when it must close. */
  onWarning: (secondsLeft: number | undefined) => void;
}

/** Measures how long the user has been idle, on all pages of the application together, and ends an idle session. */
export class InactivityWatch {
  private lastActivityMoment = Date.now();
  private isModalShown = false;
  private hasExpired = false;
  private period?: number;
  private timer?: ReturnType<typeof setInterval>;

  constructor(private readonly options: InactivityWatchOptions) {}

  /** Returns the function that ends the watch. */
  start = (): (() => void) => {
    document.body.addEventListener('keydown', this.recordActivity);
    document.body.addEventListener('mousedown', this.recordActivity);
    this.updateActivity();
    if (!isMobileApp()) this.setValidationInterval(CHECK_PERIOD);
    return () => {
      document.body.removeEventListener('keydown', this.recordActivity);
      document.body.removeEventListener('mousedown', this.recordActivity);
      this.clearValidationInterval();
    };
  };

  /** Asks the server to keep the session. One that is silent can be asked again, and its late answer counts. */
  sendPing = async (): Promise<void> => {
    if (this.endsOverdue()) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const silence = new Promise<void>((resolve) => {
      timer = setTimeout(() => {
        this.reportFailure();
        resolve();
      }, PATIENCE);
    });
    const answer = httpClient.post('/v3/login/ping', undefined, { isForNoProfile: true }).then(this.keepSession, this.reportFailure);
    await Promise.race([silence, answer]);
    clearTimeout(timer);
  };

  private keepSession = (): void => {
    if (this.hasExpired) return;
    this.setValidationInterval(CHECK_PERIOD);
    this.showWarning(undefined);
    this.updateActivity();
  };

  /** The countdown goes on: whoever believes to have stayed would be signed out all the same. */
  private reportFailure = (message?: unknown): void => {
    if (this.getSecondsRemaining() === 0) this.triggerSessionExpired();
    else if (this.isModalShown) notifyError({ message, defaultText: translate('common.no-connection.text'), onModalDialog: true });
  };

  private recordActivity = (): void => {
    if (!this.isModalShown && !this.endsOverdue()) this.updateActivity();
  };

  /** No timer runs while a device sleeps: the first touch afterwards may not revive what has ended meanwhile. */
  private endsOverdue(): boolean {
    // The native app ends idle sessions itself.
    const isOverdue = !isMobileApp() && this.getSecondsRemaining() === 0;
    if (isOverdue) this.triggerSessionExpired();
    return isOverdue;
  }

  private updateActivity(): void {
    const now = dayjs();
    this.lastActivityMoment = now.valueOf();
    setLocalStorageItem(veltoLastActivityMoment, now.format(lastActivityFormat));
  }

  private get secondsOfInactivity(): number {
    const stored = getLocalStorageItem(veltoLastActivityMoment);
    const last = stored ? readMoment(stored) : this.lastActivityMoment;
    return Math.trunc((Date.now() - last) / 1000);
  }

  private getSecondsRemaining(): number {
    return Math.max(0, 60 * this.options.maxInactivityMinutes - this.secondsOfInactivity);
  }

  private updateTimeRemaining = (): void => {
    const remaining = this.getSecondsRemaining();
    if (remaining === 0) {
      this.triggerSessionExpired();
      return;
    }
    if (this.secondsOfInactivity < ACTIVE_SECONDS) this.options.userActive();
    if (remaining <= WARNING_SECONDS) {
      this.setValidationInterval(WARNING_CHECK_PERIOD);
      if (!this.isModalShown) this.showWarning(remaining);
    } else {
      this.setValidationInterval(CHECK_PERIOD);
      // The customer has gone on in another window.
      if (this.isModalShown) this.showWarning(undefined);
    }
  };

  private triggerSessionExpired(): void {
    if (this.hasExpired) return;
    this.hasExpired = true;
    this.clearValidationInterval();
    this.showWarning(undefined);
    notifyError(sessionTimeoutTexts.expiredTitle());
    setTimeout(() => velto.handleLogout?.('session-expired'), LOGOUT_DELAY);
  }

  private showWarning(secondsLeft: number | undefined): void {
    this.isModalShown = secondsLeft !== undefined;
    this.options.onWarning(secondsLeft);
  }

  private setValidationInterval(period: number): void {
    if (period === this.period) return;
    this.clearValidationInterval();
    this.period = period;
    this.timer = setInterval(this.updateTimeRemaining, period);
  }

  private clearValidationInterval(): void {
    clearInterval(this.timer);
    this.period = undefined;
  }
}
