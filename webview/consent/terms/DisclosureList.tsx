/*
 * Renders one DisclosureView per service, in a scrollable frame if wanted, and below them a single
 * acceptance box for all the texts. Texts fetched beforehand are handed to the views by position.
 * The list itself keeps only whether the box is ticked; the parent learns of a tick through
 * setAllowConfirm and setShouldAccept, and passes hasSubmitted back down so that a missing tick
 * can be pointed out.
 */
import { useState } from 'react';
import { boxCorner, fadeColor } from '@/core/theme';
import { cx, makeStyles } from '@/ui-kit/style';
import { DisclosureAcceptance, type DisclosureAcceptanceProps } from './DisclosureAcceptance';
import type { DisclosureService } from './DisclosureService';
import { DisclosureView } from './DisclosureView';
import type { Disclosure } from './fetchDisclosure';

export interface DisclosureListProps extends Pick<DisclosureAcceptanceProps, 'setShouldAccept' | 'checkboxLabel'> {
  /**
   * Must hold no duplicates, as each service is also the React key of its view.
   */
  services: readonly DisclosureService[];
  /** In the order of `services`. */
  fetchedDisclosures?: readonly (Disclosure | undefined)[];
  onSuccess?: (disclosure: Disclosure) => void;
  onError?: (error: unknown) => void;
  setAllowConfirm?: (allowed: boolean) => void;
  /**
   * Gets the position appended for each text: 'terms' becomes 'terms-0', 'terms-1' and so on.
   */
  ariaLabel?: string;
  /**
   * Has an effect only while `scrollable` is true.
   */
  limitHeight?: boolean;
  scrollable?: boolean;
  hasSubmitted?: boolean;
  /**
   * Also decides whether the box is shown, unless `hasAcceptance` is given.
   */
  isAcceptanceRequired?: boolean;
  /** Shows the box also where nothing has to be accepted. */
  hasAcceptance?: boolean;
  className?: string;
}

/**
 * The two paper-coloured gradients are `local` and move with the text, while the two shades are
 * `scroll` and stay at the edges. At either end of the text the paper covers the shade; anywhere
 * between, the shade shows through.
 */
const useStyles = makeStyles(({ palette }) => {
  const { paper } = palette.background;
  const shade = fadeColor(palette.common.black, 0.16);
  return {
    list: { '& > * + *': { marginTop: '1.5rem' } },
    scrollable: { overflowX: 'hidden', overflowY: 'auto' },
    limited: {
      'maxHeight': '12.5rem',
      // As high from the start as a usual text makes it, or the box to be ticked would move.
      '&:has(.content-loader, .disclosure:empty)': { height: '12.5rem' },
      'padding': '0.75rem 1rem',
      'border': `1px solid ${palette.grey.light}`,
      'borderRadius': boxCorner,
      // A shade at each edge beyond which the text goes on: nobody should accept half of it unawares.
      'background': [
        `linear-gradient(${paper} 30%, transparent) top / 100% 2.5rem no-repeat local`,
        `linear-gradient(transparent, ${paper} 70%) bottom / 100% 2.5rem no-repeat local`,
        `linear-gradient(${shade}, transparent) top / 100% 0.75rem no-repeat scroll`,
        `linear-gradient(transparent, ${shade}) bottom / 100% 0.75rem no-repeat scroll`,
        paper,
      ].join(),
    },
  };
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
  hasAcceptance = isAcceptanceRequired,
  setShouldAccept,
  checkboxLabel,
  className,
}: DisclosureListProps) {
  const classes = useStyles();
  // Starts unticked with every mount, so a list that is removed and shown again has to be ticked
  // anew.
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
      {hasAcceptance && (
        <DisclosureAcceptance
          {...{ hasRead, setHasRead, setAllowConfirm, setShouldAccept, hasSubmitted, isAcceptanceRequired, checkboxLabel }}
        />
      )}
    </>
  );
}
