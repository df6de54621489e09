const HOUR = 60;

/** The times of a day, "12:00 AM" first. They are on offer each full hour, and every so many minutes after it. */
export function buildQuietTimeOptions(interval: number | undefined, [am, pm]: readonly [string, string]): string[] {
  const step = interval && interval > 0 ? interval : HOUR;
  const minutes = Array.from({ length: Math.ceil(HOUR / step) }, (_, place) => String(place * step).padStart(2, '0'));
  return Array.from({ length: 24 }, (_, hour) =>
    minutes.map((minute) => `${hour % 12 || 12}:${minute} ${hour < 12 ? am : pm}`),
  ).flat();
}
