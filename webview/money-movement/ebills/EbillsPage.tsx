import { useSelector } from 'react-redux';
import { goBackOr, useLocation } from '@/core/router';
import { getActiveProfileId } from '@/core/session';
import { EbillDetail } from './EbillDetail';
import { EbillHistory } from './EbillHistory';

const HOME = '/money-movement/ebills';

/** All e-bills or, below their address, one of them. */
export default function EbillsPage() {
  const { pathname, search } = useLocation();
  // Nothing of one profile may stay in view with the next.
  const profileId = useSelector(getActiveProfileId);
  const [, id] = /^\/money-movement\/ebills\/(\d+)$/.exec(pathname) ?? [];
  if (!id) return <EbillHistory key={profileId} />;

  const destinationId = new URLSearchParams(search).get('destination') ?? undefined;
  return <EbillDetail key={profileId} ebillId={Number(id)} destinationId={destinationId} onBack={() => goBackOr(HOME)} />;
}
