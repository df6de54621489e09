/** "$1,234.50" or "12,50" as a number, and nothing for a text that is none. */
export function readNumericTerm(term: string): number | undefined {
  const text = term.replace(/[$\s]/g, '').replace(/,(?=\d{1,2}$)/, '.').replace(/,/g, '');
  const number = Number(text);
  return text && Number.isFinite(number) ? number : undefined;
}
