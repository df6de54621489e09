/*
 * Lays out the bottom of the overdraft form: an instruction, a button that downloads the
 * disclosure, a code input if withCode is set, and the save button. It keeps no state. The parent
 * decides through isSaveDisabled whether saving is possible, and hears of a click on the download
 * button through onDownload. The code input and the submit button belong to the form around them.
 */
import { FileText } from 'lucide-react';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { TextField } from '@/ui-kit/forms/TextField';
import { Icon } from '@/ui-kit/icons/Icon';
import { Text } from '@/ui-kit/text/Text';
import { overdraftL10n as texts } from './overdraftL10n';

interface OverdraftFormActionsProps {
  isSaveDisabled: boolean;
  withCode: boolean;
  onDownload(): void;
}

export function OverdraftFormActions({ isSaveDisabled, withCode, onDownload }: OverdraftFormActionsProps) {
  // Without the code input, the save button takes this width too and sits beside the download
  // button. With it, download and code fill the row, so the save button drops below them and
  // mx-auto centres it.
  const half = 'col-12 col-md-6 mb-3';
  return (
    <div className="overdraft-actions row">
      <Text as="p" weight="bold" className="col-12 mb-3">
        {texts.downloadDisclosureInstructions}
      </Text>
      <div className={half}>
        <OutlinedButton block className="download-disclosure" onClick={onDownload}>
          <Icon icon={FileText} /> {texts.downloadDisclosureBtn}
        </OutlinedButton>
      </div>
      {withCode && (
        <div className={half}>
          <TextField
            name="code"
            aria-label={texts.code.enterCodeText}
            placeholder={texts.code.enterCodeText}
            className="pdf-verification-code-input"
            maxLength={30}
            autoComplete="off"
          />
        </div>
      )}
      <div className={withCode ? 'col-12 col-md-6 mx-auto' : half}>
        <SubmitButton block className="overdraft-save" disabled={isSaveDisabled}>
          {texts.saveBtn}
        </SubmitButton>
      </div>
    </div>
  );
}
