/*
 * Shows the preferences in tabs on the left and the customer's devices on the right, each only
 * with the matching permission. The path holds the selected tab: a click replaces the path, and
 * the next render derives the tab from it, so there is no tab state to keep in step. Since the
 * entry is replaced, the Back button doesn't run through the tabs visited.
 */
import { lazy, Suspense, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { useHistory, useLocation } from '@/core/router';
import { hasPermission } from '@/core/settings';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { useDocumentTitle } from '@/ui-kit/pages/useDocumentTitle';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { preferencesL10n } from './preferencesL10n';
import { choosePreferencesTab, PreferencesTab } from './preferencesTab';

/**
 * The areas are loaded when first rendered, so a customer downloads only the tabs opened. Each
 * needs a Suspense boundary above it, which the page provides for both columns.
 */
const AccountPreferencesTab = lazy(() => import('./accounts/AccountPreferencesTab'));
const CategoriesManagement = lazy(() => import('./categories/CategoriesManagement'));
const DevicesWidget = lazy(() => import('./devices/DevicesWidget'));
const RulesManagement = lazy(() => import('./rules/RulesManagement'));

/**
 * The order here is the order on the page. Labels are functions, called at render time and not
 * when the module loads. The content elements are created once, but nothing in them runs until the
 * page renders the chosen one.
 */
const TABS: { value: PreferencesTab; permission: string; className: string; label: () => string; content: ReactNode }[] = [
  {
    value: PreferencesTab.Accounts,
    permission: 'settings.accounts.read',
    className: 'accounts-tab',
    label: preferencesL10n.accounts.title,
    content: <AccountPreferencesTab />,
  },
  {
    value: PreferencesTab.Categories,
    permission: 'settings.categories.read',
    className: 'categories-tab',
    label: preferencesL10n.categories.title,
    content: <CategoriesManagement />,
  },
  {
    value: PreferencesTab.Rules,
    permission: 'settings.rules.read',
    className: 'rules-tab',
    label: preferencesL10n.rules.title,
    content: <RulesManagement />,
  },
];

export default function PreferencesPage() {
  useDocumentTitle(preferencesL10n.preferencesTitle);
  const history = useHistory();
  const { pathname } = useLocation();
  // The selector returns a joined string because useSelector compares by identity: a new array
  // each time would render the page again after every store change. Two permitted tabs give "a,b",
  // which is split again outside the selector. This holds as long as no tab value contains a
  // comma.
  const offered = useSelector((state: RootState) =>
    TABS.filter(({ permission }) => hasPermission(permission, state)).map(({ value }) => value).join(),
  ).split(',');
  const hasDevices = useSelector((state: RootState) => hasPermission('settings.mobile.read', state));
  // Whether there are tabs must be read from this list and not from offered: with no permission
  // the split still yields one empty string, so offered has length 1 while tabs is empty.
  const tabs = TABS.filter(({ value }) => offered.includes(value));
  // Passing the offered values along lets the choice take the permissions into account, not just
  // the path. If the result matches no tab, the left column has no content.
  const chosen = choosePreferencesTab(pathname, offered);
  return (
    <div className="preferences-container">
      <PageHeading text={preferencesL10n.preferencesTitle} />
      <SplitLayout mobileTitle={preferencesL10n.preferencesTitle}>
        <SplitLayout.LeftColumn>
          {tabs.length > 0 && (
            <Tabs
              className="preferences-tabs mb-3"
              border
              selected={chosen}
              onChange={(tab: PreferencesTab) => history.replace(`/preferences/${tab}`)}
            >
              {tabs.map(({ value, className, label }) => (
                <Tab key={value} value={value} className={className} label={label()} />
              ))}
            </Tabs>
          )}
          <Suspense fallback={<ListPlaceholder alone />}>{tabs.find(({ value }) => value === chosen)?.content}</Suspense>
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          {hasDevices && (
            <Suspense fallback={<ListPlaceholder />}>
              <DevicesWidget />
            </Suspense>
          )}
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
