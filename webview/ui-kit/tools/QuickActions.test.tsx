/*
 * Checks the three outcomes of `QuickActions`: a tile with a sheet for several tools, a single
 * tool by itself, and nothing on wide pages.
 */
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { QuickActions } from './QuickActions';
import { QuickActionsPage } from './quickActionsTexts';

/**
 * Mock factories run before the module's own constants exist, so the flag is hoisted with them.
 * Being an object, it can change between tests.
 */
const width = vi.hoisted(() => ({ isMobile: true }));
vi.mock('@/ui-kit/hooks/useIsMobile', () => ({ useIsMobile: () => width.isMobile, holdLayout: () => () => {} }));
vi.mock('@/core/router', async (original) => ({ ...(await original<object>()), useLocation: () => ({ pathname: '/' }) }));

beforeEach(() => {
  width.isMobile = true;
});

/**
 * Nested on purpose: flattened and without `false` and `null`, two tools remain.
 */
const tools = [<button key="a">Pay</button>, false, [<button key="b">Transfer</button>, null]];

test('several tools stand behind one tile, in their order', async () => {
  render(<QuickActions page={QuickActionsPage.Accounts}>{tools}</QuickActions>);
  expect(screen.queryByText('Pay')).toBeNull();
  await userEvent.click(screen.getByRole('button'));
  const sheet = screen.getByRole('dialog');
  const names = within(sheet).getAllByRole('button').map((button) => button.textContent);
  // The sheet's header has a close button too; the filter drops buttons without text.
  expect(names.filter(Boolean)).toEqual(['Pay', 'Transfer']);
});

test('a single tool needs no sheet', () => {
  render(<QuickActions page={QuickActionsPage.Profile}>{[false, tools[0]]}</QuickActions>);
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(['Pay']);
});

test('wider pages show their tools themselves', () => {
  width.isMobile = false;
  const { container } = render(<QuickActions page={QuickActionsPage.Accounts}>{tools}</QuickActions>);
  expect(container.textContent).toBe('');
});
