/*
 * Shows the question whether to move a contact from another bank, and hands the answer to its
 * caller through `onNext` and `onCancel`. It saves nothing itself, so a caller decides what moving
 * and cancelling mean.
 */
import { TriangleAlert } from 'lucide-react';
import { Icon } from '@/ui-kit/icons/Icon';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { formatZelleToken } from '../model/tokens';
import { transferTokenTexts as texts } from '../texts/enrolmentTexts';
import { say } from '../texts/zelleText';

/**
 * Without `token` the sentence about the previous bank is left out. Without `oldFiName` the
 * sentence stays and gets an empty string for the name.
 */
interface Props {
  token?: string;
  oldFiName?: string;
  /**
   * `this: void` means that the callbacks can't rely on a receiver, so they can be passed on
   * unbound.
   */
  onNext(this: void): unknown;
  onCancel(this: void): unknown;
}

/** Payments to this contact go to another bank until the customer moves it. */
export function ZelleTransferTokenPrompt({ token, oldFiName, onNext, onCancel }: Props) {
  return (
    <ZelleStepContainer
      className="zelle-transfer-token"
      submitTitle={say(texts.nextBtn)}
      submitAllowed
      onSubmit={onNext}
      cancelTitle={say(texts.cancelBtn)}
      cancelAllowed
      onCancel={onCancel}
    >
      <Icon icon={TriangleAlert} size={48} />
      <Heading size="h2">{say(texts.message)}</Heading>
      {token && <Text tag="p">{say(texts.previousBank, { token: formatZelleToken(token), previousBank: oldFiName ?? '' })}</Text>}
      <Text tag="p">{say(texts.currentBank, { currentBank: say(texts.institutionName) })}</Text>
    </ZelleStepContainer>
  );
}
