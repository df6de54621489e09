import { fileURLToPath } from 'node:url';
import type { SandboxRequest } from './area';
import { controlOf } from './controlState';
import { readMaps } from './texts';

const folder = fileURLToPath(new URL('./settings', import.meta.url));

/** The system settings of this world. "{{outside}}" in a setting is the address of the second port. */
export function readSettings({ world, outside }: Pick<SandboxRequest, 'world' | 'outside'>): Record<string, unknown> {
  const settings = { ...readMaps<unknown>(folder), ...controlOf(world).settings };
  return Object.fromEntries(
    Object.entries(settings).map(([key, value]) => [
      key,
      typeof value === 'string' ? value.replaceAll('{{outside}}', outside) : value,
    ]),
  );
}
