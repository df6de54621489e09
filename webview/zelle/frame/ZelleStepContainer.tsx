/*
 * Puts a title bar, the content and the action bar together into one step and keeps the document's
 * title in line with the step's. Props for the header are picked out by name; what remains goes to
 * `ZelleActionBar`. A caller who asks for the right button without describing it gets one that
 * cancels.
 */
import { useEffect, type ReactNode } from 'react';
import { isMobileApp } from '@/core/bridge';
import type { L10nText } from '@/core/l10n';
import { useHistory } from '@/core/router';
import { sideRoom } from '@/core/theme';
import { setDocumentTitle } from '@/ui-kit/pages/documentTitle';
import { cx, makeStyles } from '@/ui-kit/style';
import { ZellePaths } from '../paths';
import { navigationTexts, say } from '../texts/zelleText';
import { goTo } from './leave';
import { ZelleActionBar, type ZelleActionBarProps } from './ZelleActionBar';
import { ZelleNavigationHeader, type ZelleNavigationHeaderProps } from './ZelleNavigationHeader';

/**
 * The header's props are optional here because the step has a title of its own to fall back on.
 * `submitAllowed` and `cancelAllowed` keep the bar's default of false, so a caller has to allow
 * each button.
 */
export interface ZelleStepContainerProps extends ZelleActionBarProps, Partial<ZelleNavigationHeaderProps> {
  children?: ReactNode;
  className?: string;
  hideActions?: boolean;
  /** “Enter” in one of them presses the first button. */
  hasFields?: boolean;
}

const useStyles = makeStyles((theme) => ({
  step: {
    display: 'flex',
    flexDirection: 'column',
    boxSizing: 'border-box',
    width: '100%',
    maxWidth: theme.pxToRem(560),
    minHeight: '100%',
    margin: '0 auto',
    padding: `0 ${sideRoom}`,
    background: theme.palette.background.paper,
  },
  content: { display: 'flex', flexDirection: 'column', flex: '1 1 auto', gap: theme.spacing(3), paddingTop: theme.spacing(3) },
}));

/**
 * Titles may contain markup or entities, which a document title would show literally. Parsing them
 * as HTML and taking the text turns "A &amp; B" into "A & B".
 */
const plainText = (text: L10nText) => new DOMParser().parseFromString(say(text), 'text/html').body.textContent;

/** The frame of every step: title bar, content, and the buttons that lead on. */
export function ZelleStepContainer({
  children,
  className,
  hideActions = false,
  hasFields = false,
  title = navigationTexts.title,
  showBack,
  onBack,
  backUrl,
  showRightNavButton,
  rightNavigationConfig,
  ...actions
}: ZelleStepContainerProps) {
  const classes = useStyles();
  const history = useHistory();

  // The native app names its window after the document.
  useEffect(() => {
    if (isMobileApp()) document.title = plainText(title);
    else setDocumentTitle(plainText(title));
  }, [title]);

  // Only a default: it stays invisible unless `showRightNavButton` is set, and a caller's own
  // configuration takes its place.
  const cancel = {
    ariaLabel: say(navigationTexts.cancel),
    icon: say(navigationTexts.cancel),
    // Cancelling goes up one level: from a step to the landing screen, and from the landing screen
    // out of the area, where `goTo` turns `/` into `HOME`.
    onClick: () => goTo(history, history.location.pathname === ZellePaths.Zelle ? '/' : ZellePaths.Zelle),
    isText: true,
  };
  // A form also without a button: else the field would lose its focus with the first letter that brings one.
  const Frame = hasFields ? 'form' : 'section';
  // “Enter” in a field makes the browser click the bar's submit button, and that click does the
  // work. The form's own sending is stopped, since it would load the page anew.
  return (
    <Frame className={cx('zelle-step', classes.step)} onSubmit={hasFields ? (event) => event.preventDefault() : undefined}>
      <ZelleNavigationHeader
        {...{ title, showBack, onBack, backUrl, showRightNavButton }}
        rightNavigationConfig={rightNavigationConfig ?? cancel}
      />
      <div className={cx('zelle-step-content', className, classes.content)}>{children}</div>
      {!hideActions && <ZelleActionBar {...actions} />}
    </Frame>
  );
}
