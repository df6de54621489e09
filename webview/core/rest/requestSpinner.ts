import { eventService } from '@/core/events';
import { progressBar } from './progressBar';

const STOP_DELAY = 1000;

/** The thin bar at the top of the page: shown from the first of a burst of requests until shortly after the last. */
export class RequestSpinner {
  private pendingRequests = 0;
  private stopTimer?: ReturnType<typeof setTimeout>;

  startSpinner = (): void => {
    if (this.pendingRequests === 0) progressBar.start();
    this.pendingRequests += 1;
  };

  stopSpinner = (): void => {
    // A stop without a start must not swallow the next request's start.
    this.pendingRequests = Math.max(0, this.pendingRequests - 1);
    clearTimeout(this.stopTimer);
    this.stopTimer = setTimeout(() => {
      if (this.pendingRequests === 0) progressBar.done();
    }, STOP_DELAY);
  };

  destroy = (): void => {
    clearTimeout(this.stopTimer);
    this.pendingRequests = 0;
    progressBar.done();
  };
}

export const requestSpinner = new RequestSpinner();

eventService.addEventListener('startSpinner', requestSpinner.startSpinner);
eventService.addEventListener('stopSpinner', requestSpinner.stopSpinner);
