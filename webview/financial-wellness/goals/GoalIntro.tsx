/*
 * Shows what comes before the form for a new goal: a heading, a large icon, two texts and a
 * button. It keeps no state; the button calls next, upon which GoalDrawerContent puts GoalForm in
 * its place.
 */
import { Target } from 'lucide-react';
import { translate } from '@/core/l10n';
import { Button } from '@/ui-kit/buttons/Button';
import { useAppTheme } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';
import { financialWellnessL10n } from '../financialWellnessL10n';

const { createGoal: texts } = financialWellnessL10n;

export function GoalIntro({ next }: { next: () => void }) {
  const { palette } = useAppTheme();
  return (
    <div className="goal-intro">
      <L10n name={texts.introHeader} as="h2" size="h3" weight="bold" />
      <Target size="6rem" strokeWidth={1} color={palette.callToAction.main} className="d-block mx-auto my-4" aria-hidden />
      <L10n name={texts.introText} as="div" size="lg" mb={4} />
      <L10n name={texts.introSummary} as="p" mb={5} />
      <Button block color="callToAction" onClick={next}>
        {translate(texts.introBtn)}
      </Button>
    </div>
  );
}
