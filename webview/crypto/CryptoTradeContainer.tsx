/*
 * Puts together the account page: trade actions, learning cards and terms on one side, the balance
 * on the other, all below one links provider. The container first checks the permission and the
 * texts, then mounts `TradePage` for the account in the route. Within the page, the actions card
 * triggers a new balance by flipping a flag that the account widget watches.
 */
import { useState } from 'react';
import { getQueryParam } from '@/core/browser';
import { useL10nBundle } from '@/core/l10n';
import { useParams } from '@/core/router';
import { mediaQueries } from '@/core/theme';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { ScreenLoading } from '@/ui-kit/pages/ScreenLoading';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { styleClass } from '@/ui-kit/style';
import { CryptoAccountWidget } from './CryptoAccountWidget';
import { CryptoDisclosure } from './CryptoDisclosure';
import { CryptoDisclosureType } from './cryptoLinks';
import { CryptoLinksProvider } from './CryptoLinksProvider';
import { cryptoText } from './cryptoText';
import { CryptoWelcomeModal } from './CryptoWelcomeModal';
import { CryptoNoviceCard } from './enroll/CryptoNoviceCard';
import { CryptoLearnCard } from './learn/CryptoLearnCard';
import { CryptoActionsCard } from './trade/CryptoActionsCard';
import { hasCryptoReadPermission } from './useCryptoEnabled';

/**
 * `minmax(0, 1fr)` lets a column become narrower than its content; a plain `1fr` would be
 * stretched by a long word.
 */
const cards = styleClass({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: '1rem',
  margin: '1rem 0',
  [mediaQueries.lg.min]: { gridTemplateColumns: 'repeat(2, minmax(0, 1fr))' },
});

const page = styleClass({ width: '100%', minWidth: 0 });

function TradePage() {
  // Read once when the page mounts, so a later change of the address neither opens nor closes the
  // welcome dialog. With a `firstTime` value present the dialog is left out.
  const [isWelcomed] = useState(() => Boolean(getQueryParam('firstTime')));
  // Neither value has a meaning of its own: false to true and true to false are both changes, and
  // a change is what makes the widget read the balance again.
  const [shouldRefetchBalance, setRefetch] = useState(false);
  const title = cryptoText('tradeHeader');
  usePageTitle(title);
  return (
    <CryptoLinksProvider>
      <div className={page}>
        <PageHeading text={title} />
        <SplitLayout mobileTitle={title} mobileTopColumn="right">
          <SplitLayout.LeftColumn>
            <CryptoActionsCard refetchBalance={() => setRefetch((flag) => !flag)} />
            <div className={cards}>
              <CryptoLearnCard />
              <CryptoNoviceCard />
            </div>
            <CryptoDisclosure type={CryptoDisclosureType.TradeInfo} color="grey.dark" />
          </SplitLayout.LeftColumn>
          <SplitLayout.RightColumn>
            <CryptoAccountWidget shouldRefetchBalance={shouldRefetchBalance} />
          </SplitLayout.RightColumn>
        </SplitLayout>
      </div>
      {!isWelcomed && <CryptoWelcomeModal />}
    </CryptoLinksProvider>
  );
}

/** The page of the customer's Bitcoin account. */
export default function CryptoTradeContainer() {
  const { id } = useParams();
  // Called before the permission check returns, so that the order of hooks stays the same at each
  // render.
  const hasTexts = useL10nBundle('ui-crypto-investing');
  if (!hasCryptoReadPermission()) return null;
  // Nothing of one account may stay on the page of another.
  return hasTexts ? <TradePage key={id} /> : <ScreenLoading />;
}
