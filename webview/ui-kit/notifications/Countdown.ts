/** A time-out that can be held up. */
export class Countdown {
  /**
   * Undefined while held up; without that check a second pause would subtract the same stretch
   * twice.
   */
  private timer: ReturnType<typeof setTimeout> | undefined;
  private startedAt = 0;

  constructor(
    private remaining: number,
    private readonly onEnd: () => void,
  ) {
    this.resume();
  }

  pause = () => {
    if (this.timer === undefined) return;
    clearTimeout(this.timer);
    this.timer = undefined;
    // With 5000 ms to go, a pause after 2000 leaves 3000 for the next start.
    this.remaining -= Date.now() - this.startedAt;
  };

  resume = () => {
    if (this.timer !== undefined) return;
    this.startedAt = Date.now();
    this.timer = setTimeout(this.onEnd, Math.max(0, this.remaining));
  };
}
