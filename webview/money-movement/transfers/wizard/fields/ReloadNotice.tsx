import { TextButton } from '@/ui-kit/buttons/TextButton';
import { FieldError } from '@/ui-kit/forms/FieldError';
import { transferCreateL10n } from '../../../texts/transferFormTexts';
import type { ArrivalProgress } from './useArrival';

/** Says that something could not be loaded, and offers to load it again. */
export function ReloadNotice({ progress }: { progress: ArrivalProgress }) {
  if (!progress.hasFailed) return null;
  return (
    <div role="alert" className="reload-notice mb-3">
      <FieldError>{transferCreateL10n.loadingFailed}</FieldError>
      <TextButton onClick={progress.reload}>{transferCreateL10n.resend}</TextButton>
    </div>
  );
}
