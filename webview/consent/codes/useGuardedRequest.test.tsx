/*
 * Checks that a guarded request rejects with its own failure once the component using it is gone.
 */
import { renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useGuardedRequest } from './useGuardedRequest';

const codeWanted = Object.assign(new Error('A code first'), { response: { status: 412 } });

test('when a code is wanted after the customer has left, the request has failed: nobody is there to type one', async () => {
  const { result, unmount } = renderHook(() => useGuardedRequest('TRANSFER'));
  // The delay lets unmount run first, so the 412 arrives when the modal can no longer be shown.
  const answer = new Promise<string>((_resolve, reject) => setTimeout(() => reject(codeWanted), 10));
  const sent = result.current.send(() => answer);
  unmount();
  await expect(sent).rejects.toBe(codeWanted);
});
