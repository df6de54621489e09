import { defaultRules } from './defaultRules';
import { readOwnRules, type ContentInjectionRule } from './ownRules';

/** The bank's own rules, and those built in that it has none of its own for. */
export function buildRules(): ContentInjectionRule[] {
  const own = readOwnRules();
  if (!own) return [];
  const others = Object.entries(defaultRules).filter(([name]) => !own.some(({ key }) => key === name));
  return [
    ...own.map(({ key, settings = defaultRules[key] }) => ({ key, settings })),
    ...others.map(([key, settings]) => ({ key, settings })),
  ];
}
