/*
 * Draws the steps as a row on narrow screens and as a column from md up, with a line of two halves
 * between neighbours. It keeps no progress of its own: what is current, completed or locked
 * follows from currentStep and the current step's preventNavigation at each render. A click only
 * reports an index, and the owner of the state makes the move. On mobile the current title stands
 * below the row, because the items hide theirs on narrow screens.
 */
import { Fragment } from 'react';
import { translateWithDefault } from '@/core/l10n';
import { fadeColor, mediaQueries } from '@/core/theme';
import type { ComponentStyles } from '@/core/theme/types';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { cx, makeStyles, useComponentStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { stepLabel } from './stepLabel';
import { WizardNavItem } from './WizardNavItem';
import type { WizardStep } from './wizardStep';

interface WizardNavProps {
  steps: readonly WizardStep[];
  currentStep: number;
  /**
   * The index counts from 0, while labels and bubbles count from 1.
   */
  onStepClick(index: number): void;
  color?: string;
}

const useStyles = makeStyles((theme, { look, fade }: { look: ComponentStyles; fade: number }) => ({
  steps: {
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    [mediaQueries.md.min]: { flexDirection: 'column', alignItems: 'flex-start' },
  },
  separator: {
    display: 'flex',
    flex: '0 1 3rem',
    [mediaQueries.md.min]: { flex: '0 0 auto', flexDirection: 'column', marginLeft: theme.pxToRem(15) },
  },
  line: {
    flex: '1 1 50%',
    height: '0.125rem',
    backgroundColor: fadeColor(look.inactiveBubbleColor, fade),
    '&.active': { backgroundColor: fadeColor(look.activeBubbleColor, fade) },
    [mediaQueries.md.min]: { flex: '0 0 auto', width: '0.125rem', height: theme.pxToRem(12) },
  },
}));

/** The steps of a wizard page; earlier ones lead back. */
export function WizardNav({ steps, currentStep, onStepClick, color }: WizardNavProps) {
  const { navigation, borderFade = 1 } = useComponentStyles('wizardLayout', { color });
  const classes = useStyles({ look: navigation, fade: borderFade });
  const isMobile = useIsMobile();
  // Read from the step now showing, not from the one pressed, so it disables all items at once.
  const isLocked = Boolean(steps[currentStep]?.preventNavigation);

  return (
    <nav className={cx('wizard-nav', color)} aria-label={translateWithDefault('common.wizard.steps', 'Steps')}>
      <div className={cx('wizard-nav-steps', classes.steps)}>
        {steps.map(({ title }, index) => {
          // With currentStep 2 of four steps, items 0 and 1 are completed and can be pressed,
          // while 2 and 3 are disabled, so the list leads only backwards. The lines after 0 and 1
          // are fully active, the one after 2 only in its first half, and the last item has none.
          const current = index === currentStep;
          const completed = index < currentStep;
          // The title is the key, which is why two steps must not share one.
          return (
            <Fragment key={title}>
              <WizardNavItem
                label={stepLabel(title, index + 1, steps.length)}
                title={title}
                number={index + 1}
                current={current}
                completed={completed}
                disabled={isLocked || !completed}
                look={navigation}
                onClick={() => onStepClick(index)}
              />
              {index < steps.length - 1 && (
                <span className={cx('wizard-nav-seperator', classes.separator)}>
                  <span className={cx('wizard-nav-seperator-line', (current || completed) && 'active', classes.line)} />
                  <span className={cx('wizard-nav-seperator-line', completed && 'active', classes.line)} />
                </span>
              )}
            </Fragment>
          );
        })}
      </div>
      {isMobile && (
        <Text as="div" size="lg" weight="bold" textAlign="center" className="wizard-nav-step-title current-step">
          {steps[currentStep]?.title}
        </Text>
      )}
    </nav>
  );
}
