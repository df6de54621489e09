/*
 * Shows the biller's page in a frame, sends what is read from its form, and then puts the outcome
 * in its place. One provider id serves both the loading and the sending. The order of the returns
 * at the end decides what is seen: outcome, failed load, loader, no page, and only then the form.
 */
import { useEffect, useRef, useState } from 'react';
import type { EBillPageForm } from '@/api/money-movement';
import { mayHaveActed } from '@/core/rest';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Divider } from '@/ui-kit/layout/Divider';
import { destroyNotifications, ToastType } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { ExternalRedirectFrame } from '@/ui-kit/overlays/ExternalRedirectFrame';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { getRecipientDisplayName } from '../../model/recipient';
import { fetchEbillActivationForm, submitEbillActivationForm } from '../../services/ebillServices';
import { ebillAutoPayPageL10n } from '../../texts/autoPayTexts';
import { ebillActivationL10n as texts } from '../../texts/ebillActivationTexts';
import type { RecipientDrawerProps } from '../recipientTool';
import { BillerPage } from './BillerPage';

interface ConfirmationProps {
  html?: string;
  name: string;
  onClose(): void;
}

/**
 * Prefers the page that came with the answer, and falls back on our own success text. The frame is
 * not given `allowScripts` here, unlike the one with the form: this page is only read.
 */
function Confirmation({ html, name, onClose }: ConfirmationProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  return (
    <>
      <AutoFocusElement>
        {html ? (
          <ExternalRedirectFrame ref={frame} html={html} title={texts.frameTitle} scrolling disableContainerScroll />
        ) : (
          <MessagePanel text={texts.success(name)} />
        )}
      </AutoFocusElement>
      <Divider my={4} />
      <OutlinedButton block className="close-btn" onClick={onClose}>
        {texts.closeBtn}
      </OutlinedButton>
    </>
  );
}

/** The biller's own page asks what it wants to know, and tells how it went. */
export function FramedEbillActivation({ recipient, onBack, getRecipient }: RecipientDrawerProps) {
  // Asserted, not checked: this component counts on a provider that has an id, as both requests
  // need it.
  const id = recipient.provider.id!;
  const [form, { error }, reload] = useAsync(() => fetchEbillActivationForm(id));
  // Stays undefined until a send has succeeded; any object here, even an empty one, means that it
  // has.
  const [answer, setAnswer] = useState<EBillPageForm>();
  // A refusal says nothing to whoever has left.
  useEffect(() => () => destroyNotifications(ToastType.Error), []);

  const save = async (tokens: Record<string, string>) => {
    try {
      // An answer without a body becomes an empty object, which still counts as an answer and
      // leads to our own success text. Left undefined, it would keep the form in view as if
      // nothing had been sent.
      setAnswer((await submitEbillActivationForm(id, { endpointProviderId: id, tokens })) ?? {});
      // The drawer is not closed here, so that the confirmation can be read; its button does that.
      getRecipient();
    } catch (failure) {
      notifyFailedWrite(failure, { title: texts.saveErrorTitle, place: ebillAutoPayPageL10n.place });
      // After a failure `answer` stays unset, so the biller's page remains for another try. The
      // recipient is asked for again if the request may have worked all the same.
      if (mayHaveActed(failure)) getRecipient();
    }
  };

  // Comes first because the loaded form is still there after the send and would be drawn again.
  if (answer) return <Confirmation html={answer.content} name={getRecipientDisplayName(recipient)} onClose={onBack} />;
  if (error !== undefined) return <LoadFailure text={texts.fetchErrorTitle} onRetry={reload} />;
  if (!form) return <ContentLoader height={500} />;
  // The load went well but brought no page, so there is nothing to frame, and no retry is offered.
  if (!form.content) return <MessagePanel text={texts.adapterNotFound} />;
  return (
    <BillerPage
      html={form.content}
      title={texts.frameTitle}
      check="OnSubmitFisvEbillForm"
      saveText={texts.saveBtn}
      className="save-btn"
      onSave={save}
    />
  );
}
