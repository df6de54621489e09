/*
 * Shows a tile that leads into the Bitcoin area, if the area is enabled and its texts are loaded.
 * The tile asks for the customer's eligibility, and `findEntry` turns the answer into one of three
 * ways: the account page, the joining drawer or a refusal. Pressing the tile follows that way, or
 * asks again if the answer failed.
 */
import { lazy, Suspense, useState } from 'react';
import { translate, useL10nBundle } from '@/core/l10n';
import { useHistory } from '@/core/router';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifyError } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { WidgetHeader } from '@/ui-kit/widgets/WidgetHeader';
import { CryptoIcon } from './CryptoIcon';
import { getEligibility } from './cryptoRequests';
import { accountPath, findEntry } from './findEntry';
import { useCryptoEnabled } from './useCryptoEnabled';

// The tile stands on everybody's overview: what it opens arrives when it is pressed.
const CryptoTileDialogs = lazy(() => import('./CryptoTileDialogs'));

interface CryptoInvestingWidgetProps {
  /** For places that only invite to join. */
  hideIfEnrolled?: boolean;
}

function Tile({ hideIfEnrolled }: CryptoInvestingWidgetProps) {
  const history = useHistory();
  const [eligibility, { isLoading, error }, reload] = useAsync(getEligibility, {
    onError: (failure) => notifyError({ message: failure }),
  });
  const [dialog, setDialog] = useState<'join' | 'refusal'>();
  // A drawer stays in the page while it slides out.
  const [wasOpened, setOpened] = useState(false);
  // Undefined until there is an answer, so the tile also shows while loading where
  // `hideIfEnrolled` is set, and goes once the answer is `account`.
  const entry = eligibility && findEntry(eligibility);
  // Stands below the hooks, because React needs them called in the same order at each render.
  if (hideIfEnrolled && entry === 'account') return null;

  // The order matters: a press during loading does nothing, a failed or absent answer is requested
  // anew, and only then is `entry` used. What remains after `account` is `join` or `refusal`, the
  // two values `dialog` can hold.
  const press = () => {
    if (isLoading) return undefined;
    if (error !== undefined || !entry) return reload();
    if (entry === 'account') return history.push(accountPath(eligibility));
    setOpened(true);
    return setDialog(entry);
  };

  return (
    <>
      <WidgetCard
        className="crypto-investing-widget"
        hoverable
        aria-busy={isLoading}
        icon={<CryptoIcon />}
        title={isLoading ? undefined : translate('ui-crypto-investing:investingWidgetTitle', 'Invest in Bitcoin')}
        onClick={press}
      >
        {isLoading && (
          <WidgetHeader icon={<CryptoIcon />}>
            <ContentLoader width={200} />
          </WidgetHeader>
        )}
      </WidgetCard>
      {wasOpened && eligibility && (
        <Suspense>
          <CryptoTileDialogs open={dialog} eligibility={eligibility} onClose={() => setDialog(undefined)} />
        </Suspense>
      )}
    </>
  );
}

/** The way into the area: to the customer's account, or to joining. */
export function CryptoInvestingWidget({ hideIfEnrolled = false }: CryptoInvestingWidgetProps) {
  const isEnabled = useCryptoEnabled();
  // Called before either condition is tested, as a hook must be. `Tile` is a component of its own
  // so that eligibility is requested only once both conditions hold.
  const hasTexts = useL10nBundle('ui-crypto-investing');
  return isEnabled && hasTexts ? <Tile hideIfEnrolled={hideIfEnrolled} /> : null;
}
