/*
 * Draws a row of dots joined by connectors and passes progress down by context. The place of
 * `activeStep` in `steps` splits the list into completed and pending steps. `StepperProvider`
 * hands that record to the `Step` elements, and `StepIcon` picks the bubble that fits the state
 * found there. The component keeps no state of its own: a press calls `goToStep`, and the row
 * changes once the caller passes another `activeStep`.
 */
import { Fragment, useMemo } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { cx, makeStyles } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';
import { Step } from './Step';
import { StepBubble } from './StepBubble';
import { StepConnector } from './StepConnector';
import { StepIcon } from './StepIcon';
import { StepperProvider } from './StepperProvider';

export interface HorizontalStepperProps {
  /** Step ids, in order. */
  steps: readonly string[];
  /**
   * Has to be one of `steps`; with any other id the whole stepper renders nothing, its label
   * included.
   */
  activeStep: string;
  goToStep?(id: string): void;
  /** Text or text key. */
  activeStepLabel?: string;
  activeStepAriaLabel?: string;
  /**
   * Asked for steps before the active one; without it they can all be chosen.
   */
  canSelectStepCondition?(id: string): boolean;
  /** Moves the keyboard focus to the label of each new step. */
  shouldAutoFocus?: boolean;
  className?: string;
}

/**
 * The dots keep their size while the connectors shrink from 40px down to 4px, so a narrow screen
 * shortens the lines first.
 */
const useStyles = makeStyles((theme) => ({
  stepper: { display: 'flex', flexDirection: 'column', gap: theme.spacing(3) },
  row: { display: 'flex', alignItems: 'center', justifyContent: 'center' },
  step: { display: 'flex', flexShrink: 0 },
  connector: { flex: '0 1 40px', minWidth: 4 },
}));

/** The steps as a row of dots, with the name of the current one below. */
export function HorizontalStepper(props: HorizontalStepperProps) {
  const { steps, activeStep, goToStep, activeStepLabel, canSelectStepCondition = () => true, className } = props;
  const classes = useStyles();
  const isMobile = useIsMobile();
  const activeIndex = steps.indexOf(activeStep);
  // With steps a, b, c, d and "c" active, a and b are completed and d is pending. A `steps` array
  // built anew on each render defeats this memo and renews the context value.
  const state = useMemo(
    () => ({ activeStep, completedSteps: steps.slice(0, activeIndex), pendingSteps: steps.slice(activeIndex + 1) }),
    [steps, activeStep, activeIndex],
  );
  // Stands below the hooks, since React needs them to run in the same order on every render.
  if (activeIndex < 0) return null;

  const label = activeStepLabel && (
    <L10n
      name={activeStepLabel}
      as="h2"
      weight="light"
      size={isMobile ? undefined : 'h3'}
      textAlign="center"
      className="active-label"
      aria-label={props.activeStepAriaLabel}
    />
  );

  // Ids serve as keys, so they must be unique. The focus wrapper has the label as its key: a new
  // text mounts it afresh, while two steps in a row with the same text share one element.
  return (
    <StepperProvider state={state}>
      <div className={cx('horizontal-stepper', className, classes.stepper)}>
        <div className={classes.row}>
          {steps.map((id, index) => {
            // The active step and those after it get no handler, and a `StepBubble` without one is
            // no button.
            const isSelectable = index < activeIndex && canSelectStepCondition(id);
            return (
              <Fragment key={id}>
                <div className={cx('step', id === activeStep && 'active', classes.step)}>
                  <Step id={id}>
                    <StepIcon
                      className="step-icon"
                      icons={{
                        PENDING: <StepBubble look="pending" number={index + 1} />,
                        ACTIVE: <StepBubble look="active" number={index + 1} />,
                        COMPLETED: <StepBubble look="completed" number={index + 1} />,
                      }}
                      onClick={isSelectable ? () => goToStep?.(id) : undefined}
                    />
                  </Step>
                </div>
                {index < steps.length - 1 && (
                  <StepConnector
                    size={2}
                    isActive={id === activeStep}
                    isCompleted={index < activeIndex}
                    className={classes.connector}
                  />
                )}
              </Fragment>
            );
          })}
        </div>
        {props.shouldAutoFocus && label ? (
          <AutoFocusElement key={activeStepLabel} className="basic-stepper-label-focus">
            {label}
          </AutoFocusElement>
        ) : (
          label
        )}
      </div>
    </StepperProvider>
  );
}
