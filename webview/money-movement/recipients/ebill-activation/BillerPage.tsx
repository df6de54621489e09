import { useRef, useState } from 'react';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Alert } from '@/ui-kit/layout/Alert';
import { Divider } from '@/ui-kit/layout/Divider';
import { destroyNotifications, ToastType } from '@/ui-kit/notifications';
import { ExternalRedirectFrame } from '@/ui-kit/overlays/ExternalRedirectFrame';
import { readFrameForm } from '@/ui-kit/overlays/frameForm';
import { ebillActivationL10n } from '../../texts/ebillActivationTexts';

interface BillerPageProps {
  /** The page as the biller sent it. */
  html: string;
  title: string;
  height?: string;
  /** The page's own function that looks through what was entered. */
  check?: string;
  saveText: string;
  className?: string;
  onSave(tokens: Record<string, string>): Promise<void>;
}

/** A form that the biller draws itself, in a frame without any right to this page; the button that sends it is ours. */
export function BillerPage({ html, title, height, check, saveText, className, onSave }: BillerPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isIncomplete, setIncomplete] = useState(false);
  const save = async () => {
    // The refusal of the last try would stand beside the outcome of this one.
    destroyNotifications(ToastType.Error);
    const tokens = await readFrameForm(frame.current, { prefix: 'FisvEbill', check });
    setIncomplete(!tokens);
    if (tokens) await onSave(tokens);
  };
  return (
    <>
      <ExternalRedirectFrame ref={frame} html={html} allowScripts title={title} height={height} scrolling disableContainerScroll />
      <Divider my={4} />
      {isIncomplete && (
        <Alert status="error" mb={3}>
          {ebillActivationL10n.incomplete}
        </Alert>
      )}
      <AsyncButton block color="callToAction" className={className} onClick={save}>
        {saveText}
      </AsyncButton>
    </>
  );
}
