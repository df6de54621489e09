/*
 * Draws the page on which delivery is managed, with the path deciding which kind of document is in
 * view. One load fetches the preferences, and findGroup picks the part for the current tab. The
 * section below reports unsaved changes through setShowNavPrompt, which the leave guard reads, and
 * asks for a new load through onUpdatePreferences after a save.
 */
import { FileText } from 'lucide-react';
import { useCallback, useEffect, useRef } from 'react';
import { useAction } from '@/core/actions';
import { isMobileApp } from '@/core/bridge';
import { addGuard } from '@/core/navigation';
import { useHistory, useLocation } from '@/core/router';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Icon } from '@/ui-kit/icons/Icon';
import { Text } from '@/ui-kit/text/Text';
import { loadEdocPreferences } from '../../services/documentPreferenceServices';
import { DocumentsActions } from '../DocumentsActions';
import { DocumentsFrame } from '../DocumentsFrame';
import { DocumentsLoadingSkeleton } from '../DocumentsLoadingSkeleton';
import { documentsL10n } from '../documentTexts';
import {
  findGroup,
  getAllowedDocuments,
  getDocumentRouteSegment,
  getDocumentsPath,
  getDocumentTabFromPath,
  type DocumentType,
} from '../documentTypes';
import { DocumentsUnavailable } from '../DocumentsUnavailable';
import { DocumentTypeTabs } from '../DocumentTypeTabs';
import { AccountDeliveryPreferences } from './AccountDeliveryPreferences';
import { TaxDeliveryPreference } from './TaxDeliveryPreference';

/** Whoever leaves with unsaved changes is asked first. Gives the way to say whether there are any. */
function useLeaveGuard(type: DocumentType) {
  const guard = useAction(addGuard);
  const location = useLocation();
  // A ref and not state: the guard reads it at the moment of leaving, so a change needs neither a
  // new render nor a new guard.
  const hasChanges = useRef(false);
  // Each navigation takes all guards away, a choice of another tab too.
  useEffect(() => {
    const { title, text } = documentsL10n[getDocumentRouteSegment(type)].manage.prompt;
    guard({ title: title(), text: text(), preventNavigation: () => hasChanges.current });
  }, [guard, type, location]);
  // Keeps the same identity across renders, so it can stand in dependency lists without setting
  // anything off.
  return useCallback((isNeeded: boolean) => {
    hasChanges.current = isNeeded;
  }, []);
}

/** How each kind of document is delivered. */
export function DocumentsPreferencesPage() {
  const history = useHistory();
  const { pathname } = useLocation();
  const allowed = getAllowedDocuments();
  const { desiredTab: type } = getDocumentTabFromPath(pathname, allowed.STATEMENT, allowed.NOTICE);
  const [groups, { isLoading }, reload] = useAsync(loadEdocPreferences);
  const setShowNavPrompt = useLeaveGuard(type);
  const group = findGroup(groups, type);

  function drawContent() {
    // Asked before the load is looked at, so a kind that is not allowed shows its text even while
    // loading or after a failure.
    if (!allowed[type]) return <Text as="p" py={4}>{documentsL10n[getDocumentRouteSegment(type)].view.noneText()}</Text>;
    // The skeleton and the retry are for when there are no groups at all. As long as groups is
    // set, a reload leaves the section and its form in place.
    if (!groups) return isLoading ? <DocumentsLoadingSkeleton /> : <DocumentsUnavailable onRetry={reload} />;
    const section = { onUpdatePreferences: () => void reload(), setShowNavPrompt };
    if (type === 'TAX') return <TaxDeliveryPreference preference={group} {...section} />;
    // The key mounts a fresh section when the tab changes between statements and notices;
    // otherwise rows held for one kind, or terms waiting for it, would carry over to the other. A
    // missing group gives an empty list.
    return <AccountDeliveryPreferences key={type} accounts={group?.accounts ?? []} {...{ type, ...section }} />;
  }

  // Choosing a tab replaces the history entry, so going back leaves the page instead of stepping
  // through the tabs. In the mobile app the tabs are not drawn and the path alone decides.
  return (
    <DocumentsFrame
      title={documentsL10n.manage.pageTitle()}
      actions={
        <DocumentsActions
          displayActionBtn
          actionBtnLink={getDocumentsPath(type)}
          actionBtnText={documentsL10n.manage.viewDocumentsBtn()}
          actionBtnIcon={<Icon icon={FileText} />}
        />
      }
    >
      {!isMobileApp() && (
        <DocumentTypeTabs
          selectedTab={type}
          onChange={(chosen) => history.replace(getDocumentsPath(chosen, true))}
          showEstatementsTab={allowed.STATEMENT}
          showAccountNoticesTab={allowed.NOTICE}
          showTaxDocsTab={allowed.TAX}
        />
      )}
      {drawContent()}
    </DocumentsFrame>
  );
}
