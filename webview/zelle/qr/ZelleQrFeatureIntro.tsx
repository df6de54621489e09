/*
 * Shows an introduction to the QR codes and tells the native app that it has been seen. Submitting
 * leads on to the settings, and cancelling goes back up to the Zelle start page.
 */
import { Download, Printer, ScanLine } from 'lucide-react';
import { useEffect } from 'react';
import { isMobileApp, NativeModal, requestNative } from '@/core/bridge';
import { useHistory } from '@/core/router';
import { Icon } from '@/ui-kit/icons/Icon';
import { notifyError } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { qrIntroTexts as texts } from '../texts/qrTexts';
import { say } from '../texts/zelleText';

/**
 * The const assertion keeps each row a pair of icon and text, so that destructuring in the render
 * gives each its own type.
 */
const rows = [
  [ScanLine, texts.scan],
  [Download, texts.save],
  [Printer, texts.print],
] as const;

/** Shown once, before the first QR code. */
export default function ZelleQrFeatureIntro() {
  const history = useHistory();
  // Reported on mount and not on a button, so leaving the screen in any way still counts as seen.
  // In a browser there is no native app to tell.
  useEffect(() => {
    if (!isMobileApp()) return;
    requestNative('setFeatureIntroSeen', { introType: NativeModal.QRCode }).catch((message: unknown) => notifyError({ message }));
  }, []);
  return (
    <ZelleStepContainer
      className="zelle-qr-intro"
      title={texts.title}
      submitTitle={say(texts.submit)}
      submitAllowed
      onSubmit={() => history.push(ZellePaths.Settings)}
      cancelTitle={say(texts.cancel)}
      cancelAllowed
      onCancel={() => history.goUpTo(ZellePaths.Zelle)}
    >
      <Text tag="p">{say(texts.subtitle)}</Text>
      {rows.map(([icon, text]) => (
        <Text tag="p" key={text.name}>
          <Icon icon={icon} size="lg" /> {say(text)}
        </Text>
      ))}
      <Text tag="p">{say(texts.preferences)}</Text>
    </ZelleStepContainer>
  );
}
