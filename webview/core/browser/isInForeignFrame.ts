/** Whether a page of another site shows this one; the simulated phone frames it from the bank's own. */
export function isInForeignFrame(): boolean {
  try {
    return window.top !== window && window.top!.location.origin !== window.location.origin;
  } catch {
    return true;
  }
}
