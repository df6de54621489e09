/** A pattern from the settings: an expression or its source text; nothing when the text is no valid one. */
export function compilePattern(pattern: unknown): RegExp | undefined {
  if (pattern instanceof RegExp) return pattern;
  if (typeof pattern !== 'string' || pattern === '') return undefined;
  try {
    return new RegExp(pattern);
  } catch {
    return undefined;
  }
}

/** `search` has no memory, unlike `test` with a global expression. */
export const matches = (value: string, pattern: RegExp) => value.search(pattern) >= 0;
