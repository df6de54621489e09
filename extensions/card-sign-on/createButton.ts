/** A button that looks like the application's own one beside it. */
export function createButton(className: string, label: string, like: Element, onClick: () => void): HTMLButtonElement {
  const button = document.createElement('button');
  button.type = 'button';
  button.className = like.className.replace(/manage-account-button|sso-swap/g, '');
  button.classList.add(className);
  button.textContent = label;
  button.addEventListener('click', onClick);
  return button;
}
