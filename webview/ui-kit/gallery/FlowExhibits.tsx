/*
 * Shows the parts that lead through several views: tabs, a stepper, a wizard and page numbers.
 * Tabs, stepper and pagination are controlled from here: each gets its current value and reports a
 * new one to its own state. The wizard is given only its steps and a callback for the end, and its
 * steps move on through the functions they receive.
 */
import { useState } from 'react';
import { Button } from '@/ui-kit/buttons/Button';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { HorizontalStepper } from '@/ui-kit/flows/HorizontalStepper';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { WizardLayout } from '@/ui-kit/flows/WizardLayout';
import type { WizardStepProps } from '@/ui-kit/flows/wizardStep';
import { Pagination } from '@/ui-kit/lists/Pagination';
import { notifySuccess } from '@/ui-kit/notifications';
import { Exhibit } from './Exhibit';

const months = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
];
/**
 * The stepper gets only the ids, plus the label of the active stop, so ids must be unique for the
 * lookup by id to work.
 */
const stops = [
  { id: 'who', label: 'Who gets the money' },
  { id: 'much', label: 'How much' },
  { id: 'review', label: 'Review' },
  { id: 'done', label: 'Sent' },
];

/**
 * Serves as the first and the second step. Back appears only from index 1 on, as there is nothing
 * before index 0.
 */
function ChooseStep({ next, back, currentStep }: WizardStepProps) {
  return (
    <>
      <p className="mb-3">Each step hands its data to the next.</p>
      <Button color="callToAction" onClick={() => next({ city: 'Dayton' })}>
        Continue
      </Button>
      {currentStep > 0 && (
        <Button text onClick={() => back()}>
          Back
        </Button>
      )}
    </>
  );
}

/**
 * Reads the `city` that the earlier steps pass to `next`. It is optional in the type, because
 * nothing here guarantees that a step has set it.
 */
function ReviewStep({ data, next }: WizardStepProps<{ city?: string }>) {
  return (
    <>
      <AttributeValue name="City" value={data.city} valueTextWeight="bold" />
      <AttributeValue name="Delivery" value="Within three days" className="mb-3" />
      <Button color="callToAction" onClick={() => next()}>
        Finish
      </Button>
    </>
  );
}

const wizardSteps = [
  { title: 'Choose', component: ChooseStep },
  { title: 'Check', component: ChooseStep },
  { title: 'Confirm', component: ReviewStep },
];

export function FlowExhibits() {
  const [tab, setTab] = useState('posted');
  // A number, as the month tabs have no `value` of their own, unlike the tabs above.
  const [month, setMonth] = useState(2);
  const [stop, setStop] = useState('review');
  const [page, setPage] = useState(4);
  // Starts at 2 for `review`. One press on the button moves to index 3, `done`, where 3 equals
  // `stops.length - 1` and the button is disabled. That condition is what allows the `!` after
  // `stops[position + 1]`: past the last stop there would be no `id` to read.
  const position = stops.findIndex(({ id }) => id === stop);

  return (
    <>
      <Exhibit title="Tabs that share the width">
        <Tabs selected={tab} onChange={setTab} fullWidth border>
          <Tab label="Posted" value="posted" />
          <Tab label="Pending" value="pending" />
          <Tab label="Closed" value="closed" disabled />
        </Tabs>
      </Exhibit>
      <Exhibit title="Tabs that scroll">
        <Tabs selected={month} onChange={setMonth}>
          {months.map((name) => (
            <Tab key={name} label={name} />
          ))}
        </Tabs>
      </Exhibit>
      <Exhibit title="Steps">
        <HorizontalStepper
          steps={stops.map(({ id }) => id)}
          activeStep={stop}
          activeStepLabel={stops[position]?.label}
          goToStep={setStop}
        />
        <div className="text-center mt-3">
          <Button outlined disabled={position === stops.length - 1} onClick={() => setStop(stops[position + 1]!.id)}>
            Next step
          </Button>
        </div>
      </Exhibit>
      <Exhibit title="A wizard">
        <WizardLayout
          steps={wizardSteps}
          header={false}
          done={() => notifySuccess({ message: 'The wizard is done.' })}
        />
      </Exhibit>
      <Exhibit title="Pages of a long list">
        <Pagination currentPage={page} numberOfPages={12} onPageSelected={setPage} align="center" />
      </Exhibit>
    </>
  );
}
