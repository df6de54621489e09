import { useRef } from 'react';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError } from '@/ui-kit/notifications';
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
  const save = async () => {
    const tokens = await readFrameForm(frame.current, { prefix: 'FisvEbill', check });
    if (tokens) await onSave(tokens);
    else notifyError({ message: ebillActivationL10n.incomplete });
  };
  return (
    <>
      <ExternalRedirectFrame ref={frame} html={html} allowScripts title={title} height={height} scrolling disableContainerScroll />
      <Divider my={4} />
      <AsyncButton block color="callToAction" className={className} onClick={save}>
        {saveText}
      </AsyncButton>
    </>
  );
}
