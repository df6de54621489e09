/*
 * Holds credentialProblem to the rules in the settings: of the sample passwords and user names, it
 * must accept exactly those that meet each rule's pattern.
 */
import { expect, test } from 'vitest';
import { credentialProblem } from './credentials';
import { readSettings } from './settings';
import { BankWorld } from './world';

const world = new BankWorld('unit test');
const settings = readSettings({ world, bank: '', outside: '' });

test.each<['password' | 'username', string[]]>([
  ['password', ['Harbour27', 'harbour27', 'HARBOUR27', 'Harbourside', 'Harbour 27', 'Harbor2', 'Harbourside27']],
  ['username', ['AnnaLind', 'siobhan.ob', '7annalind', 'anna lind', 'annal']],
])('a new %s is taken when all rules that the pages show are met', (kind, candidates) => {
  // A rule number without a setting is dropped, so a kind may have fewer than five rules.
  const rules = [1, 2, 3, 4, 5].flatMap((number) => settings[`consumerAuthentication.security.${kind}.complexity.widget.rule${number}`] ?? []);
  const meetsRules = (chosen: string) => rules.every((rule) => new RegExp(rule as string).test(chosen));
  // Comparing the two lists makes a failure name the candidates in dispute.
  expect(candidates.filter((chosen) => !credentialProblem(world, kind, chosen))).toEqual(candidates.filter(meetsRules));
});
