import { expect, it } from 'vitest';
import { velto } from '@/core/global';
import { isNamedOtherwise, setDisplayName } from './displayName';

it('the greeting names the profile in use; one without a name of its own gets the application’s words back', () => {
  const greet = (userAttributes: Record<string, string>) => {
    velto.store = { getState: () => ({ user: { activeProfile: { userAttributes } } }) } as never;
    if (isNamedOtherwise()) setDisplayName();
    return document.querySelector('strong')?.textContent;
  };
  document.body.innerHTML = '<p class="welcome-back-user">Hello, <strong>Maya</strong></p>';
  expect(greet({ CustomerDisplayName: 'MAYA OKAFOR' })).toBe('maya okafor');
  expect(greet({ 'CustomerDisplayName': 'MAYA OKAFOR', 'user.profile.displayName': 'Mimi' })).toBe('mimi');
  expect(greet({})).toBe('Maya');
  expect(isNamedOtherwise()).toBe(false);
});
