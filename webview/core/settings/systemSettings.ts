import { isMobileApp } from '@/core/bridge';
import { getState } from '@/core/global';
import type { SettingsMap } from './types';

const currentSettings = () => (getState().systemSettings ?? {}) as SettingsMap;

/** What the bank has stored as null is off; it arrives as undefined. */
const isOn = (settings: SettingsMap, key: string, defaultValue: boolean): boolean =>
  Object.hasOwn(settings, key) ? Boolean(settings[key]) : defaultValue;

/** "x.y.enabled" and all that follows becomes "x.y.mobile.enabled". */
function mobileKeyOf(key: string): string {
  const start = key.indexOf('.enabled');
  return `${start < 0 ? '' : key.slice(0, start + 1)}mobile.enabled`;
}

/** Inside the native app a switch that is on can be turned off for the app alone by its mobile key. */
export function isSettingEnabled(settings: SettingsMap | undefined, key: string, defaultValue = false): boolean {
  const map = settings ?? {};
  if (!isOn(map, key, defaultValue)) return false;
  return !isMobileApp() || isOn(map, mobileKeyOf(key), true);
}

export const isEnabled = (key: string, defaultValue = false): boolean =>
  isSettingEnabled(currentSettings(), key, defaultValue);

/** The stored value as it is, false, 0 and the empty text included; the default only when the key is absent. */
export function getCompanyAttribute<Value = string>(key: string): Value | undefined;
export function getCompanyAttribute<Value>(key: string, defaultValue: Value): Value;
export function getCompanyAttribute(key: string, defaultValue?: unknown): unknown {
  const value = currentSettings()[key];
  return value === undefined ? defaultValue : value;
}
