import { useSelector } from 'react-redux';
import { useHistory, useLocation } from '@/core/router';
import { getActiveProfileId } from '@/core/session';
import { EbillDetail } from './EbillDetail';
import { EbillHistory } from './EbillHistory';

const HOME = '/money-movement/ebills';

/** All e-bills or, below their address, one of them. */
export default function EbillsPage() {
  const history = useHistory();
  const { pathname, search } = useLocation();
  // Nothing of one profile may stay in view with the next.
  const profileId = useSelector(getActiveProfileId);
  const [, id] = /^\/money-movement\/ebills\/(\d+)$/.exec(pathname) ?? [];
  if (!id) return <EbillHistory key={profileId} />;

  const goBack = () => {
    // Whoever came by a bookmark has no page to return to.
    if (window.history.state?.index > 0) history.goBack();
    else history.replace(HOME);
  };
  const destinationId = new URLSearchParams(search).get('destination') ?? undefined;
  return <EbillDetail key={profileId} ebillId={Number(id)} destinationId={destinationId} onBack={goBack} />;
}
