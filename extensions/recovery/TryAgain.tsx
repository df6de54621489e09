import { host } from '../host-contract';
import { dismissErrors } from './dismissErrors';

interface TryAgainProps {
  onRetry: () => void;
  onLeave: () => void;
}

/** Takes the place of what could not be fetched, so that nobody is left without a way on and a way back. */
export function TryAgain({ onRetry, onLeave }: TryAgainProps) {
  const { AsyncButton, Text, TextButton, translate } = host;
  const retry = () => {
    dismissErrors();
    onRetry();
  };
  return (
    <div className="text-center p-5" role="alert">
      <Text tag="h1" size="h1">
        {translate('recovery.try-again.title')}
      </Text>
      <Text tag="p" my={4}>
        {translate('recovery.try-again.text')}
      </Text>
      <AsyncButton color="callToAction" onClick={retry}>
        {translate('recovery.try-again.btn.retry')}
      </AsyncButton>
      <Text tag="p" my={4}>
        <TextButton onClick={onLeave}>{translate('recovery.try-again.btn.sign-in')}</TextButton>
      </Text>
    </div>
  );
}
