/*
 * Switches between the trade form and the list of transactions for the account in the route. The
 * restrictions are read here, above both tabs, and become two flags that the trade tab and the
 * notice share. Either tab can move the customer to the other through a callback, as the selected
 * tab is held here.
 */
import { useState } from 'react';
import { CryptoRestrictionStatus, type CryptoRestrictions } from '@/api/crypto';
import { useParams } from '@/core/router';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { CryptoNoticeModal } from '../CryptoNoticeModal';
import { getRestrictions } from '../cryptoRequests';
import { cryptoText } from '../cryptoText';
import { CryptoTransactionsTab } from '../transactions/CryptoTransactionsTab';
import { CryptoTradeTab } from './CryptoTradeTab';
import { CryptoTab } from './CryptoTab';

/**
 * Only the first entry counts, and only an active one forbids. A missing or empty list therefore
 * means allowed.
 */
const isAllowed = (list: CryptoRestrictions['buy']) => list?.[0]?.status !== CryptoRestrictionStatus.Active;

/** Trading, and what was traded. */
export function CryptoActionsCard({ refetchBalance }: { refetchBalance: () => void }) {
  const { id = '' } = useParams();
  const [tab, setTab] = useState<CryptoTab>(CryptoTab.Trade);
  // Where they can't be read, the bank refuses what isn't allowed.
  const [restrictions, { isLoading }] = useAsync(() => getRestrictions(id));
  // Closing the notice lasts as long as this card is mounted; it doesn't lift the restriction.
  const [wasNoticed, setNoticed] = useState(false);
  // While restrictions is undefined both flags are true, so the notice doesn't open early. The
  // trade tab gets isLoading as well, to tell this from a real permission.
  const canBuyCrypto = isAllowed(restrictions?.buy);
  const canSellCrypto = isAllowed(restrictions?.sell);
  return (
    <section className="crypto-actions">
      <Tabs fullWidth selected={tab} onChange={setTab}>
        <Tab label={cryptoText('tradeTabTitle')} value={CryptoTab.Trade} />
        <Tab label={cryptoText('transactionsTabTitle')} value={CryptoTab.Transactions} />
      </Tabs>
      {tab === CryptoTab.Trade ? (
        <CryptoTradeTab
          isLoadingRestrictions={isLoading}
          canBuyCrypto={canBuyCrypto}
          canSellCrypto={canSellCrypto}
          refetchBalance={refetchBalance}
          onShowTransactions={() => setTab(CryptoTab.Transactions)}
        />
      ) : (
        <CryptoTransactionsTab onTabChange={setTab} />
      )}
      <CryptoNoticeModal
        isOpen={!(canBuyCrypto && canSellCrypto) && !wasNoticed}
        onClose={() => setNoticed(true)}
        title="restrictionModalTitle"
        text="restrictionModalText"
        button="restrictionModalButton"
      />
    </section>
  );
}
