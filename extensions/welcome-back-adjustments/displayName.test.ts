/*
 * Checks one greeting through successive changes of profile, with the filter deciding whether the
 * name is written, as the page watcher does.
 */
import { expect, it } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { isNamedOtherwise, setDisplayName } from './displayName';

it('the greeting names the profile in use; one without a name of its own gets the application’s words back', () => {
  const greet = (userAttributes: Record<string, string>) => {
    givenState(() => ({ user: { activeProfile: { userAttributes } } }));
    if (isNamedOtherwise()) setDisplayName();
    return document.querySelector('strong')?.textContent;
  };
  document.body.innerHTML = '<p class="welcome-back-user">Hello, <strong>Maya</strong></p>';
  expect(greet({ CustomerDisplayName: 'MAYA OKAFOR' })).toBe('maya okafor');
  // The chosen name wins over the bank's. The text is lower case because a style capitalizes it.
  expect(greet({ 'CustomerDisplayName': 'MAYA OKAFOR', 'user.profile.displayName': 'Mimi' })).toBe('mimi');
  // The first change kept "Maya" on the element, so it can return here.
  expect(greet({})).toBe('Maya');
  expect(isNamedOtherwise()).toBe(false);
});
