import { join } from 'node:path';
import type { SandboxRequest } from './area';
import { controlOf } from './controlState';
import { readMaps } from './texts';

const folder = join(import.meta.dirname, 'settings');

/**
 * The system settings of this world. "{{outside}}" in a setting is the address of the second port,
 * "{{bank}}" the bank's own, which links want to be a secure one.
 */
export function readSettings({ world, outside, bank }: Pick<SandboxRequest, 'world' | 'outside' | 'bank'>): Record<string, unknown> {
  const settings = { ...readMaps<unknown>(folder), ...controlOf(world).settings };
  const secureBank = bank.replace('http:', 'https:');
  return Object.fromEntries(
    Object.entries(settings).map(([key, value]) => [
      key,
      typeof value === 'string' ? value.replaceAll('{{outside}}', outside).replaceAll('{{bank}}', secureBank) : value,
    ]),
  );
}
