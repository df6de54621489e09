/*
 * Lets the customer stop bills on paper through a page of the biller, framed in a drawer. The page
 * is loaded by the recipient's provider id, and the tokens read from it are sent under the same
 * id. Success brings a notification and closes the drawer, while a failure leaves the page open.
 */
import { FileX } from 'lucide-react';
import { mayHaveActed } from '@/core/rest';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { fetchPaperSuppressionForm, submitPaperSuppressionForm } from '../../services/ebillServices';
import { ebillAutoPayPageL10n } from '../../texts/autoPayTexts';
import { ebillActivationL10n, ebillPaperSuppressionL10n as texts } from '../../texts/ebillActivationTexts';
import type { RecipientDrawerProps } from '../recipientTool';
import { BillerPage } from './BillerPage';

/**
 * Apart from the drawer, so that header and title stand from the start while loader, failure and
 * page take turns below them.
 */
function FramedPaperSuppression({ recipient, onBack, getRecipient }: RecipientDrawerProps) {
  const id = recipient.provider.id!;
  const [form, { error }, reload] = useAsync(() => fetchPaperSuppressionForm(id));

  const save = async (tokens: Record<string, string>) => {
    try {
      // What comes back is not used: no page of the biller follows here, so the notification below
      // has to tell the outcome.
      await submitPaperSuppressionForm(id, { endpointProviderId: id, tokens });
    } catch (failure) {
      notifyFailedWrite(failure, { title: texts.saveError, place: ebillAutoPayPageL10n.place });
      // A failed request may still have taken effect, and then the recipient in view is no longer
      // up to date.
      if (mayHaveActed(failure)) getRecipient();
      // Keeps a failure from reaching the success message and the closing below.
      return;
    }
    getRecipient();
    notifySuccess({ message: texts.saveSuccess });
    onBack();
  };

  if (error !== undefined) return <LoadFailure text={texts.fetchError} onRetry={reload} />;
  if (!form) return <ContentLoader height={300} />;
  // Reached only after the load has ended; a form without content has no page to show.
  if (!form.content) return <MessagePanel text={ebillActivationL10n.adapterNotFound} />;
  // No `check` is named, unlike for the activation page, so the frame's form is read without one.
  return <BillerPage html={form.content} title={texts.iframeTitle} height="300px" saveText={texts.save} onSave={save} />;
}

/** Ends the time in which bills come both ways. */
export default function PaperSuppressionDrawer(props: RecipientDrawerProps) {
  return (
    <>
      <DrawerHeader title={texts.header} icon={<FileX aria-hidden />} />
      <DrawerContent>
        <Card>
          <Text tag="h2" size="h3" weight="bold" mb={3}>
            {texts.title}
          </Text>
          <FramedPaperSuppression {...props} />
        </Card>
      </DrawerContent>
    </>
  );
}
