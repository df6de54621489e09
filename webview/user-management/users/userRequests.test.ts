/*
 * Runs against the sandbox bank and checks that a save puts one's own edits on top of what others
 * saved since the user was read. Two copies of user 1 are read, one is saved and the user is
 * locked, and then the older copy is saved.
 */
import { expect, test } from 'vitest';
import { useBank } from '../../../sandbox/useBank';
import { fetchSubUser, runSubUserAction, SubUserAction, type SubUser } from './userRequests';

// Here a change of a user holds at once.
useBank('business', { profile: 2 });

/**
 * Looks at the first group alone, so the user needs at least one.
 */
const accountsOf = ({ accountGroups }: SubUser) => accountGroups[0]!.accounts;

/** Switches on one way of paying. */
function allow(user: SubUser, way: number, amount: number) {
  const limit = accountsOf(user)[0]!.limits[way]!;
  // Changes the user in place, as a form's finished values would arrive.
  Object.assign(limit, { enabled: true, limit: { ...limit.limit, amount } });
}

test('a save undoes nothing that a colleague has changed since the user was read', async () => {
  const [mine, theirs] = await Promise.all([fetchSubUser(1), fetchSubUser(1)]);
  accountsOf(theirs)[1]!.accessState = 'CUSTOM_ACCESS';
  allow(theirs, 0, 7);
  await theirs.links.saveUser!({ ...theirs, approvalPermissions: ['ACH'] });
  // The lock comes after the colleague's save, so its answer holds both changes.
  const expected = await runSubUserAction(1, SubUserAction.Lock);
  expect(expected).toMatchObject({ locked: true, approvalPermissions: ['ACH'] });

  allow(mine, 1, 8);
  allow(expected, 1, 8);
  const saved = await mine.links.saveUser!({ ...mine, firstName: 'Nora' });
  // The round trip through JSON drops the functions in links, which differ between two users and
  // would fail the comparison.
  expect(JSON.parse(JSON.stringify(saved))).toEqual(JSON.parse(JSON.stringify({ ...expected, firstName: 'Nora' })));
});
