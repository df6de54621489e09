/*
 * Makes short insights from the transactions on each request: one compares grocery spending in two
 * months, the other two charges of a subscription. Both functions return a list of one or none, so
 * execute can join them and either count or send them.
 */
import { defineArea, type World } from '../area';
import { allTransactions, toCents } from '../data/transactions';
import { monthOf, sumCategories } from '../data/wellness';

/**
 * Drops the sign, so a change of -1250 cents reads $12.50; the wording around it tells the
 * direction.
 */
const dollars = (cents: number) => `$${(Math.abs(cents) / 100).toFixed(2)}`;

/** What groceries came to in the last month that is over, beside the one before. */
function aboutGroceries(world: World) {
  const [last, before] = [-1, -2].map((offset) => {
    const { firstDay, lastDay } = monthOf(world, offset);
    const cents = sumCategories(world, firstDay, lastDay).find(({ category }) => category.name === 'Groceries')?.cents ?? 0;
    // Named in UTC, because a first day at midnight UTC is still the month before in zones west of
    // it.
    return { cents, name: new Date(firstDay).toLocaleDateString('en-US', { month: 'long', timeZone: 'UTC' }) };
  }) as [{ cents: number; name: string }, { cents: number; name: string }];
  const change = last.cents - before.cents;
  const word = change > 0 ? 'more' : 'less';
  const text = `You spent ${dollars(change)} ${word} on groceries in ${last.name} than in ${before.name}.`;
  return change ? [{ insightId: 'groceries', title: `Groceries cost ${word}`, text }] : [];
}

function aboutMusic(world: World) {
  // Takes the first two matches as the newest and the one before, so it depends on the order of
  // allTransactions.
  const [last, before] = allTransactions(world).filter(({ originalName }) => originalName === 'LYRA MUSIC');
  if (!last || !before || last.amount <= before.amount) return [];
  const text = `Your music subscription rose from ${dollars(toCents(before.amount))} to ${dollars(toCents(last.amount))}.`;
  return [{ insightId: 'subscription', title: 'A subscription went up', text }];
}

/** What the insights vendor answers through the bank. */
export default defineArea({
  routes: {
    'POST /v4/personetics/generate-insights': () => ({}),
    'POST /v4/personetics/execute': ({ world, body }) => {
      const insights = [...aboutGroceries(world), ...aboutMusic(world)];
      return body?.type === 'getNumberOfInsights' ? { ok: 1, numberOfInsights: insights.length } : { ok: 1, insights };
    },
  },
});
