/*
 * Checks which dots of the stepper can be pressed, and that a wizard refuses an active id that
 * matches no child or more than one.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { HorizontalStepper } from './HorizontalStepper';
import { Wizard } from './Wizard';

it('leads back to the earlier steps that may be chosen', async () => {
  const goToStep = vi.fn();
  const common = { steps: ['a', 'b', 'c', 'd'], goToStep, activeStepLabel: 'Review' };
  const { rerender, container } = render(
    <HorizontalStepper {...common} activeStep="c" canSelectStepCondition={(id) => id !== 'a'} />,
  );
  // Of the two steps before "c", the condition turns "a" down, so "b" is the one button left.
  const buttons = screen.getAllByRole('button');
  expect(buttons).toHaveLength(1);
  await userEvent.click(buttons[0]!);
  expect(goToStep.mock.calls).toEqual([['b']]);
  // An active step outside the list leaves nothing on the page.
  rerender(<HorizontalStepper {...common} activeStep="confirmation" />);
  expect(container.textContent).toBe('');
});

it.each([
  { ids: ['a', 'b'], error: "id=c couldn't be found in wizard children or steps" },
  { ids: ['c', 'c'], error: "2 components found with id=c, wizard children id's must be unique" },
])('a wizard with the steps $ids has no step "c"', ({ ids, error }) => {
  // React also logs an error thrown while rendering; the mock keeps it out of the test output.
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() =>
    render(
      <Wizard activeId="c">
        {ids.map((id, index) => (
          <div key={index} id={id} />
        ))}
      </Wizard>,
    ),
  ).toThrow(error);
});
