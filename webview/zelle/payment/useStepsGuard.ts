import { commonTexts } from '@/core/l10n';
import { useNavGuard } from '@/ui-kit/forms/useNavGuard';
import { ZellePaths } from '../paths';

/** They keep the payment. */
const steps: string[] = [
  ZellePaths.SelectRecipients,
  ZellePaths.CreateRecipient,
  ZellePaths.EnterAmount,
  ZellePaths.Limits,
  ZellePaths.Review,
  ZellePaths.ReviewSplit,
];

/** Asks before the customer leaves the steps of a payment into which more was typed than its amount. */
export function useStepsGuard(isTyped = false): void {
  const texts = { title: commonTexts.navPromptTitle(), text: commonTexts.navPromptText() };
  useNavGuard(isTyped, texts, ({ pathname }) => steps.includes(pathname));
}
