/*
 * Shows the documents of all accounts, one type per tab. The path decides the type: choosing a tab
 * replaces the path, and the new path selects the type on the next render. The preferences are
 * loaded for all types together, and the group of the chosen type decides between the list and the
 * prompt to enrol, and whether the manage button is there. The documents themselves are loaded
 * further down, through a cache that is created here.
 */
import { Settings } from 'lucide-react';
import { useEffect } from 'react';
import { EdocType, type EdocPreferenceGroup } from '@/api/edocs';
import { isMobileApp } from '@/core/bridge';
import { eventService } from '@/core/events';
import { useHistory, useLocation } from '@/core/router';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Icon } from '@/ui-kit/icons/Icon';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { Text } from '@/ui-kit/text/Text';
import { loadEdocPreferences } from '../../services/documentPreferenceServices';
import { DocumentsActions } from '../DocumentsActions';
import { DocumentsFrame } from '../DocumentsFrame';
import { DocumentsLoadingSkeleton } from '../DocumentsLoadingSkeleton';
import { documentsL10n, documentsPageL10n } from '../documentTexts';
import {
  findGroup,
  getAllowedDocuments,
  getDocumentRouteSegment,
  getDocumentsPath,
  getDocumentTabFromPath,
  isElectronic,
  type DocumentType,
} from '../documentTypes';
import { DocumentsUnavailable } from '../DocumentsUnavailable';
import { DocumentTypeTabs } from '../DocumentTypeTabs';
import { AccountsDocumentsAccordion } from './AccountsDocumentsAccordion';
import { useDocumentCache, type DocumentCache } from './documentCache';
import { DocumentsNotEnrolledPrompt } from './DocumentsNotEnrolledPrompt';
import { LoadedDocuments } from './LoadedDocuments';
import { useStatementsPerRow } from './useStatementsPerRow';

/**
 * Tax documents have one preference for the customer, the others one per account, where a single
 * electronic account is enough. For those, a missing group or account list counts as not enrolled.
 */
function isEnrolledInDocuments(type: DocumentType, group: EdocPreferenceGroup | undefined): boolean {
  if (type === EdocType.Tax) return isElectronic(group?.taxPreference);
  return Boolean(group?.accounts?.some(({ preference }) => isElectronic(preference)));
}

interface DocumentsOfTypeProps {
  type: DocumentType;
  group: EdocPreferenceGroup | undefined;
  cache: DocumentCache;
}

function DocumentsOfType({ type, group, cache }: DocumentsOfTypeProps) {
  const statementsPerRow = useStatementsPerRow();
  // Statements and notices go by account. Statements leave out the title and take their number per
  // row from the hook; notices keep the title and stand two in a row.
  if (type !== EdocType.Tax) {
    const isStatement = type === EdocType.Statement;
    const layout = { hideTitle: isStatement, itemsPerRow: isStatement ? statementsPerRow : 2 };
    return <AccountsDocumentsAccordion accounts={group?.accounts ?? []} {...{ type, cache, ...layout }} />;
  }
  if (!isEnrolledInDocuments(type, group)) return <DocumentsNotEnrolledPrompt type={type} />;
  // Without an `accountId`, as tax documents belong to no account. The time period is asked for
  // here because no accordion is there to show it.
  return <LoadedDocuments {...{ type, cache }} itemsPerRow={1} showTimePeriod />;
}

/** The documents of all accounts. */
export function DocumentsViewer() {
  const history = useHistory();
  const { pathname } = useLocation();
  const allowed = getAllowedDocuments();
  const { desiredTab: type } = getDocumentTabFromPath(pathname, allowed.STATEMENT, allowed.NOTICE);
  // Kept at this level so that the lists of all tabs and accounts share one cache, whichever of
  // them is on screen.
  const cache = useDocumentCache();
  const [groups, { isLoading }, reload] = useAsync(loadEdocPreferences);
  const group = findGroup(groups, type);

  // Reports the type at first and again when it changes, not on other renders such as the arrival
  // of the preferences.
  useEffect(() => eventService.dispatchEvent('documents:type:viewed', { edocType: type }), [type]);

  function drawContent() {
    // Comes first, so a type that isn't allowed gets its text without waiting for the preferences.
    if (!allowed[type]) return <Text as="p" py={4}>{documentsL10n[getDocumentRouteSegment(type)].view.noneText()}</Text>;
    // Asked before `isLoading`, so groups that are already there stay on screen during another
    // reading.
    if (groups) return <DocumentsOfType {...{ type, group, cache }} />;
    return isLoading ? <DocumentsLoadingSkeleton /> : <DocumentsUnavailable onRetry={reload} />;
  }

  // The placeholder for the actions shows only during a load with no groups yet. Tabs use
  // `replace`, so going back leaves the page instead of passing through each tab that was chosen.
  return (
    <DocumentsFrame
      title={documentsPageL10n.title()}
      mobileTitle={documentsPageL10n.mobileTitle()}
      actions={
        !groups && isLoading ? (
          <ContentLoader height={30} width={200} />
        ) : (
          <DocumentsActions
            displayActionBtn={allowed[type] && isEnrolledInDocuments(type, group)}
            actionBtnLink={getDocumentsPath(type, true)}
            actionBtnText={documentsL10n.view.manageDocumentsBtn()}
            actionBtnIcon={<Icon icon={Settings} />}
          />
        )
      }
    >
      {!isMobileApp() && (
        <DocumentTypeTabs
          selectedTab={type}
          onChange={(chosen) => history.replace(getDocumentsPath(chosen))}
          showEstatementsTab={allowed.STATEMENT}
          showAccountNoticesTab={allowed.NOTICE}
          showTaxDocsTab={allowed.TAX}
        />
      )}
      {drawContent()}
    </DocumentsFrame>
  );
}
