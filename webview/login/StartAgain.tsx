/*
 * Tells the customer that the sign-in could not go on and offers another try, handing onRetry to
 * the button; LoginPage renders it while isStuck holds.
 */
import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { LoginMainLayout } from './layout/LoginMainLayout';

const placeClass = styleClass({ margin: 'auto', padding: '1.5rem', maxWidth: '28rem', textAlign: 'center' });

/** Stands in for the step that could not be had. */
export function StartAgain({ onRetry }: { onRetry(): Promise<unknown> }) {
  // The alert role makes screen readers announce the message when it appears, without the focus
  // having to move there.
  return (
    <LoginMainLayout>
      <div role="alert" className={placeClass}>
        <Text tag="h1" size="h1">
          {translate('login.start-again.title')}
        </Text>
        <Text tag="p" my={4}>
          {translate('login.start-again.text')}
        </Text>
        <AsyncButton color="callToAction" onClick={onRetry}>
          {translate('login.start-again.btn')}
        </AsyncButton>
      </div>
    </LoginMainLayout>
  );
}
