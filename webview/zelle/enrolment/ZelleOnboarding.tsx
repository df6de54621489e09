/*
 * Introduces the network and leads either to the terms or out to the entry point. It stores
 * nothing, so leaving from here has nothing to undo. There is no back button, and the exit in the
 * navigation bar takes its place.
 */
import { HandCoins } from 'lucide-react';
import { useHistory } from '@/core/router';
import { Icon } from '@/ui-kit/icons/Icon';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { goTo } from '../frame/leave';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { onboardingTexts as texts } from '../texts/enrolmentTexts';
import { navigationTexts, say } from '../texts/zelleText';

/** What the network is, for customers who have yet to join it. */
export default function ZelleOnboarding({ zelleEntryPointUrl }: { zelleEntryPointUrl: string }) {
  const history = useHistory();
  // The same text serves as the visible exit and as its label for screen readers, with isText
  // marking that icon holds words and not a picture.
  const exit = { ariaLabel: say(navigationTexts.exit), icon: say(navigationTexts.exit), isText: true };
  return (
    <ZelleStepContainer
      className="zelle-onboarding"
      showBack={false}
      showRightNavButton
      rightNavigationConfig={{ ...exit, onClick: () => goTo(history, zelleEntryPointUrl) }}
      submitTitle={say(texts.next)}
      submitAllowed
      onSubmit={() => history.push(ZellePaths.EnrollTerms)}
    >
      <Icon icon={HandCoins} size={48} />
      <Heading size="h2">{say(texts.title)}</Heading>
      <Text tag="p">{say(texts.subtitle)}</Text>
    </ZelleStepContainer>
  );
}
