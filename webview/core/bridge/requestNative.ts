import { velto } from '@/core/global';
import { deliver } from './deliver';
import type { NativeCalls } from './nativeCalls';
import { nativePromiseId } from './nativePromiseId';

interface PendingCall {
  resolve: (answer: any) => void;
  reject: (reason: unknown) => void;
}

/** The calls that wait for an answer, by the id that it will bear. Every bundle on the page uses the same table. */
type NativePromiseTable = Record<string, PendingCall>;

declare module '@/core/global' {
  interface VeltoGlobal {
    mobilePromises?: NativePromiseTable;
    resolvePromise?: (promiseId: string, data?: unknown, isError?: boolean) => void;
  }
}

const pendingCalls = (velto.mobilePromises ??= {});

/** Native apps answer with records as JSON text, and with plain texts. */
function readAnswer(answer: unknown): any {
  if (typeof answer !== 'string') return answer;
  try {
    const value: unknown = JSON.parse(answer);
    // A token of many digits must not come back as a rounded number.
    return typeof value === 'number' && String(value) !== answer ? answer : value;
  } catch {
    return answer;
  }
}

/**
 * Calls the native app. The promise settles with its answer, which may never come: wait for one only inside the
 * app. A caller that does not wait need not handle the failure either.
 */
export function requestNative<Type extends keyof NativeCalls>(
  type: Type,
  ...[payload]: NativeCalls[Type]['payload'] extends undefined ? [] : [payload: NativeCalls[Type]['payload']]
): Promise<NativeCalls[Type]['answer']> {
  const promiseId = nativePromiseId();
  const answer = new Promise((resolve, reject) => {
    pendingCalls[promiseId] = { resolve, reject };
  }).then(readAnswer);
  answer.catch(() => {});
  deliver(type, { ...payload, promiseId });
  return answer;
}

export function resolvePromise(promiseId: string, data?: unknown, isError?: boolean): void {
  // The id comes from outside, and every record knows names like "constructor".
  const call = Object.hasOwn(pendingCalls, promiseId) && pendingCalls[promiseId];
  if (!call) return;
  delete pendingCalls[promiseId];
  if (isError) call.reject(data);
  else call.resolve(data);
}
