import { host } from '../host-contract';
import { dismissErrors } from './dismissErrors';

interface WayOnProps {
  title: string;
  text: string;
  /** What most people want next, then the other way. */
  ways: [{ label: string; go: () => void }, { label: string; go: () => void }];
}

/** Takes the place of a step that leads nowhere, so that nobody is left without a way on and a way back. */
function WayOn({ title, text, ways: [first, second] }: WayOnProps) {
  const { AsyncButton, Text, TextButton } = host;
  const take = (go: () => void) => () => {
    dismissErrors();
    go();
  };
  return (
    <div className="text-center p-5" role="alert">
      <Text tag="h1" size="h1">
        {title}
      </Text>
      <Text tag="p" my={4}>
        {text}
      </Text>
      <AsyncButton color="callToAction" onClick={take(first.go)}>
        {first.label}
      </AsyncButton>
      <Text tag="p" my={4}>
        <TextButton onClick={take(second.go)}>{second.label}</TextButton>
      </Text>
    </div>
  );
}

interface WaysProps {
  onRetry: () => void;
  onLeave: () => void;
}

/** For what could not be fetched. */
export function TryAgain({ onRetry, onLeave }: WaysProps) {
  const { translate } = host;
  return (
    <WayOn
      title={translate('recovery.try-again.title')}
      text={translate('recovery.try-again.text')}
      ways={[
        { label: translate('recovery.try-again.btn.retry'), go: onRetry },
        { label: translate('recovery.try-again.btn.sign-in'), go: onLeave },
      ]}
    />
  );
}

/** For a new password that the bank may have taken although its reply was lost. */
export function MaybeSaved({ onRetry, onLeave }: WaysProps) {
  const { translate } = host;
  return (
    <WayOn
      title={translate('recovery.maybe-saved.title')}
      text={translate('recovery.maybe-saved.text')}
      ways={[
        { label: translate('recovery.maybe-saved.btn.sign-in'), go: onLeave },
        { label: translate('recovery.maybe-saved.btn.retry'), go: onRetry },
      ]}
    />
  );
}
