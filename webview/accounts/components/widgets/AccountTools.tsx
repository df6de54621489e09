import { Lightbulb } from 'lucide-react';
import type { ReactElement, ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { getMobileNavItems } from '@/core/navigation';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { QuickActionsPage } from '@/ui-kit/tools/quickActionsTexts';
import { tileGroup } from '@/ui-kit/tools/tileGroup';
import { AccountsToolGroup, filterToolWidgets, ToolWidgetId } from '@/ui-kit/tools/toolWidgets';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { InsightBanner, InsightBannerType } from '@/ui-kit/widgets/InsightBanner';
import { useHelpfulTools } from './useHelpfulTools';
import { useMoneyTools } from './useMoneyTools';
import { accountWidgetTexts } from './widgetTexts';

export interface AccountToolsProps {
  /** Beside the accounts; or on phones, which have no room there, above and below them. */
  place: 'beside' | 'above' | 'below';
}

const section = styleClass({ marginBottom: '1.5rem' });
/** One row, on small phones and with wide letters, too, so that the accounts come soon and don't move for a late tile. */
const aboveList = styleClass({
  '--tile-side': '3vw',
  'containerType': 'inline-size',
  'display': 'flex',
  'flexWrap': 'wrap',
  'gap': '0.5rem',
  'marginBottom': '0.75rem',
  // Two share the row evenly, as long as the words have room; one alone is as large as its words.
  '&:has(> :nth-child(2))': { '& > *, & > .quick-actions-container > *': { flex: '1 1 40%', minWidth: 'fit-content' } },
});
const gathered = styleClass({
  'display': 'contents',
  // An extension draws in it a moment later.
  '& > :empty': { display: 'none' },
  // In large text it has its row for itself.
  '@container (max-width: 17rem)': { '& > *': { flexGrow: 1 } },
});

/** Phones show each tool in a section of its own name. */
const phoneSections: Partial<Record<string, string>> = {
  [ToolWidgetId.QuickTransfer]: 'mobile-quick-transfer-widget-section',
  [ToolWidgetId.QuickPayment]: 'mobile-quick-payment-widget-section',
  [ToolWidgetId.P2P]: 'mobile-p2p-transfer-widget-section',
  [ToolWidgetId.EnrollInBillPay]: 'mobile-enroll-bill-pay-widget-section',
  [ToolWidgetId.MxInsights]: 'mobile-mx-insights-widget-section',
  [ToolWidgetId.CryptoInvesting]: 'mobile-crypto-investing-widget-section',
  [ToolWidgetId.ManageYourCards]: 'mobile-card-controls-widget-section',
  [ToolWidgetId.OpenNewAccount]: 'mobile-open-account-section',
  [ToolWidgetId.CreditScore]: 'mobile-credit-score-section',
};

/** Gone when the tile itself is there, behind the gathered tools. */
const kept = styleClass({ 'visibility': 'hidden', '.quick-actions-container:has(> :nth-child(2) > *) + &': { display: 'none' } });

/** Keeps the place of the insights, whose tile an extension brings late: large text has no room for it beside the others. */
function InsightsPlace() {
  const insights = useSelector(getMobileNavItems).find(({ href }) => href === '/insights');
  return insights ? (
    <div className={kept}>
      <ActionTile icon={<Lightbulb />} title={insights.title} />
    </div>
  ) : null;
}

const inSection = (tool: ReactElement) => (
  <div key={tool.key} className={phoneSections[tool.key!]}>
    {tool}
  </div>
);

const GroupTitle = ({ children }: { children: string }) => (
  <Text tag="h2" size="h3" weight="bold" mb={3} className="account-widgets-header">
    {children}
  </Text>
);

interface AccountWidgetRailProps {
  money: ReactNode[];
  helpful: ReactNode[];
}

const AccountWidgetRail = ({ money, helpful }: AccountWidgetRailProps) => (
  <>
    {money.length > 0 && (
      <div className={`mm-tools-section ${section}`}>
        <GroupTitle>{accountWidgetTexts.mmTools}</GroupTitle>
        <div className={tileGroup}>{money}</div>
      </div>
    )}
    <div className={section}>
      {helpful.length > 0 && <GroupTitle>{accountWidgetTexts.helpfulTools}</GroupTitle>}
      {/* There also without a tool: extensions add their own to it. */}
      <div className={cx('helpful-tools-section', tileGroup)}>{helpful}</div>
      <InsightBanner className="mt-2" type={InsightBannerType.mediumRectangle} />
    </div>
  </>
);

/** The tools of the overview, as far as the customer may use them, in the order of the bank's theme. */
export default function AccountTools({ place }: AccountToolsProps): ReactNode {
  const money = filterToolWidgets(AccountsToolGroup.PayTransfer, useMoneyTools());
  const helpful = filterToolWidgets(AccountsToolGroup.HelpfulTools, useHelpfulTools(place === 'below'));
  const pick = (...ids: ToolWidgetId[]) => helpful.filter(({ key }) => (ids as unknown[]).includes(key));
  const { CryptoInvesting, MxInsights, ManageYourCards, ScheduleAnAppointment, Approvals, OpenNewAccount, CreditScore } = ToolWidgetId;

  if (place === 'below') return <div className={cx(section, tileGroup)}>{pick(OpenNewAccount, CryptoInvesting, CreditScore).map(inSection)}</div>;
  if (place === 'above') {
    const approvals = pick(Approvals);
    return (
      <div className={aboveList}>
        <QuickActions page={QuickActionsPage.Accounts} className={gathered}>
          {money.map(inSection)}
          {pick(MxInsights, CryptoInvesting, ManageYourCards, ScheduleAnAppointment).map(inSection)}
        </QuickActions>
        <InsightsPlace />
        {approvals.length > 0 && <div className="mobile-approvals-widget-section">{approvals}</div>}
      </div>
    );
  }
  return <AccountWidgetRail money={money} helpful={helpful} />;
}
