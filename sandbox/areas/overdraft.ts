/*
 * Keeps the answers on overdraft per account and turns them into what the account shows. Reading
 * the preferences pairs each question with its stored answer; posting them checks the answers,
 * stores them and then sets overdraft and the third balance on the account itself. The enrolment
 * code is printed in the disclosure PDF and compared exactly on validation. Stored answers are
 * reached through answersOf, so a first look also creates them.
 */
import { defineArea, refuse, Reply, type World } from '../area';
import { accountsOf, findAccount, type BankAccount } from '../data/accounts';
import { createPdf } from '../data/pdf';
import { profilePart } from '../session';

const CODE = 'Ab12C';
/** What the bank lends to an account that is empty. */
const COVERAGE = 500;
const ANSWERS = ['OPTED_IN', 'OPTED_OUT', 'NO_SELECTION'];

/**
 * Each overdraftType must also be a key in answersOf, which is where its status comes from.
 */
const questions = [
  {
    overdraftType: 'ATM_DEBIT_CARD_TRANSACTIONS',
    title: 'ATM withdrawals and everyday card purchases',
    optInL10n: 'Pay them, for a fee, when my money runs out',
    optOutL10n: 'Refuse them when my money runs out',
  },
  {
    overdraftType: 'CHECK_ELECTRONIC_TRANSACTIONS',
    title: 'Checks and electronic payments',
    optInL10n: 'Pay them, for a fee, when my money runs out',
    optOutL10n: 'Return them unpaid when my money runs out',
  },
];

/** By account, then by kind of overdraft. */
const answersOf = (world: World, { id, overdraft }: BankAccount): Record<string, string> => {
  const all = profilePart(world, 'overdraft', () => new Map<number, Record<string, string>>());
  // The starting answers follow the account as it is at the first look: with overdraft on, checks
  // start as OPTED_IN and cards as NO_SELECTION.
  const first = { ATM_DEBIT_CARD_TRANSACTIONS: 'NO_SELECTION', CHECK_ELECTRONIC_TRANSACTIONS: overdraft ? 'OPTED_IN' : 'NO_SELECTION' };
  // Set once, so that later answers are not overwritten.
  if (!all.has(id)) all.set(id, first);
  return all.get(id)!;
};

const noAccount = () => refuse(404, 'We couldn’t find this account.');

export default defineArea({
  routes: {
    // The bank's overdraft service knows accounts by their masked number.
    'GET /v5/overdraft/account/:number': ({ world, params }) => {
      const account = accountsOf(world).find(({ accountNumber }) => accountNumber === params.number);
      if (!account) return noAccount();
      return {
        DepositAccount: {
          IsAllowRegEOptIn: true,
          IsRegulationEOptIn: answersOf(world, account).ATM_DEBIT_CARD_TRANSACTIONS !== 'OPTED_IN',
          OverdraftRestrictionReason: null,
          OverdraftCourtesy: null,
        },
      };
    },
    'GET /accounts/overdraftprotection/disclosure': () =>
      new Reply(200, createPdf(['Quorvan - Overdraft protection', '', `Code: ${CODE}`]), { 'content-type': 'application/pdf' }),
    'POST /v3/accounts/overdraftprotection/enrollcode/validate': ({ body }) => body?.enrollCode === CODE,
    'GET /v3/accounts/:id/overdraft-preferences': ({ world, params }) => {
      const account = findAccount(world, params.id);
      if (!account) return noAccount();
      const answers = answersOf(world, account);
      return { preferences: questions.map((question) => ({ ...question, status: answers[question.overdraftType] })) };
    },
    'POST /v3/accounts/:id/overdraft-preferences': ({ world, params, body }) => {
      const account = findAccount(world, params.id);
      if (!account) return noAccount();
      const sent: { overdraftType: string; status: string }[] = body?.preferences ?? [];
      // One unknown status refuses the whole list before anything is stored.
      if (!sent.length || !sent.every(({ status }) => ANSWERS.includes(status))) return refuse(400, 'An answer is missing.');
      const answers = answersOf(world, account);
      for (const { overdraftType, status } of sent) answers[overdraftType] = status;
      // One OPTED_IN is enough: cards OPTED_OUT with checks OPTED_IN gives overdraft true and a
      // balance3 of 500. A kind that was not sent keeps its earlier answer and counts too.
      account.overdraft = Object.values(answers).includes('OPTED_IN');
      Object.assign(account, account.overdraft ? { balance3: COVERAGE, balance3Type: 'ADDITIONAL' } : { balance3: undefined, balance3Type: undefined });
      return { success: true, statusText: '' };
    },
  },
});
