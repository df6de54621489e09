/** Puts text into an input as if the user had typed it there; by default in place of all that it holds. */
export function typeInto(input: HTMLInputElement, text: string, start = 0, end = input.value.length): void {
  input.setRangeText(text, start, end, 'end');
  input.dispatchEvent(new Event('input', { bubbles: true }));
}
