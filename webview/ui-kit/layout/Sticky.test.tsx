/*
 * Checks that the sticky top is the offset plus the height of each matched header, both after the
 * first render and after an update.
 */
import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { triggerStickyUpdate } from '@/ui-kit/hooks/triggerStickyUpdate';
import { Sticky } from './Sticky';

it.each([
  ['its own offset alone', undefined, 5],
  ['the main header, counted once', '.main-header', 65],
  ['every header above it', ['.page-header', '.not-there'], 105],
])('sticks below %s', (_name, offsetSelector, top) => {
  // Heights are looked up by class name: 5 + 60 = 65, and with the page header 105. `.not-there`
  // matches nothing and adds 0.
  const heights: Record<string, number> = { 'main-header': 60, 'page-header': 40 };
  vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockImplementation(function height(this: HTMLElement) {
    return heights[this.className] ?? 0;
  });
  render(
    <>
      <div className="main-header" />
      <div className="page-header" />
      <Sticky offset={5} offsetSelector={offsetSelector}>
        Transactions
      </Sticky>
    </>,
  );
  const topOf = () => getComputedStyle(screen.getByText('Transactions')).top;
  expect(topOf()).toBe(`${top}px`);

  // No render follows, so only the triggered update can turn 65 into 85.
  heights['main-header'] = 80;
  triggerStickyUpdate();
  expect(topOf()).toBe(`${offsetSelector ? top + 20 : top}px`);
});
