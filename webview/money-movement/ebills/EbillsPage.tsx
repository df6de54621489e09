/*
 * Reads the address to choose the view: /money-movement/ebills/42?destination=7 renders the detail
 * with ebillId 42 and destinationId '7', while a tail that is not all digits falls back to the
 * history.
 */
import { goBackOr, useLocation } from '@/core/router';
import { EbillDetail } from './EbillDetail';
import { EbillHistory } from './EbillHistory';

const HOME = '/money-movement/ebills';

/** All e-bills or, below their address, one of them. */
export default function EbillsPage() {
  const { pathname, search } = useLocation();
  const [, id] = /^\/money-movement\/ebills\/(\d+)$/.exec(pathname) ?? [];
  if (!id) return <EbillHistory />;

  const destinationId = new URLSearchParams(search).get('destination') ?? undefined;
  return <EbillDetail ebillId={Number(id)} destinationId={destinationId} onBack={() => goBackOr(HOME)} />;
}
