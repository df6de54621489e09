/*
 * Turns a widget name into the address of its page; names not listed get insights.
 */
import { defineArea } from '../area';

const pages: Record<string, string> = { MASTER_WIDGET: 'money-map', PULSE_WIDGET: 'pulse' };

export default defineArea({
  routes: {
    'GET /v4/mx/widget/:name': ({ outside, params }) => ({ url: `${outside}/${pages[params.name ?? ''] ?? 'insights'}` }),
  },
});
