import { useEffect, useRef } from 'react';
import { preload } from 'react-dom';
import { eventService } from '@/core/events';
import { useDocumentTitle } from '@/core/shell/useDocumentTitle';
import { styleClass, useAppTheme } from '@/ui-kit/style';
import { ChallengeContext } from './ChallengeContext';
import { StartAgain } from './StartAgain';
import { useChallengeLoop } from './useChallengeLoop';

const containerClass = styleClass({ display: 'flex', flexDirection: 'column', minHeight: '100%' });

/** Where everyone without a session begins. */
export default function LoginPage() {
  useDocumentTitle('login.page.title');
  const { shown, isStuck, isSubmitting, submit, cancel, retry } = useChallengeLoop();
  const container = useRef<HTMLDivElement>(null);
  const { images } = useAppTheme();
  if (images.login) preload(images.login, { as: 'image' });

  useEffect(() => {
    if (shown) eventService.dispatchEvent('login:challenge', { challenge: shown.challenge, element: container });
  }, [shown]);

  if (isStuck) return <StartAgain onRetry={retry} />;
  if (!shown) return null;
  const { Step, challenge } = shown;
  return (
    <ChallengeContext value={{ submit, cancel, isSubmitting }}>
      <div ref={container} className={`login-page-container ${containerClass}`}>
        <Step challenge={challenge} submit={submit} cancel={cancel} />
      </div>
    </ChallengeContext>
  );
}
