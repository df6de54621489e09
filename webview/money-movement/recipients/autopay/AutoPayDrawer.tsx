import { CalendarSync } from 'lucide-react';
import type { AutoPaySettings } from '@/api/money-movement';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { Text } from '@/ui-kit/text/Text';
import { disableEbillAutoPay, enableEbillAutoPay, saveEbillAutoPay } from '../../services/ebillServices';
import { fetchSourceOptionsForDestination } from '../../services/transferServices';
import { ebillAutoPayDeleteL10n, ebillAutoPayFormL10n, ebillAutoPayPageL10n as texts } from '../../texts/autoPayTexts';
import type { RecipientDrawerProps } from '../recipientTool';
import { AutoPayForm } from './AutoPayForm';

function AutoPayEditor({ recipient, onBack, getRecipient }: RecipientDrawerProps) {
  const { id, provider, autoPayEnabled } = recipient;
  const [sourceOptions] = useAsync(() => fetchSourceOptionsForDestination(id, 'true'), {
    onError() {
      notifyError({ title: texts.fetchErrorTitle, message: texts.fetchErrorMessage });
      onBack();
    },
  });
  if (!sourceOptions) return null;

  const finish = (message: string) => {
    notifySuccess({ message });
    getRecipient();
    onBack();
  };
  const save = async (settings: AutoPaySettings) => {
    try {
      await (autoPayEnabled ? saveEbillAutoPay : enableEbillAutoPay)(provider.id!, settings);
    } catch (error) {
      notifyFailedWrite(error, { title: texts.saveErrorTitle, place: texts.place });
      if (mayHaveActed(error)) getRecipient();
      return;
    }
    finish(texts.saved);
  };
  const remove = async () => {
    try {
      await disableEbillAutoPay(provider.id!);
    } catch (error) {
      const { errorTitle, errorText } = ebillAutoPayDeleteL10n;
      if (mayHaveActed(error)) {
        notifyError({ message: writeFailureMessage(error, texts.place) });
        getRecipient();
      } else {
        notifyError({ title: errorTitle, message: errorText });
      }
      return;
    }
    finish(ebillAutoPayDeleteL10n.success);
  };
  return <AutoPayForm recipient={recipient} sourceOptions={sourceOptions} onSubmit={save} onDelete={remove} />;
}

/** Lets the bills of a payee pay themselves. */
export function AutoPayDrawer(props: RecipientDrawerProps) {
  return (
    <>
      <DrawerHeader title={props.recipient.autoPayEnabled ? texts.pageHeaderEdit : texts.pageHeaderAdd} icon={<CalendarSync aria-hidden />} />
      <DrawerContent>
        <Card>
          <Text tag="h2" size="h3" weight="bold" mb={2} className="text-center">
            {ebillAutoPayFormL10n.title}
          </Text>
          <p className="mb-4 text-center">{ebillAutoPayFormL10n.description}</p>
          <AutoPayEditor {...props} />
        </Card>
      </DrawerContent>
    </>
  );
}
