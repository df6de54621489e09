import { defineArea } from '../area';

const insights = [
  { insightId: 'groceries', title: 'Groceries cost less', text: 'You spent $84.10 less on groceries than last month.' },
  { insightId: 'subscription', title: 'A subscription went up', text: 'Your music subscription rose from $9.99 to $11.99.' },
];

/** What the insights vendor answers through the bank. */
export default defineArea({
  routes: {
    'POST /v4/personetics/generate-insights': () => ({}),
    'POST /v4/personetics/execute': ({ body }) =>
      body?.type === 'getNumberOfInsights' ? { ok: 1, numberOfInsights: insights.length } : { ok: 1, insights },
  },
});
