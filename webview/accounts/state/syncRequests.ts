import type { Account, AccountList } from '@/api/accounts';
import { followLink, type LinkRecord } from '@/core/rest';
import { getCompanyAttribute } from '@/core/settings';

const DEFAULT_ATTEMPTS = 10;
const DEFAULT_WAIT_SECONDS = 4;

const wait = () =>
  new Promise((resolve) => {
    setTimeout(resolve, Number(getCompanyAttribute<number | string>('sync.retry.secs', DEFAULT_WAIT_SECONDS)) * 1000);
  });

/** A request that fails says no more than an empty answer: the next one may succeed. */
async function askOnce(link: LinkRecord): Promise<Account[]> {
  try {
    const answer = await followLink<Partial<AccountList>>(link, undefined, { spinner: false });
    return answer?.accounts ?? [];
  } catch {
    return [];
  }
}

/** Asks until the bank has new balances, or has been asked often enough; then there are none. */
export async function pollAccountSync(link: LinkRecord): Promise<Account[]> {
  let requestsLeft = Number(getCompanyAttribute<number | string>('sync.max.poll.attempts', DEFAULT_ATTEMPTS));
  for (;;) {
    await wait();
    const accounts = await askOnce(link);
    if (accounts.length > 0 || requestsLeft <= 1) return accounts;
    requestsLeft -= 1;
  }
}
