import type { RootState } from '@/core/global';
import { isSettingEnabled, type SettingsMap } from '@/core/settings';

/** `{ canWire: 'moneyMovement.wire.enabled' }` becomes `{ canWire: true }` where the setting is on. */
export const mapSettingsToFlags = <Flag extends string>(state: RootState, keys: Record<Flag, string>): Record<Flag, boolean> =>
  Object.fromEntries(
    Object.entries<string>(keys).map(([flag, key]) => [flag, isSettingEnabled(state.systemSettings as SettingsMap, key)]),
  ) as Record<Flag, boolean>;
