import { useCallback, useEffect, useState, type ReactNode } from 'react';
import { isMobileApp, requestNative } from '@/core/bridge';
import { commonTexts } from '@/core/l10n';
import { isWriting } from '@/core/rest';
import { history, Router, type Confirmation, type WayBack } from '@/core/router';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { NavGuardWatcher } from './NavGuardWatcher';

interface Question {
  title: string;
  text: string;
  proceed: (agreed: boolean) => void;
}

function readQuestion(message: string): Pick<Question, 'title' | 'text'> | undefined {
  try {
    const { title, text } = JSON.parse(message) ?? {};
    return title && text ? { title, text } : undefined;
  } catch {
    return undefined;
  }
}

/** The native app keeps its tabs locked while a page has unsaved work. */
function allowTabSwitch() {
  if (isMobileApp()) void requestNative('allowTabSwitch', { isTabSwitchingAllowed: true });
}

/** Drawers, dialogs and the phone's menu, as long as they are open. */
const ABOVE_PAGE =
  ':not([inert]) > [role="dialog"]:not([aria-hidden="true"]), .mobile-header:has(.menu-toggle[aria-expanded="true"])';

/** Nothing that was entered is lost with them: they ask first, or offer but a choice. */
const SAFE = '.asks-itself, :not(:has(input, select, textarea))';

/** Inside the bank everybody is told what became of an order. Whoever would leave it stays until then. */
const untilAnswered: WayBack = { take: () => {}, isSafe: true };

/** Phones go back by a swipe: out of what stands on top, as its own buttons do. */
function findWayBack(isOut: boolean): WayBack | undefined {
  const top = [...document.querySelectorAll(ABOVE_PAGE)].at(-1);
  // One that waits for a bank that keeps silent would hold the customer for ever.
  const step = top?.querySelector<HTMLElement>(isWriting() ? '.back-btn' : '.back-btn:not(:disabled)');
  const way = step ?? top?.querySelector<HTMLElement>('.close-btn, .menu-toggle, .modal-footer .cancel-btn');
  if (way) return { take: () => way.click(), isSafe: Boolean(step) || top!.matches(SAFE) };
  return isOut && isWriting() ? untilAnswered : undefined;
}

/** The application's router. Leaving a guarded page asks first. */
export function GuardedRouter({ children }: { children?: ReactNode }) {
  const [question, setQuestion] = useState<Question>();
  const [isOpen, setIsOpen] = useState(false);

  const confirmation = useCallback<Confirmation>((message, proceed) => {
    const asked = readQuestion(message);
    if (asked) {
      setQuestion({ ...asked, proceed });
      setIsOpen(true);
      return;
    }
    console.error(
      'A block has been initiated, but the message was the wrong format. \n' +
        'Please pass a stringified object: { "title": "Title", "text": "Text" }\n' +
        ` Received: ${message}`,
    );
    allowTabSwitch();
    proceed(true);
  }, []);

  // Whatever went on without an answer has made the question pointless.
  useEffect(() => history.listen(() => setIsOpen(false)), []);
  useEffect(() => history.backThrough(findWayBack), []);

  const stay = () => {
    setIsOpen(false);
    question?.proceed(false);
  };
  const leave = () => {
    allowTabSwitch();
    setIsOpen(false);
    question?.proceed(true);
  };

  return (
    <Router confirmation={confirmation}>
      <NavGuardWatcher />
      {children}
      <ConfirmModal
        isOpen={isOpen}
        onClose={stay}
        comesFirst
        title={question?.title}
        text={question?.text}
        confirmText={commonTexts.navPromptContinue()}
        onConfirm={leave}
        cancelText={commonTexts.navPromptCancel()}
      />
    </Router>
  );
}
