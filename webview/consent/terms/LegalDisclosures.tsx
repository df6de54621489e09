/*
 * Chooses how a group of legal texts is shown, and reports whether the screen may confirm. Nothing
 * is drawn when no record can be shown; one record in link format sends all of them to
 * `DisclosureToggle`, otherwise `DisclosureList` shows them. The first report comes from here,
 * later ones from the child through the same `setAllowConfirm`.
 */
import { useEffect, useEffectEvent } from 'react';
import { DisclosureFormat, DisclosureUsageType } from '@/api/disclosures';
import { DisclosureList, type DisclosureListProps } from './DisclosureList';
import { DisclosureToggle, type DisclosureToggleProps } from './DisclosureToggle';
import type { Disclosure } from './fetchDisclosure';

export interface LegalDisclosuresProps
  extends Omit<DisclosureListProps, 'isAcceptanceRequired'>, Omit<DisclosureToggleProps, 'isAcceptanceRequired'> {
  /** In the order of `services`. */
  fetchedDisclosures: readonly (Disclosure | undefined)[];
  /** Shows the texts without asking for their acceptance. */
  hideCheckbox?: boolean;
}

/** The legal block above a screen's confirm button. It tells the screen whether confirming is allowed. */
export function LegalDisclosures({
  hideCheckbox = false,
  setAllowConfirm,
  showDisclosureText,
  color,
  contrast,
  displayInline,
  scrollable,
  ariaLabel,
  limitHeight,
  onError,
  ...shared
}: LegalDisclosuresProps) {
  const { services, fetchedDisclosures } = shared;
  const isAcceptanceRequired = !hideCheckbox && fetchedDisclosures.some((disclosure) => disclosure?.accept);
  const isShown = fetchedDisclosures.some(
    (disclosure) => disclosure && disclosure.usageType !== DisclosureUsageType.Disabled,
  );
  // As a string it stays equal when the caller passes a new array with the same services; the
  // array itself would rerun the effect at each render.
  const terms = services.join();

  // Calls the latest `setAllowConfirm` without making it a dependency. Otherwise a callback
  // created at each render would report false again after the customer has ticked the box.
  const announce = useEffectEvent((allowed: boolean) => setAllowConfirm?.(allowed));
  useEffect(() => announce(!isAcceptanceRequired), [isAcceptanceRequired, terms]);

  // Has to stay below the effect, which must run for an empty block too.
  if (!isShown) return null;
  // Other terms need another acceptance.
  return fetchedDisclosures.some((disclosure) => disclosure?.format === DisclosureFormat.Link) ? (
    <DisclosureToggle
      key={terms}
      {...{ ...shared, isAcceptanceRequired, setAllowConfirm, showDisclosureText, color, contrast, displayInline }}
    />
  ) : (
    <DisclosureList
      key={terms}
      {...{ ...shared, isAcceptanceRequired, setAllowConfirm, scrollable, ariaLabel, limitHeight, onError }}
    />
  );
}
