/*
 * Loads the customer's destinations and chooses between the bank's own manager and the identity
 * provider's factors. A system setting makes that choice, and the same flag picks the request, the
 * title and the context of the code form. A failed load shows an error view with a retry, unless
 * the failure asks for a one-time code: then the code form takes the place of the list, and
 * completing it loads again. The loaded value is copied into state so that the children can
 * replace it without a request.
 */
import { ShieldCheck } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { IdpFactors, MfaDestinations } from '@/api/profile';
import { isOtpRequired, OtpFeatureContext, OtpForm } from '@/consent/public';
import { useSystemSetting } from '@/core/browser';
import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { getErrorMessages } from '@/ui-kit/format/getErrorMessages';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerErrorView } from '@/ui-kit/overlays/DrawerErrorView';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { MfaDestinationsManager } from './MfaDestinationsManager';
import { mfaL10n } from './mfaL10n';
import { fetchMfaDestinations } from './mfaRequests';

/** Few banks leave this to an identity provider. */
const IdpMfaFactors = lazyPage(() => import('./IdpMfaFactors'));

export default function MfaDrawerContent({ onClose }: { onClose: () => void }) {
  // String() lets a missing setting pass: undefined becomes 'undefined', which is not 'okta', so
  // the bank's own list is shown. 'Okta' and 'OKTA' both count as okta.
  const isIdentityProvider = String(useSystemSetting('settings.security.allow.mfa.change.type')).toLowerCase() === 'okta';
  // Holds a key, not a translated text. The identity provider's branch gets the setter and can
  // change the heading.
  const [title, setDrawerTitle] = useState(isIdentityProvider ? mfaL10n.okta.title : mfaL10n.title);
  const [loaded, { error }, fetchDestinations] = useAsync(() => fetchMfaDestinations(isIdentityProvider));
  // An addition that is cancelled and a deletion bring the list as it is then.
  const [destinations, updateDestinations] = useState<typeof loaded>();
  // A reload that brings a new value overwrites what a child has set.
  useEffect(() => updateDestinations(loaded), [loaded]);

  if (error && !isOtpRequired(error)) {
    return (
      <DrawerErrorView
        message={
          <>
            {getErrorMessages(error, translate('common.load-failure.text')).join(' ')}
            <AsyncButton text className="d-block mx-auto" onClick={() => fetchDestinations()}>
              {translate('common.loading-failed.btn.retry')}
            </AsyncButton>
          </>
        }
      />
    );
  }
  const content = () => {
    // Only a failure that asks for a code gets here, as the others have returned above.
    if (error) {
      return (
        <Card>
          <OtpForm
            otpContext={isIdentityProvider ? OtpFeatureContext.OktaManageMfa : OtpFeatureContext.MFAChange}
            onComplete={() => void fetchDestinations()}
            onCancel={onClose}
          />
        </Card>
      );
    }
    // Nothing is there before the first answer, nor in the render before the effect copies it.
    if (!destinations) return null;
    // The casts hold because the same flag chose the request in fetchMfaDestinations.
    return isIdentityProvider ? (
      <IdpMfaFactors destinations={destinations as IdpFactors} {...{ updateDestinations, setDrawerTitle, fetchDestinations }} />
    ) : (
      <MfaDestinationsManager destinations={destinations as MfaDestinations} {...{ updateDestinations, fetchDestinations }} />
    );
  };
  return (
    <>
      <DrawerHeader title={title} icon={ShieldCheck} />
      <DrawerContent>{content()}</DrawerContent>
    </>
  );
}
