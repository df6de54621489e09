/*
 * Lays out the area's main page in one or two columns. On a wide screen the heading and the tabs
 * stand left and the tools right; on a phone the tools move above the tabs and the right column is
 * left out. The tools are thus rendered once in either case.
 */
import { translate } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { cx, styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { financialWellnessTitle } from './financialWellnessL10n';
import { FinancialWellnessTools } from './FinancialWellnessTools';
import { InsightsBudgetTabs } from './InsightsBudgetTabs';

const page = styleClass({ [mediaQueries.md.min]: { paddingTop: '1.5rem', paddingBottom: '3rem' } });

/** The first page of the area: the tools beside insights and budget. */
export function FinancialWellnessMain() {
  const isMobile = useIsMobile();
  // The translated text serves the page title and the heading; the layout gets the untranslated
  // entry as its `mobileTitle`, and the heading is left out on phones.
  const title = translate(financialWellnessTitle);
  usePageTitle(title);
  return (
    <SplitLayout className={cx('financial-wellness-main', page)} mobileTitle={financialWellnessTitle}>
      <SplitLayout.LeftColumn>
        {isMobile ? (
          <FinancialWellnessTools mobileView />
        ) : (
          <Heading tag="h1" size="h2" mb={4}>
            {title}
          </Heading>
        )}
        <InsightsBudgetTabs />
      </SplitLayout.LeftColumn>
      {!isMobile && (
        <SplitLayout.RightColumn>
          <FinancialWellnessTools />
        </SplitLayout.RightColumn>
      )}
    </SplitLayout>
  );
}
