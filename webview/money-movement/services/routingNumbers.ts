import type { RoutingNumberAddressPage, RoutingNumberInstitution } from '@/api/money-movement';
import { moneyMovementApi as api } from './moneyMovementApi';

// Banks seldom change theirs: what was found holds for the life of the page.
const institutions = new Map<string, RoutingNumberInstitution>();
const addressPages = new Map<string, RoutingNumberAddressPage>();

/** Nothing when no bank has the number. Rejects when that could not be learned, and asks again next time. */
export async function lookupRoutingNumber(routingNumber: string): Promise<RoutingNumberInstitution | undefined> {
  const known = institutions.get(routingNumber);
  if (known) return known;
  try {
    const { data } = await api.getRoutingNumberInstitution(routingNumber);
    institutions.set(routingNumber, data);
    return data;
  } catch (error) {
    if ((error as { response?: { status?: number } }).response?.status === 404) return undefined;
    throw error;
  }
}

/** The branches of a bank, by pages counted from 0. */
export async function fetchRoutingNumberAddresses(
  routingNumber: string,
  page?: number,
): Promise<RoutingNumberAddressPage> {
  const key = `${routingNumber}:${page ?? 0}`;
  const known = addressPages.get(key);
  if (known) return known;
  const { data } = await api.getRoutingNumberAddresses(routingNumber, { page });
  addressPages.set(key, data);
  return data;
}
