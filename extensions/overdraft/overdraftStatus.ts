import axios, { type AxiosError } from 'axios';
import { getSetting } from '../host-contract';
import { getAccountsState } from '../shared/pageState';

export interface OverdraftStatus {
  IsAllowRegEOptIn: boolean;
  /** True when the customer has opted out of the coverage. */
  IsRegulationEOptIn: boolean;
  OverdraftRestrictionReason?: string | null;
  OverdraftCourtesy?: string | null;
}

function readAccountNumber(): string | undefined {
  const { attributes = [] } = getAccountsState();
  if (!attributes.some(({ name }) => name.includes('Overdraft'))) return undefined;
  return attributes.find(({ name }) => name === 'Account number')?.value;
}

/** What the bank's overdraft service says about the account in view; nothing when it says nothing. */
export async function fetchOverdraftStatus(): Promise<OverdraftStatus | undefined> {
  const number = readAccountNumber();
  if (!number) return undefined;
  const service = getSetting('ext.overdraft.microserviceUrl') ?? '/v5/overdraft/account/';
  try {
    const { data } = await axios.get<{ DepositAccount?: OverdraftStatus }>(
      `${service}${encodeURIComponent(number)}?${Math.ceil(Math.random() * 1000)}`,
    );
    return data.DepositAccount;
  } catch (error) {
    // The whole error would put the account number and the session on the console.
    const { response, code } = error as Partial<AxiosError>;
    if (response) console.warn('Error in Response:', response.status, code);
    else console.warn('Error in Request:', code);
    return undefined;
  }
}

/** What a press on the page's button does. */
export function decideOverdraft(status?: OverdraftStatus): 'open' | 'explain' | 'nothing' {
  if (!status) return 'nothing';
  const { IsAllowRegEOptIn, OverdraftRestrictionReason, OverdraftCourtesy } = status;
  if (IsAllowRegEOptIn) return 'open';
  const isExplained = [undefined, null, 'BankOptOut', 'CustomerOptOut'].includes(OverdraftCourtesy);
  return OverdraftRestrictionReason === 'ExceptionPlan' && isExplained ? 'explain' : 'nothing';
}
