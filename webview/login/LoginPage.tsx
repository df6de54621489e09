import { useEffect, useRef } from 'react';
import { focusFirstElement } from '@/core/browser';
import { eventService } from '@/core/events';
import { useDocumentTitle } from '@/ui-kit/pages/useDocumentTitle';
import { styleClass } from '@/ui-kit/style';
import { ChallengeContext } from './ChallengeContext';
import { StartAgain } from './StartAgain';
import { useChallengeLoop } from './useChallengeLoop';

const containerClass = styleClass({
  'display': 'flex',
  'flexDirection': 'column',
  'minHeight': '100%',
  '&[hidden]': { display: 'none' },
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
  const { shown, isAsked, isStuck, isSubmitting, submit, cancel, retry } = useChallengeLoop();
  const container = useRef<HTMLDivElement>(null);

  useEffect(() => {
    focusStep(container.current);
    if (isAsked) eventService.dispatchEvent('login:challenge', { challenge: shown.challenge, element: container });
  }, [shown, isAsked]);

  const { ChallengeComponent, challenge } = shown;
  return (
    <ChallengeContext value={{ submit, cancel, isSubmitting }}>
      {isStuck && <StartAgain onRetry={retry} />}
      {/* What was typed is still there when the next try succeeds. */}
      <div ref={container} hidden={isStuck} className={`login-page-container ${containerClass}`}>
        <ChallengeComponent challenge={challenge} submit={submit} cancel={cancel} />
      </div>
    </ChallengeContext>
  );
}
