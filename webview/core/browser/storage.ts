/** Local storage key of the moment the user was last active, in the format below. */
export const veltoLastActivityMoment = 'veltoLastActivityMoment';
export const lastActivityFormat = 'MM/DD/YYYY hh:mm:ss A';

type StorageName = 'localStorage' | 'sessionStorage';

/** Nothing when the storage is switched off or full, as in private windows. */
function usableStorage(name: StorageName): Storage | undefined {
  const probe = 'notarealkey';
  try {
    const storage = window[name];
    storage.setItem(probe, probe);
    storage.removeItem(probe);
    return storage;
  } catch {
    return undefined;
  }
}

function setItem<Value>(
  name: StorageName,
  key: string,
  value: Value,
  serialise: (value: NonNullable<Value>) => string,
) {
  const storage = usableStorage(name);
  if (value === null || value === undefined) {
    storage?.removeItem(key);
    return;
  }
  try {
    storage?.setItem(key, serialise(value));
  } catch {
    // The value does not fit; storage is a convenience only.
  }
}

/** Undefined when local storage cannot be used, null when it has no such key. */
export function getLocalStorageItem(key: string): string | null | undefined;
export function getLocalStorageItem<Value>(
  key: string,
  parser: (text: string) => Value,
): Value | string | null | undefined;
export function getLocalStorageItem(key: string, parser?: (text: string) => unknown): unknown {
  const text = usableStorage('localStorage')?.getItem(key);
  return text && parser ? parser(text) : text;
}

/** Null or undefined removes the key. */
export function setLocalStorageItem<Value>(
  key: string,
  value: Value,
  serialiser: (value: NonNullable<Value>) => string = String,
): void {
  setItem('localStorage', key, value, serialiser);
}

export function getSessionStorageItem(key: string): string | null;
export function getSessionStorageItem<Value>(key: string, parser: (text: string) => Value): Value | string | null;
export function getSessionStorageItem(key: string, parser?: (text: string) => unknown): unknown {
  const text = usableStorage('sessionStorage')?.getItem(key) ?? null;
  return text && parser ? parser(text) : text;
}

export function setSessionStorageItem<Value>(
  key: string,
  value: Value,
  serialiser: (value: NonNullable<Value>) => string = String,
): void {
  setItem('sessionStorage', key, value, serialiser);
}

export const clearSessionStorage = (): void => usableStorage('sessionStorage')?.clear();
