import { useEffect, useRef } from 'react';
import { focusFirstElement } from '@/core/browser';
import { eventService } from '@/core/events';
import { ScreenLoading } from '@/core/shell/ScreenLoading';
import { useDocumentTitle } from '@/core/shell/useDocumentTitle';
import { styleClass } from '@/ui-kit/style';
import { ChallengeContext } from './ChallengeContext';
import { WelcomeFrame } from './layout/WelcomeFrame';
import { StartAgain } from './StartAgain';
import { useChallengeLoop } from './useChallengeLoop';

const containerClass = styleClass({
  'display': 'flex',
  'flexDirection': 'column',
  'minHeight': '100%',
  '& h1:focus': { outline: 'none' },
});

/** The step before took the focus away with it; a field that asked for the focus itself keeps it. */
function focusStep(page: HTMLElement | null): void {
  const isInside = () => page?.contains(document.activeElement);
  if (!page || isInside()) return;
  page.querySelector<HTMLElement>('input:checked')?.focus();
  if (!isInside()) focusFirstElement(page, true);
  if (isInside()) return;
  // A step that only tells something is read from its heading on.
  const heading = page.querySelector('h1');
  heading?.setAttribute('tabindex', '-1');
  heading?.focus();
}

/** Where everyone without a session begins. */
export default function LoginPage() {
  useDocumentTitle('login.page.title');
  const { shown, isStuck, isSubmitting, submit, cancel, retry } = useChallengeLoop();
  const container = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!shown) return;
    focusStep(container.current);
    eventService.dispatchEvent('login:challenge', { challenge: shown.challenge, element: container });
  }, [shown]);

  if (isStuck) return <StartAgain onRetry={retry} />;
  if (!shown) {
    return (
      <WelcomeFrame>
        <ScreenLoading />
      </WelcomeFrame>
    );
  }
  const { Step, challenge } = shown;
  return (
    <ChallengeContext value={{ submit, cancel, isSubmitting }}>
      <div ref={container} className={`login-page-container ${containerClass}`}>
        <Step challenge={challenge} submit={submit} cancel={cancel} />
      </div>
    </ChallengeContext>
  );
}
