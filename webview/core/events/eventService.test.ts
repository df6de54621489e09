/*
 * Covers both halves of the service: named events, which run their listeners at once, and route
 * listeners, which may have to wait for an element. Each test makes its own service, so no
 * listeners are shared, but the route tests share the document and set its content first.
 */
import { describe, expect, it, vi } from 'vitest';
import { EventService } from './eventService';

/**
 * Mutation observers report in a microtask, so after a timer's turn any waiting listener has had
 * its chance to run.
 */
const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

describe('events', () => {
  it('reach the listeners of exactly that name, until they are removed', () => {
    const service = new EventService();
    const listener = vi.fn();
    service.addEventListener('transfer:confirmed', listener);

    service.dispatchEvent('transfer:confirmed:late');
    service.dispatchEvent('transfer');
    service.dispatchEvent('transfer:confirmed', { id: 7 });
    // Removal goes by the function's identity; a different function leaves the registered one in
    // place, and the next event still arrives.
    service.removeEventListener('transfer:confirmed', vi.fn());
    service.dispatchEvent('transfer:confirmed');
    service.removeEventListener('transfer:confirmed', listener);
    service.dispatchEvent('transfer:confirmed');

    expect(listener.mock.calls).toEqual([[{ id: 7 }], [undefined]]);
  });

  it('a failing listener harms neither the sender nor the other listeners', () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const service = new EventService();
    const listener = vi.fn();
    // Registered first on purpose: listeners run in the order they were added, so the second one
    // is reached only if the error is caught.
    service.addEventListener('recipient:added', () => {
      throw new Error('broken extension');
    });
    service.addEventListener('recipient:added', listener);

    service.dispatchEvent('recipient:added');

    expect(listener).toHaveBeenCalledOnce();
  });
});

describe('route listeners', () => {
  // `:id` stands for exactly one segment. Two or four segments do not fit the pattern's three, and
  // `payees` differs from the fixed word `recipients`.
  it.each([
    ['money-movement/recipients/31', 1],
    ['money-movement/recipients', 0],
    ['money-movement/recipients/31/edit', 0],
    ['money-movement/payees/31', 0],
  ])('"%s" runs %i', (path, runs) => {
    document.body.innerHTML = '<main></main>';
    const service = new EventService();
    const onSuccess = vi.fn();
    service.addRouteListener('money-movement/recipients/:id', { domSelector: 'main', onSuccess });

    service.executeRouteListeners(path);

    expect(onSuccess).toHaveBeenCalledTimes(runs);
  });

  it('wait for an element that is drawn later, but not beyond the next navigation', async () => {
    document.body.innerHTML = '';
    const service = new EventService();
    const onSuccess = vi.fn();
    service.addRouteListener('accounts/overview', { domSelector: '.late', onSuccess });

    service.executeRouteListeners('accounts/overview');
    // This navigation disconnects the observer that the line before has started, so the element
    // drawn next finds nobody waiting.
    service.executeRouteListeners('messages');
    document.body.innerHTML = '<p class="late"></p>';
    await nextTurn();
    expect(onSuccess).not.toHaveBeenCalled();

    // The element has to go first; otherwise it would be found at once and the waiting would not
    // be tested.
    document.body.innerHTML = '';
    service.executeRouteListeners('accounts/overview');
    document.body.innerHTML = '<p class="late"></p>';
    await nextTurn();
    expect(onSuccess.mock.calls).toEqual([[document.querySelector('.late')]]);
  });
});
