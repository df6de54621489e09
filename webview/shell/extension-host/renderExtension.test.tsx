/*
 * Checks when the React root that renderExtension keeps for a container is unmounted. A container
 * that has stood in the document and then left it loses its root at the next call for any
 * container, while one never attached keeps its drawing.
 */
import { act } from '@testing-library/react';
import { useEffect } from 'react';
import { expect, test, vi } from 'vitest';
import { velto } from '@/core/global';
import { store } from '@/core/store';
import { renderExtension } from './renderExtension';

test('what a page has dropped ends with the next drawing; what is yet to be put on a page stays', async () => {
  velto.store = store;
  const onEnd = vi.fn();
  function Card({ name }: { name: string }) {
    useEffect(() => () => onEnd(name), [name]);
    return name;
  }
  const draw = async (name: string, container = document.createElement('div')) => {
    await act(async () => renderExtension(<Card name={name} />, container));
    return container;
  };
  const page = document.body;

  const early = await draw('early');
  const dropped = document.createElement('div');
  page.append(dropped);
  await draw('dropped', dropped);
  dropped.remove();
  await draw('next');
  expect(onEnd.mock.calls).toEqual([['dropped']]);

  // The dropped container gets a fresh root here, since its old one was unmounted while "next" was
  // drawn.
  page.append(early, dropped);
  await draw('again', dropped);
  expect(page.textContent).toBe('earlyagain');

  // Its page was left before there was anything to draw with.
  const late = document.createElement('div');
  // With the last argument true and the container detached, the call returns before it creates a
  // root.
  await act(async () => renderExtension(<Card name="late" />, late, undefined, true));
  expect(late.textContent).toBe('');
});
