/*
 * Shows the drawer in which automatic payment of a payee's bills is set up, changed or stopped. On
 * opening it reads the recipient and the accounts to pay from, and only then shows the editor with
 * the form. The editor sends the changes and decides by their outcome whether to close, to stay
 * open or to read again. Two kinds of refresh are in play: `getRecipient` comes from whoever
 * opened the drawer, `readAgain` renews what the drawer itself has loaded.
 */
import { CalendarSync } from 'lucide-react';
import type { AutoPaySettings, SourceOption } from '@/api/money-movement';
import { sendOrder, useOrder } from '@/core/orders';
import { isMissing, mayHaveActed, writeFailureMessage } from '@/core/rest';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { tellOutcome } from '@/ui-kit/notifications/tellOutcome';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { Text } from '@/ui-kit/text/Text';
import { disableEbillAutoPay, enableEbillAutoPay, saveEbillAutoPay } from '../../services/ebillServices';
import { fetchRecipient } from '../../services/recipientServices';
import { fetchSourceOptionsForDestination } from '../../services/transferServices';
import { ebillAutoPayDeleteL10n, ebillAutoPayFormL10n, ebillAutoPayPageL10n as texts } from '../../texts/autoPayTexts';
import type { RecipientDrawerProps } from '../recipientTool';
import { AutoPayForm } from './AutoPayForm';

interface AutoPayEditorProps extends RecipientDrawerProps {
  sourceOptions: readonly SourceOption[];
  /** Reads what the drawer shows again. */
  readAgain(): Promise<unknown>;
}

function AutoPayEditor({ recipient, sourceOptions, onBack, getRecipient, readAgain }: AutoPayEditorProps) {
  const order = useOrder(recipient, recipient);
  // Whether to save or to enable is decided inside the callback, by the recipient handed to it.
  // Only "done" closes the drawer; after any other outcome it stays open.
  const save = async (settings: AutoPaySettings) => {
    const outcome = await sendOrder(
      order,
      ({ autoPayEnabled, provider }, options) =>
        (autoPayEnabled ? saveEbillAutoPay : enableEbillAutoPay)(provider.id!, settings, options),
      { place: texts.place },
    );
    tellOutcome(outcome, { done: texts.saved, refused: texts.saveErrorTitle, place: texts.place });
    if (outcome.end === 'done') onBack();
    // Stopped elsewhere meanwhile, it can only be set up anew.
    const isStopped = outcome.end === 'refused' && isMissing(outcome.reason);
    if (isStopped) getRecipient();
    // With an unknown outcome the changes may or may not be stored, and a stopped autopay makes
    // the loaded recipient out of date. Both cases need the current state before another attempt.
    if (outcome.end === 'unknown' || isStopped) await readAgain();
  };
  // Failures are dealt with here and not passed on. The `return` in the catch block keeps the
  // success message and `onBack` from following an error, so the drawer stays open.
  const remove = async () => {
    try {
      await disableEbillAutoPay(recipient.provider.id!);
    } catch (error) {
      const { errorTitle, errorText } = ebillAutoPayDeleteL10n;
      // The request may have taken effect in spite of the error, so the opener's recipient is read
      // again. Otherwise nothing has changed and a message is enough.
      if (mayHaveActed(error)) {
        notifyError({ message: writeFailureMessage(error, texts.place) });
        getRecipient();
      } else {
        notifyError({ title: errorTitle, message: errorText });
      }
      return;
    }
    notifySuccess({ message: ebillAutoPayDeleteL10n.success });
    getRecipient();
    onBack();
  };
  return <AutoPayForm recipient={recipient} sourceOptions={sourceOptions} onSubmit={save} onDelete={remove} />;
}

/** Lets the bills of a payee pay themselves. */
export function AutoPayDrawer({ recipient: known, ...props }: RecipientDrawerProps) {
  // It may have been changed or stopped elsewhere since the page was read.
  const [loaded, , readAgain] = useAsync(
    () => Promise.all([fetchRecipient(known.id), fetchSourceOptionsForDestination(known.id, 'true')]),
    {
      // Promise.all fails as soon as one of the two requests does, and the form needs both
      // results, so the drawer closes.
      onError(failure) {
        notifyError({ title: texts.fetchErrorTitle, message: texts.fetchErrorMessage, failure });
        props.onBack();
      },
    },
  );
  // Until both answers are in, the known recipient supplies the title and `sourceOptions` is
  // undefined. That holds the editor back, so the form starts with the recipient just read and not
  // with the one from the page.
  const [recipient, sourceOptions] = loaded ?? [known];
  return (
    <>
      <DrawerHeader title={recipient.autoPayEnabled ? texts.pageHeaderEdit : texts.pageHeaderAdd} icon={<CalendarSync aria-hidden />} />
      <DrawerContent>
        <Card>
          <Text tag="h2" size="h3" weight="bold" mb={2} className="text-center">
            {ebillAutoPayFormL10n.title}
          </Text>
          <p className="mb-4 text-center">{ebillAutoPayFormL10n.description}</p>
          {sourceOptions && <AutoPayEditor {...props} {...{ recipient, sourceOptions, readAgain }} />}
        </Card>
      </DrawerContent>
    </>
  );
}
