/*
 * Puts legal texts behind a button that opens them in place or, on phones without `displayInline`,
 * in a drawer. In place, the opening button and the box take turns, and the focus moves along. The
 * acceptance stands outside the box, so it stays on the page whether the texts are open or closed.
 * It shares `hasRead` with this component and gets `hasOpened` once the texts have been opened;
 * each opening also reports to the screen whether confirming is allowed.
 */
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { boxCorner } from '@/core/theme';
import { CloseButton } from '@/ui-kit/buttons/CloseButton';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { cx, makeStyles } from '@/ui-kit/style';
import { DisclosureAcceptance } from './DisclosureAcceptance';
import { DisclosureDrawer } from './DisclosureDrawer';
import { DisclosureList, type DisclosureListProps } from './DisclosureList';

/**
 * `hasAcceptance` falls back to `isAcceptanceRequired`, so the acceptance is drawn just where it
 * is required, unless the caller decides otherwise.
 */
export interface DisclosureToggleProps extends Pick<
  DisclosureListProps,
  | 'services'
  | 'fetchedDisclosures'
  | 'onSuccess'
  | 'className'
  | 'setAllowConfirm'
  | 'hasSubmitted'
  | 'isAcceptanceRequired'
  | 'hasAcceptance'
  | 'setShouldAccept'
  | 'checkboxLabel'
> {
  /** Text of the button that opens the disclosures. */
  showDisclosureText?: string;
  /** Palette colour of the button; "white" is its default look. */
  color?: string;
  /**
   * True when left out.
   */
  contrast?: boolean;
  /** Opens the texts in place on phones as well. */
  displayInline?: boolean;
}

const CONTAINER_ID = 'disclosure-container';

const useStyles = makeStyles(({ palette, shadows }) => ({
  column: { display: 'flex', flexDirection: 'column', alignItems: 'center' },
  box: {
    width: '100%',
    padding: '0.5rem 0.5rem 0',
    backgroundColor: palette.background.paper,
    border: `1px solid ${palette.grey.light}`,
    borderRadius: boxCorner,
    boxShadow: shadows.sm,
  },
  close: { display: 'flex', justifyContent: 'flex-end' },
}));

/** Legal texts that a button opens: in place, or in a drawer on phones. */
export function DisclosureToggle({
  services,
  fetchedDisclosures,
  showDisclosureText,
  color,
  contrast = true,
  onSuccess,
  className,
  setAllowConfirm,
  hasSubmitted,
  isAcceptanceRequired = false,
  hasAcceptance = isAcceptanceRequired,
  setShouldAccept,
  checkboxLabel,
  displayInline = false,
}: DisclosureToggleProps) {
  const classes = useStyles();
  // The hook stands first on purpose: behind `!displayInline &&` it would be skipped in some
  // renders, which React doesn't allow.
  const isDrawerMode = useIsMobile() && !displayInline;
  const [isExpanded, setExpanded] = useState(false);
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  // Closing the texts doesn't set this back; only a new instance starts unopened.
  const [hasOpened, setHasOpened] = useState(false);
  // Kept here and not in `DisclosureAcceptance`, because `open` needs it as well.
  const [hasRead, setHasRead] = useState(false);
  const openButton = useRef<HTMLButtonElement>(null);
  const closeButton = useRef<HTMLButtonElement>(null);
  // Shared by the box and the drawer. It holds nothing about acceptance, so the list inside isn't
  // told to ask for it; `DisclosureAcceptance` below does that.
  const list = { services, fetchedDisclosures, onSuccess };

  /** Each of the two buttons goes when it is pressed, and hands the focus to the other. */
  const expand = (isOpen: boolean) => {
    // The button that is to get the focus can't take it yet: the opening button isn't mounted
    // while the box is open, and the close button is in a hidden box while it is closed.
    // `flushSync` updates the page before the next line runs; with a normal state update the focus
    // call would come too early.
    flushSync(() => setExpanded(isOpen));
    (isOpen ? closeButton : openButton).current?.focus();
  };

  const open = () => {
    // With the drawer the opening button stays mounted, so no focus is handed over here.
    if (isDrawerMode) setDrawerOpen(true);
    else expand(true);
    // With required acceptance and `hasRead` false this reports false; once `hasRead` is true it
    // reports true, so opening the texts again doesn't take back what was allowed before.
    setAllowConfirm?.(!isAcceptanceRequired || hasRead);
    setHasOpened(true);
  };

  // Outside drawer mode the box and its list are mounted from the start and merely hidden, so the
  // list keeps its state when the box is closed and opened.
  return (
    <div className="disclosure-toggle">
      <div className={cx(classes.column, className)}>
        {(isDrawerMode || !isExpanded) && (
          <OutlinedButton
            ref={openButton}
            className="toggle-disclosure-btn"
            aria-expanded={false}
            color={color === 'white' ? 'default' : color}
            contrast={contrast}
            onClick={open}
          >
            {showDisclosureText}
          </OutlinedButton>
        )}
        {!isDrawerMode && (
          <div
            id={CONTAINER_ID}
            aria-live="polite"
            aria-relevant="additions"
            aria-hidden={!isExpanded}
            hidden={!isExpanded}
            className={cx('review-disclosures', classes.box)}
          >
            <div className={classes.close}>
              <CloseButton
                ref={closeButton}
                className="disclosure-close-btn"
                aria-label={showDisclosureText}
                aria-controls={CONTAINER_ID}
                aria-expanded
                onClick={() => expand(false)}
              />
            </div>
            <DisclosureList {...list} />
          </div>
        )}
      </div>
      {hasAcceptance && (
        <DisclosureAcceptance
          isLinkDisclosure
          hasOpenedDisclosure={hasOpened}
          {...{ hasRead, setHasRead, setAllowConfirm, setShouldAccept, hasSubmitted, isAcceptanceRequired, checkboxLabel }}
        />
      )}
      <DisclosureDrawer {...list} isOpen={isDrawerOpen} onClose={() => setDrawerOpen(false)} />
    </div>
  );
}
