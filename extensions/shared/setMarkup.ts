/** Draws the bank's own markup. Of its `style` attributes the page's policy takes only what a script says again. */
export function setMarkup(element: Element, markup: string): void {
  element.innerHTML = markup;
  for (const styled of element.querySelectorAll<HTMLElement>('[style]')) styled.style.cssText = styled.getAttribute('style')!;
}
