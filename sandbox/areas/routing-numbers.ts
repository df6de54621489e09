/*
 * Looks up a bank by its routing number and lists its branches in pages, with one shared refusal
 * for numbers it can't serve.
 */
import { defineArea, refuse, type Handler } from '../area';
import { banks } from '../data/banks';

const unknownBank = () => refuse(404, 'No bank has this routing number.', 'rtn.unknown');

const findBank: Handler = ({ params: { rtn = '' } }) => {
  const bank = banks[rtn];
  if (!bank) return unknownBank();
  const addresses = { href: `/v4/rtn/institutions/${rtn}/addresses`, type: 'GET' };
  // The link appears only for banks with branches, as listBranches refuses the others like unknown
  // ones.
  return { routingNumber: rtn, fiName: bank.fiName, links: bank.branches ? { addresses } : {} };
};

const BRANCHES_PER_PAGE = 5;

const listBranches: Handler = ({ params: { rtn = '' }, query }) => {
  const branches = banks[rtn]?.branches;
  if (!branches) return unknownBank();
  // Pages count from 0. With 12 branches, page 1 holds entries 5 to 9 and totalPages is 3.
  const number = Number(query.get('page') ?? 0);
  return {
    content: branches.slice(number * BRANCHES_PER_PAGE, (number + 1) * BRANCHES_PER_PAGE),
    page: { number, totalPages: Math.ceil(branches.length / BRANCHES_PER_PAGE) },
  };
};

export default defineArea({
  routes: {
    'GET /v4/rtn/institutions/:rtn': findBank,
    'GET /v4/rtn/institutions/:rtn/addresses': listBranches,
  },
});
