/*
 * Shows one tab for each type of document that the caller has allowed, in the order statements,
 * notices, tax. The parent holds the selection and learns of a change through `onChange`.
 */
import { EdocType } from '@/api/edocs';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { documentsPageL10n } from './documentTexts';
import type { DocumentType } from './documentTypes';

interface DocumentTypeTabsProps {
  selectedTab: DocumentType;
  onChange(type: DocumentType): void;
  showEstatementsTab: boolean;
  showAccountNoticesTab: boolean;
  showTaxDocsTab?: boolean;
}

export function DocumentTypeTabs({
  selectedTab,
  onChange,
  showEstatementsTab,
  showAccountNoticesTab,
  showTaxDocsTab = false,
}: DocumentTypeTabsProps) {
  const isMobile = useIsMobile();
  const tabs = [
    { value: EdocType.Statement, label: documentsPageL10n.estatements(), isShown: showEstatementsTab },
    { value: EdocType.Notice, label: documentsPageL10n.notices(), isShown: showAccountNoticesTab },
    { value: EdocType.Tax, label: documentsPageL10n.taxDocuments(), isShown: showTaxDocsTab },
  ].filter(({ isShown }) => isShown);
  // A tab standing alone isn't marked as selected. The tabs fill the width except on phones with
  // all three types, so two tabs on a phone still do.
  return (
    <Tabs
      border
      className="mb-3"
      selected={tabs.length > 1 ? selectedTab : undefined}
      onChange={onChange}
      fullWidth={!(isMobile && tabs.length === 3)}
    >
      {tabs.map(({ value, label }) => (
        <Tab key={value} value={value} label={label} />
      ))}
    </Tabs>
  );
}
