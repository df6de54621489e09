import { useState } from 'react';
import { isMobileDevice } from '@/core/bridge';
import { remindInterstitialLater, suppressInterstitial, type Campaign, type InterstitialPresentation } from '@/core/insight/insightServer';
import { presentationFor } from '@/core/insight/presentationFor';
import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { notifyError } from '@/ui-kit/notifications';
import { styleClass } from '@/ui-kit/style';
import { Modal } from '@/ui-kit/widgets/Modal';
import { InterstitialBody } from './InterstitialBody';

export interface InterstitialModalProps {
  base: string;
  campaign: Campaign;
  presentation: InterstitialPresentation;
}

const controls = styleClass({ display: 'grid', gap: '0.75rem', marginTop: '1rem' });

/** Whoever has had enough of a campaign can end it, or put it off. */
function InterstitialControls({ base, campaign, presentation, close }: InterstitialModalProps & { close(): void }) {
  const { suppressAllowed, remindAllowed } = presentation;
  const closeWith = (tell: typeof suppressInterstitial) => async () => {
    try {
      await tell(base, campaign);
    } catch (error) {
      notifyError({ message: error });
    }
    close();
  };
  return (
    <div className={controls}>
      {suppressAllowed && (
        <AsyncButton
          block
          color="callToAction"
          className="interstitial-suppress-button"
          onClick={closeWith(suppressInterstitial)}
        >
          {translate('ui-insight:interstitial.suppress.button')}
        </AsyncButton>
      )}
      {remindAllowed && (
        <AsyncButton block outlined className="interstitial-remind-button" onClick={closeWith(remindInterstitialLater)}>
          {translate('ui-insight:interstitial.snooze.button')}
        </AsyncButton>
      )}
    </div>
  );
}

/** A campaign over the page that it was made for. */
export function InterstitialModal(props: InterstitialModalProps) {
  const { title = '', mandatory = false, webPresentation, mobilePresentation } = props.presentation;
  // Made for the other kind of screen alone, it would have nothing to show.
  const [isOpen, setOpen] = useState(() =>
    isMobileDevice() ? Boolean(mobilePresentation || !webPresentation) : Boolean(webPresentation || !mobilePresentation),
  );
  const [shown] = useState(() =>
    presentationFor(props.presentation, isMobileDevice(), window.innerWidth > window.innerHeight),
  );
  const close = () => setOpen(false);
  const picture = (className: string, alt: string, src?: string) =>
    src && (
      <div className={className}>
        <img className="img-fluid" src={src} alt={alt} />
      </div>
    );
  return (
    // Also one that has to be seen can be left, or nobody could sign out below it. It comes again at the next visit.
    <Modal isOpen={isOpen} onClose={close} size="2xl" title={title} className="interstitial-modal">
      {picture('interstitial-header', 'header', shown.header)}
      <InterstitialBody shown={shown} onClose={close} />
      {!mandatory && <InterstitialControls {...props} close={close} />}
      {picture('interstitial-footer', 'footer', shown.footer)}
    </Modal>
  );
}
