/*
 * Shows several legal texts below each other, by default in a scrolling box of limited height,
 * with an optional acceptance part underneath. Services and records fetched beforehand are paired
 * by position, and a service without a record is fetched by its own view. Whether the customer has
 * read the texts is kept here and handed to the acceptance part.
 */
import { useState } from 'react';
import { cx, makeStyles } from '@/ui-kit/style';
import { DisclosureAcceptance } from './DisclosureAcceptance';
import type { DisclosureService } from './DisclosureService';
import { DisclosureView } from './DisclosureView';
import type { Disclosure } from './fetchDisclosure';

export interface DisclosureListProps {
  /**
   * The service is also the React key of its view, so it may occur only once in the list.
   */
  services: readonly DisclosureService[];
  /** In the order of `services`. */
  fetchedDisclosures?: readonly (Disclosure | undefined)[];
  /**
   * Not called for records passed in fetchedDisclosures, because their views fetch nothing.
   */
  onSuccess?: (disclosure: Disclosure) => void;
  onError?: (error: unknown) => void;
  setAllowConfirm?: (allowed: boolean) => void;
  /**
   * Gets the position added: 'terms' becomes 'terms-0' for the first text and 'terms-1' for the
   * second.
   */
  ariaLabel?: string;
  /**
   * Has an effect only together with scrollable.
   */
  limitHeight?: boolean;
  scrollable?: boolean;
  hasSubmitted?: boolean;
  /**
   * Without it the acceptance part is not rendered, and setAllowConfirm and hasSubmitted go
   * unused.
   */
  isAcceptanceRequired?: boolean;
  className?: string;
}

const useStyles = makeStyles({
  list: { '& > * + *': { marginTop: '1.5rem' } },
  scrollable: { overflowX: 'hidden', overflowY: 'auto' },
  limited: { maxHeight: 200 },
});

export function DisclosureList({
  services,
  fetchedDisclosures = [],
  onSuccess,
  onError,
  setAllowConfirm,
  ariaLabel,
  limitHeight = true,
  scrollable = true,
  hasSubmitted,
  isAcceptanceRequired = false,
  className,
}: DisclosureListProps) {
  const classes = useStyles();
  const [hasRead, setHasRead] = useState(false);
  const scrolling = scrollable && cx('scrollable', classes.scrollable, limitHeight && classes.limited);
  return (
    <>
      <div className={cx('disclosures-container', classes.list, scrolling, className)}>
        {services.map((service, position) => (
          <DisclosureView
            key={service}
            service={service}
            fetchedDisclosure={fetchedDisclosures[position]}
            onSuccess={onSuccess}
            onError={onError}
            ariaLabel={ariaLabel && `${ariaLabel}-${position}`}
          />
        ))}
      </div>
      {isAcceptanceRequired && <DisclosureAcceptance {...{ hasRead, setHasRead, setAllowConfirm, hasSubmitted }} />}
    </>
  );
}
