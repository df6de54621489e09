import { getActiveProfile } from '../shared/pageState';

const findGreetings = () => [...document.querySelectorAll<HTMLElement>('.welcome-back-user strong')];

/** The bank keeps it in capitals. */
function readDisplayName(): string {
  const { 'user.profile.displayName': chosen, CustomerDisplayName } = getActiveProfile()?.userAttributes ?? {};
  return (chosen || CustomerDisplayName || '').toLowerCase();
}

/** True while a greeting is new, or names the profile that was in use before. */
export const isNamedOtherwise = (): boolean =>
  findGreetings().some(({ dataset }) => dataset.displayName !== readDisplayName());

export function setDisplayName(): void {
  const name = readDisplayName();
  for (const greeting of findGreetings()) {
    const { dataset, style, classList } = greeting;
    // A profile without a name of its own gets back what the application wrote.
    dataset.greeted ??= greeting.textContent;
    greeting.textContent = name || dataset.greeted;
    style.textTransform = name && 'capitalize';
    dataset.displayName = name;
    classList.add('ext-visited');
  }
}
