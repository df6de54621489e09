/*
 * Sends the customer on to partner sites by giving the page a redirect to post as a form. The same
 * visit reply serves payments to people and bank transfers, and a company chosen from the options
 * goes along as an extra field.
 */
import { defineArea, refuse, type Handler, type SandboxRequest } from '../area';
import { currentCustomer } from '../session';

/** Partners get the customer by a posted form. */
const visit = ({ outside }: SandboxRequest, site: string, fields: Record<string, string> = {}) => ({
  status: 'ready',
  timer: 3,
  redirect: { method: 'POST', url: `${outside}/${site}`, fields: { token: 'one-visit', ...fields } },
});

/**
 * Companies are numbered after the filter: a personal profile followed by two companies gives 1
 * and 2, not their positions in profiles.
 */
const companiesOf: Handler = ({ world }) =>
  currentCustomer(world)
    .profiles.filter(({ businessName }) => businessName)
    .map(({ businessName }, index) => ({ companyId: index + 1, name: businessName }));

export default defineArea({
  routes: {
    'POST /v3/external/p2p/redirect': (request) => visit(request, 'pay-people'),
    'POST /v3/external/a2a/redirect': (request) => visit(request, 'bank-transfers'),
    'GET /v3/external/p2p/redirect/options': companiesOf,
    'POST /v3/external/p2p/redirect/options': (request) =>
      request.body?.companyId ? visit(request, 'pay-people', { company: String(request.body.companyId) }) : refuse(400, 'Choose a company.'),
    'GET /v3/external/:type/check': () => ({ target: 'IFRAME' }),
  },
});
