/*
 * Draws a whole wizard page: a header with back and close, the list of steps, and the body of the
 * current step. The hook useWizardSteps holds the step index and the data, and its result is
 * handed to the step's component or render function, so a step moves the wizard by calling what it
 * was given. The header and the list use the same back and goToStep. A step with preventNavigation
 * takes both header buttons away and locks the list.
 */
import { X } from 'lucide-react';
import { useEffect } from 'react';
import { translateWithDefault } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import { CloseButton } from '@/ui-kit/buttons/CloseButton';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { Container } from '@/ui-kit/layout/Container';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { classNameBuilder, cx, makeStyles } from '@/ui-kit/style';
import { stepLabel } from './stepLabel';
import { useWizardSteps } from './useWizardSteps';
import { WizardNav } from './WizardNav';
import { WizardStepFrame } from './WizardStepFrame';
import type { WizardStep } from './wizardStep';

export interface WizardLayoutProps<Data> {
  steps: readonly WizardStep<Data>[];
  /** Called with the data when the last step is done. While a promise it gives is open, it is not called again. */
  done(data: Data): unknown;
  /**
   * Only the starting value: it goes into state on the first render, and a later change of this
   * prop is not taken up.
   */
  data?: Data;
  title?: string;
  header?: boolean;
  /** Without it there is no close button. */
  onClose?(): void;
  closeAriaLabel?: string;
  backText?: string;
  backAriaLabel?: string;
  hideNav?: boolean;
  color?: string;
  /** Keeps the name of the current step in the document's title. */
  enableDocumentTitleSync?: boolean;
  className?: string;
}

/**
 * From md up there are twelve columns: 3 for the list and 9 for the step, or columns 2 to 11 for a
 * step without the list. The zero minimums let wide content shrink instead of stretching its
 * column.
 */
const useStyles = makeStyles((theme) => ({
  grid: {
    display: 'grid',
    gridTemplateColumns: 'minmax(0, 1fr)',
    gap: theme.spacing(4),
    paddingTop: theme.spacing(3),
    paddingBottom: theme.spacing(4),
    [mediaQueries.md.min]: { gridTemplateColumns: 'repeat(12, minmax(0, 1fr))' },
  },
  nav: { [mediaQueries.md.min]: { gridColumn: 'span 3' } },
  step: {
    minWidth: 0,
    [mediaQueries.md.min]: { gridColumn: 'span 9', '&.centered': { gridColumn: '2 / span 10' } },
  },
}));

/**
 * The starting data when none are given, so that steps can read fields from an object. All such
 * wizards share it, so a step must pass on a new object and not write into this one.
 */
const noData = {};

/** A whole wizard page, which keeps its own step and data. */
export function WizardLayout<Data = any>(props: WizardLayoutProps<Data>) {
  const { steps, title = '', header = true, onClose, hideNav = false, color = 'default' } = props;
  const classes = useStyles();
  const stepProps = useWizardSteps(steps, props.data ?? (noData as Data), props.done);
  const { currentStep, back, goToStep } = stepProps;
  // Undefined when there are no steps or the list has become shorter than the index; the label is
  // then empty and so is the frame.
  const step = steps[currentStep];
  const isLocked = Boolean(step?.preventNavigation);
  const Step = step?.component;
  const label = step ? stepLabel(step.title, currentStep + 1, steps.length) : '';

  // Without a dependency list this runs after every render, so a title that other code has
  // rewritten gets the label back at the next one.
  useEffect(() => {
    if (!props.enableDocumentTitleSync || !label) return;
    // Only the part before the first bar stays: "Pay | Bank" becomes "Pay | Review (Step 3 of 4)",
    // and another run gives the same text. A title without a bar is replaced whole.
    const [page, ...site] = document.title.split('|');
    document.title = site.length > 0 ? `${page}| ${label}` : label;
  });

  const closeLabel = props.closeAriaLabel ?? translateWithDefault('common.close', 'Close');
  const closeButton =
    color === 'default' ? (
      <CloseButton aria-label={closeLabel} onClick={onClose} />
    ) : (
      <IconButton text contrast color={color} aria-label={closeLabel} onClick={onClose}>
        <X aria-hidden="true" size="1.75rem" />
      </IconButton>
    );

  // The arrow around back keeps the click event from arriving as the step's new data. If a step
  // has both a component and a render function, the component is used.
  return (
    <div className={classNameBuilder('wizard', { color, className: props.className })}>
      {header && (
        <PageHeader
          className="wizard-header"
          keepColor
          keepActions
          showOnMobile
          title={title}
          color={color}
          backText={props.backText}
          backAriaLabel={props.backAriaLabel}
          onBack={isLocked || currentStep === 0 ? undefined : () => back()}
        >
          {!isLocked && onClose && closeButton}
        </PageHeader>
      )}
      <Container className={cx('wizard-content', classes.grid)}>
        {!hideNav && (
          <div className={cx('wizard-nav', classes.nav)}>
            <WizardNav steps={steps} currentStep={currentStep} onStepClick={(index) => goToStep(index)} color={color} />
          </div>
        )}
        <WizardStepFrame
          currentStep={currentStep}
          label={label}
          className={cx('wizard-step', hideNav && 'centered', classes.step)}
        >
          {Step ? <Step {...stepProps} /> : step?.render?.(stepProps)}
        </WizardStepFrame>
      </Container>
    </div>
  );
}
