import { TransferType } from '../../../model/enumerations';
import { paymentStepL10n, transferButtonL10n, transferStepL10n } from '../../../texts/transferWizardTexts';
import { useTransferWizard } from './TransferWizardContext';

/** What the wizard's steps say in the words of its type. */
export function useTransferTexts() {
  const { type } = useTransferWizard().data;
  return { ...(type === TransferType.Payment ? paymentStepL10n : transferStepL10n), ...transferButtonL10n[type] };
}
