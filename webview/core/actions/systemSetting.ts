import type { RootState } from '@/core/global';

/** The server's settings by their dotted key. */
export type SystemSettings = Record<string, unknown>;

/** The value of a system setting. Missing values, false, 0, the empty text and null all give the default. */
export function getSystemSetting<Value = unknown>(state: RootState, key: string): Value | undefined;
export function getSystemSetting<Value = unknown>(state: RootState, key: string, defaultValue: Value): Value;
export function getSystemSetting(state: RootState, key: string, defaultValue?: unknown): unknown {
  return (state.systemSettings as SystemSettings | undefined)?.[key] || defaultValue;
}
