/*
 * Lists the bank's messages about a transfer as alerts, with a way back and a way on. It holds no
 * state: the caller passes the messages and decides through the two callbacks what the buttons do.
 */
import type { ValidationItem } from '@/api/money-movement';
import { translate } from '@/core/l10n';
import { Button } from '@/ui-kit/buttons/Button';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Alert } from '@/ui-kit/layout/Alert';
import { Heading } from '@/ui-kit/text/Heading';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { verificationL10n } from '../../../texts/transferWizardTexts';
import { WizardActions } from './WizardActions';

interface TransferVerificationProps {
  validationItems: readonly ValidationItem[];
  onBack: () => void;
  onContinue: () => void;
}

/** What the bank wants to have read before the transfer goes on. */
export function TransferVerification({ validationItems, onBack, onContinue }: TransferVerificationProps) {
  // The type WARN, in exactly this spelling, gives a warning; other types give an info alert. The
  // class name takes the type in lower case, so WARN becomes warn-message. A text that is
  // undefined is replaced before translate sees it.
  return (
    <div className="transfer-verification">
      <Heading tag="h3" className="title">
        {verificationL10n.title}
      </Heading>
      {validationItems.map(({ type, text = '' }, index) => (
        <Alert key={index} mt={3} status={type === 'WARN' ? 'warning' : 'info'} className={`${type.toLowerCase()}-message`}>
          <HtmlL10n l10n={translate(text)} />
        </Alert>
      ))}
      <WizardActions>
        <TextButton className="back-btn" onClick={onBack}>
          {verificationL10n.back}
        </TextButton>
        <Button color="callToAction" className="continue-btn" onClick={onContinue}>
          {verificationL10n.continue}
        </Button>
      </WizardActions>
    </div>
  );
}
