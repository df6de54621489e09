/*
 * Fetches the texts of all given services, stores them in the control that the screen's confirm
 * button uses, and picks those worth showing. From these it works out whether a box is needed and
 * whether ticking it is compulsory, and tells the control if confirming is allowed. Confirming
 * stays blocked while texts are loading or have failed. The display itself is left to
 * DisclosureToggle or DisclosureList.
 */
import { useEffect, useEffectEvent } from 'react';
import { DisclosureFormat, DisclosureUsageType } from '@/api/disclosures';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { DisclosureList } from './DisclosureList';
import type { DisclosureService } from './DisclosureService';
import { DisclosureToggle } from './DisclosureToggle';
import { fetchControlledDisclosure } from './fetchDisclosure';
import type { LegalDisclosuresProps } from './LegalDisclosures';
import type { DisclosureControl } from './useDisclosureControl';

export interface ControlledDisclosuresProps extends Omit<
  LegalDisclosuresProps,
  'fetchedDisclosures' | 'setAllowConfirm' | 'setShouldAccept' | 'hasSubmitted' | 'hasAcceptance'
> {
  control: DisclosureControl;
  services: readonly DisclosureService[];
}

/** A legal block that fetches its own texts; some of them the customer may acknowledge without having to. */
export function ControlledDisclosures({
  control,
  services,
  hideCheckbox = false,
  showDisclosureText,
  color,
  contrast,
  displayInline,
  scrollable,
  ariaLabel,
  limitHeight,
  onError,
  ...shared
}: ControlledDisclosuresProps) {
  const { disclosures, setDisclosures, setAllowConfirm, setShouldAccept, hasSubmitted } = control;
  // One failed text fails them all. The results keep the order of `services`, which the pairing by
  // index below relies on.
  const [, { error }, reload] = useAsync(() => Promise.all(services.map(fetchControlledDisclosure)), [], setDisclosures);

  // Pairs before dropping: if the first of two texts is disabled, the second still gets
  // services[1].
  const kept = (disclosures ?? []).flatMap((disclosure, index) => {
    const { usageType, accept } = disclosure;
    const isShown = usageType !== DisclosureUsageType.Disabled && (accept || usageType !== DisclosureUsageType.Dismissible);
    return isShown ? [{ service: services[index]!, disclosure }] : [];
  });
  // Without a box nothing can be required, so a readable block may be confirmed at once.
  const acceptable = hideCheckbox ? [] : kept.filter(({ disclosure }) => disclosure.accept);
  const isAcceptanceRequired = acceptable.some(({ disclosure }) => disclosure.usageType === DisclosureUsageType.Required);

  const isReadable = disclosures !== undefined && !error;
  // Keeps the setter out of the effect's dependencies. The effect then runs only when a flag
  // changes, and a mere render doesn't take back the permission given by a tick.
  const announce = useEffectEvent((allowed: boolean) => setAllowConfirm(allowed));
  useEffect(() => announce(isReadable && !isAcceptanceRequired), [isReadable, isAcceptanceRequired]);

  if (error) return <FieldLoadFailure text="legal.loading-failed.text" onRetry={reload} />;
  // The effect above runs all the same, so having nothing to show doesn't block confirming.
  if (kept.length === 0) return null;
  const block = {
    ...shared,
    services: kept.map(({ service }) => service),
    fetchedDisclosures: kept.map(({ disclosure }) => disclosure),
    hasAcceptance: acceptable.length > 0,
    isAcceptanceRequired,
    setAllowConfirm,
    setShouldAccept,
    hasSubmitted,
  };
  // A single text in link format is enough to put the whole block behind the toggle.
  return kept.some(({ disclosure }) => disclosure.format === DisclosureFormat.Link) ? (
    <DisclosureToggle {...block} {...{ showDisclosureText, color, contrast, displayInline }} />
  ) : (
    <DisclosureList {...block} {...{ scrollable, ariaLabel, limitHeight, onError }} />
  );
}
