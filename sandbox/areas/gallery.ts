import { setTimeout as wait } from 'node:timers/promises';
import { defineArea, refuse, type SandboxRequest } from '../area';

/** `?delay=2000` answers late. */
const takeTime = async ({ query }: SandboxRequest) => {
  const delay = Number(query.get('delay'));
  if (delay > 0) await wait(Math.min(delay, 10_000));
};

/** Serves the page that shows the kit's controls. */
export default defineArea({
  open: ['/v4/gallery/form', '/v4/gallery/accounts/:id'],
  routes: {
    'POST /v4/gallery/form': async (request) => {
      await takeTime(request);
      return request.query.has('refuse') ? refuse(400, 'Daily limit exceeded') : request.body;
    },
    // The savings account is the slow one, so its answer comes after a later question's.
    'GET /v4/gallery/accounts/:id': async ({ params }) => {
      if (params.id === 'savings') await wait(1000);
      return { id: params.id, balance: params.id === 'savings' ? 18250.4 : 2310.75 };
    },
  },
});
