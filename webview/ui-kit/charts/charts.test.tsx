/*
 * Checks the ring's labels, colours and first arc as drawn in the DOM, and the axis steps as plain
 * numbers. The ring is rendered with an animation length of 0, so its final shape can be read
 * straight after `render`.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { axisTicks } from './axisTicks';
import { spacedColorScale } from './colorScales';
import { PieChartFrame } from './PieChartFrame';

test('two slices of one name both stand in the ring, and one below zero only tells its amount', () => {
  const data = [
    { id: '1', name: 'Checking', value: 250 },
    { id: '2', name: 'Checking', value: 750 },
    { id: '3', name: 'Refunds', value: -20 },
  ];
  // The scale shares out 0, 0.5 and 1, so red runs 0, 127.5 rounded to 128, and 255.
  render(<PieChartFrame data={data} colors={spacedColorScale(3, '#000000', '#ff0000')} description="Money" height={100} animationDuration={0} />);
  const slices = screen.getAllByRole('img');
  expect(slices.map((slice) => [slice.getAttribute('aria-label'), slice.getAttribute('fill')])).toEqual([
    ['1. Checking, $250.00', 'rgb(0, 0, 0)'],
    ['2. Checking, $750.00', 'rgb(128, 0, 0)'],
    ['3. Refunds, -$20.00', 'rgb(255, 0, 0)'],
  ]);
  // The first one ends after a quarter of the ring, at the right, and leaves a gap to the next.
  expect(slices[0]!.getAttribute('d')).toMatch(/^M[^A]+A50,50,0,0,1,49\.9\d+,-0\.\d+/);
});

// For the second row the span is 20489.7, a quarter of it 5122.4; 5 * 1000 is too small, so the
// step becomes 10000.
test.each([
  [[0, 1200, 380], [0, 500, 1000, 1500]],
  [[-8265.7, 12224], [-10000, 0, 10000, 20000]],
  [[0, 0], [0, 0.25, 0.5, 0.75, 1]],
])('an axis for %j has lines at %j', (values, ticks) => {
  expect(axisTicks(values)).toEqual(ticks);
});
