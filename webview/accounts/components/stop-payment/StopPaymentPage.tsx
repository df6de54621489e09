/*
 * Page for stopping payment of checks from one account, with up to three tabs: one check, a range,
 * and the history. The address decides which tab is open, so no state is kept here. Two settings
 * decide whether the range and the history exist, and the same tabs array governs both the tab bar
 * and the routes. Both forms get goBack as onBack, which leads to the account's manage page once
 * they are done.
 */
import type { Account } from '@/api/accounts';
import { Redirect, Route, Switch, useHistory, useLocation } from '@/core/router';
import { isEnabled } from '@/core/settings';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { accountLabel } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { Text } from '@/ui-kit/text/Text';
import { ServicePage } from '../ServicePage';
import { RangeStopPaymentForm } from './RangeStopPaymentForm';
import { SingleStopPaymentForm } from './SingleStopPaymentForm';
import { StopPaymentHistory } from './StopPaymentHistory';
import { stopPaymentL10n as texts } from './stopPaymentTexts';

/**
 * Each value is at once the last part of the address, the key of the tab's label and the tab's
 * value, so renaming one means changing the routes as well.
 */
const StopPaymentTab = { SINGLE: 'single', RANGE: 'range', HISTORY: 'history' } as const;
type StopPaymentTab = (typeof StopPaymentTab)[keyof typeof StopPaymentTab];

interface StopPaymentTabsProps {
  /** Address of the page. */
  url: string;
  tabs: StopPaymentTab[];
}

/**
 * The selected tab is found from the address: a path ending in /stop-payment/range selects
 * 'range'. Changing tabs replaces the history entry, so going back does not step through the tabs
 * visited.
 */
function StopPaymentTabs({ url, tabs }: StopPaymentTabsProps) {
  const history = useHistory();
  const { pathname } = useLocation();
  return (
    <Tabs
      fullWidth
      className="mb-4"
      selected={tabs.find((tab) => pathname.includes(`/${tab}`))}
      onChange={(tab: StopPaymentTab) => history.replace(`${url}/${tab}`)}
    >
      {tabs.map((tab) => (
        <Tab key={tab} value={tab} label={texts.tabs[tab]} />
      ))}
    </Tabs>
  );
}

/** Orders the bank not to pay a check, or several, and shows the earlier orders. */
export default function StopPaymentPage({ account }: { account: Account }) {
  const history = useHistory();
  const path = `/accounts/${account.id}/stop-payment`;
  // The single form is there whatever the settings say, which gives the redirect below a target
  // that exists.
  const tabs: StopPaymentTab[] = [StopPaymentTab.SINGLE];
  if (isEnabled('accounts.stopPayment.checkRanges.enabled')) tabs.push(StopPaymentTab.RANGE);
  if (isEnabled('accounts.stopPayment.history.enabled')) tabs.push(StopPaymentTab.HISTORY);
  const goBack = () => history.goUpTo(`/accounts/${account.id}/manage`);
  const form = { accountId: account.id, onBack: goBack };

  // Switch takes the first match, so the Redirect must stay last. It catches the bare address and
  // also that of a tab that is switched off: /range without its setting leads to /single.
  return (
    <ServicePage className="stop-payment-container" title="stop-payment.page" onBack={goBack}>
      <Text as="p" mb={3} wordBreak="break-word" className="text-center">
        {texts.title({ accountName: accountLabel(account) })}
      </Text>
      <Card>
        {tabs.length > 1 && <StopPaymentTabs url={path} tabs={tabs} />}
        <Switch>
          <Route path={`${path}/single`}>
            <SingleStopPaymentForm {...form} />
          </Route>
          {tabs.includes(StopPaymentTab.RANGE) && (
            <Route path={`${path}/range`}>
              <RangeStopPaymentForm {...form} />
            </Route>
          )}
          {tabs.includes(StopPaymentTab.HISTORY) && (
            <Route path={`${path}/history`}>
              <StopPaymentHistory accountId={account.id} />
            </Route>
          )}
          <Redirect to={`${path}/single`} />
        </Switch>
      </Card>
    </ServicePage>
  );
}
