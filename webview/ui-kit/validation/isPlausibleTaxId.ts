const repeatedDigitPattern = /([0-9])\1\1/;

const digitSequences = '012 123 234 345 456 567 678 789 987 876 765 654 543 432 321 210'.split(' ');

/** Made-up numbers give themselves away by triple digits and by runs such as 123. */
export function isPlausibleTaxId(value: string): boolean {
  return !repeatedDigitPattern.test(value) && !digitSequences.some((sequence) => value.includes(sequence));
}
