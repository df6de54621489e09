/*
 * Loads the net worth figures once for both views and splits their accounts into assets and
 * liabilities. The charts work out their sums from these lists, while the table also gets the
 * totals and the net amount that came with the figures.
 */
import { useMemo } from 'react';
import { AccountKind } from '@/api/accounts';
import { translate } from '@/core/l10n';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { AnalysisSection } from './AnalysisSection';
import { listAccounts } from './insightData';
import { loadNetWorth } from './insightRequests';
import { NetWorthCharts } from './NetWorthCharts';
import { NetWorthTables } from './NetWorthTables';
import { useInsight } from './useInsight';

const { netWorthSummary: texts } = financialWellnessL10n;

/** What the customer owns, less what the customer owes. */
export function NetWorthSummary() {
  // There may be no figures yet, so the accounts are read with care and the table is built only
  // once figures exist.
  const { figures, progress } = useInsight(loadNetWorth);
  const accounts = figures?.accounts;
  // Memoized so that a render without new accounts hands the same list to the charts and their
  // checkboxes.
  const assets = useMemo(() => listAccounts(accounts, AccountKind.Asset), [accounts]);
  const liabilities = useMemo(() => listAccounts(accounts, AccountKind.Liability), [accounts]);
  return (
    <AnalysisSection
      {...progress}
      className="net-worth-summary-container"
      viewName="net-worth-summary"
      title={translate(texts.title)}
      tooltipTitle={texts.tooltipTitle}
      tooltipText={texts.tooltipText}
      emptyText={accounts?.length ? undefined : translate(texts.noAccountsMessage)}
      emptyClassName="net-worth-summary-no-accounts-message"
      graph={<NetWorthCharts assets={assets} liabilities={liabilities} />}
      table={
        figures && <NetWorthTables assets={assets} liabilities={liabilities} totals={figures} net={figures.net} />
      }
    />
  );
}
