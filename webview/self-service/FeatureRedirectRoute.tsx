import { redirectTexts } from '@/core/l10n';
import { Route, useHistory, useRouteMatch } from '@/core/router';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { destroyNotifications, ToastType } from '@/ui-kit/notifications';
import { RedirectModal, type RedirectModalProps } from '@/ui-kit/overlays/RedirectModal';

type RedirectTarget = RedirectModalProps['redirectUrl'];

export interface FeatureRedirectRouteProps {
  /** The last part of the address that starts the redirect. */
  feature: string;
  fetchRedirect(): Promise<RedirectTarget | undefined>;
  /** A text key or a finished text. */
  title?: string;
  text?: string;
  trapFocus?: boolean;
}

interface FeatureRedirectProps extends Omit<FeatureRedirectRouteProps, 'feature'> {
  returnTo: string;
}

/** Asks for the target anew on every visit. */
function FeatureRedirect({ fetchRedirect, title, text, trapFocus, returnTo }: FeatureRedirectProps) {
  const history = useHistory();
  const goBack = () => history.goUpTo(returnTo);
  const fetchTarget = () => {
    // What was refused at the last visit may work now.
    destroyNotifications(ToastType.Error);
    return fetchRedirect();
  };
  const [target] = useAsync(fetchTarget, { onError: goBack });

  if (!target) return null;
  return (
    <RedirectModal
      redirectUrl={target}
      title={title ?? redirectTexts.title()}
      text={text ?? redirectTexts.text()}
      errorTitle={redirectTexts.errorTitle()}
      errorText={redirectTexts.errorText({ externalLink: typeof target === 'string' ? target : target.url })}
      cancelText={redirectTexts.close()}
      confirmText={redirectTexts.confirm()}
      trapFocus={trapFocus}
      onClose={goBack}
      // The same tile leads to the same address, which does nothing while it is still there.
      onBlocked={goBack}
    />
  );
}

/** Sends the customer to an outside site from an address of its own, below that of the page. */
export function FeatureRedirectRoute({ feature, ...redirect }: FeatureRedirectRouteProps) {
  const { url } = useRouteMatch();
  return (
    <Route exact path={`${url.replace(/\/$/, '')}/redirect/${feature}`}>
      <FeatureRedirect {...redirect} returnTo={url} />
    </Route>
  );
}
