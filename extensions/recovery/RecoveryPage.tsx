import { useEffect, useState, type ReactNode } from 'react';
import { host, loadHost } from '../host-contract';
import { CredentialsLoader } from './CredentialsLoader';
import { RecoverySheet } from './RecoverySheet';
import { ReturnToLogin } from './ReturnToLogin';
import type { RecoveryBundle } from './steps';
import { TryAgain } from './TryAgain';

interface RecoveryPageProps {
  /** Text key of the page's name. */
  title: string;
  /** Where the page's texts are, unless they come with the application. */
  bundle?: RecoveryBundle;
  children: ReactNode;
}

type Stage = 'loading' | 'ready' | 'without texts';

async function prepare(bundle: RecoveryBundle | undefined): Promise<Stage> {
  await loadHost();
  try {
    if (bundle) await host.loadL10nBundle(bundle);
    return 'ready';
  } catch {
    return 'without texts';
  }
}

/** The frame of the recovery pages: draws the flow once the application's components and the flow's texts are there. */
export function RecoveryPage({ title, bundle, children }: RecoveryPageProps) {
  const [stage, setStage] = useState<Stage>('loading');
  const [failure, setFailure] = useState<unknown>();

  useEffect(() => {
    if (stage !== 'loading') return;
    let isLeft = false;
    prepare(bundle).then(
      (reached) => !isLeft && setStage(reached),
      (error: unknown) => !isLeft && setFailure(error),
    );
    return () => {
      isLeft = true;
    };
  }, [bundle, stage]);

  useEffect(() => {
    if (stage !== 'ready') return;
    document.title = `${host.translate('launchPage.index.title')} | ${host.translate(title)}`;
  }, [stage, title]);

  // The application shows what to do about parts of it that could not be fetched.
  if (failure) throw failure;
  if (stage === 'loading') return <CredentialsLoader />;
  return (
    <RecoverySheet>
      {stage === 'ready' ? (
        children
      ) : (
        <TryAgain onRetry={() => setStage('loading')} onLeave={() => ReturnToLogin(undefined, false)} />
      )}
    </RecoverySheet>
  );
}
