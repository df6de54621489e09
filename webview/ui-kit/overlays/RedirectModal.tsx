import { RedirectCountdown, type RedirectModalProps } from './RedirectCountdown';

export type { RedirectModalProps };

/** Counts down, then leaves for an outside site. Every new target starts afresh. */
export function RedirectModal(props: RedirectModalProps) {
  // A record made anew at every drawing is still the same target.
  return <RedirectCountdown key={JSON.stringify(props.redirectUrl)} {...props} />;
}
