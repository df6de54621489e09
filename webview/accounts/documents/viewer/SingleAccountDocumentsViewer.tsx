/*
 * Shows the documents of a single account, one type per tab. The path and the account's
 * capabilities settle the type, and the account's delivery preference for that type decides
 * between the documents and the prompt to enrol. Preferences are loaded once per account and serve
 * both tabs, while the documents come through a cache shared by the tabs. The manage button
 * appears only where the type is allowed and its preference is electronic.
 */
import { Settings } from 'lucide-react';
import type { Account } from '@/api/accounts';
import { EdocType } from '@/api/edocs';
import { useHistory, useLocation } from '@/core/router';
import { accountLabel } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Icon } from '@/ui-kit/icons/Icon';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { loadAccountDeliveryPreference } from '../../services/documentPreferenceServices';
import { DocumentsActions } from '../DocumentsActions';
import { DocumentsFrame } from '../DocumentsFrame';
import { DocumentsLoadingSkeleton } from '../DocumentsLoadingSkeleton';
import { documentsL10n, documentsPageL10n } from '../documentTexts';
import { getDocumentRouteSegment, getDocumentsPath, getDocumentTabFromPath, isElectronic } from '../documentTypes';
import { DocumentsUnavailable } from '../DocumentsUnavailable';
import { DocumentTypeTabs } from '../DocumentTypeTabs';
import { AccountDocumentsList } from './AccountDocumentsList';
import { useDocumentCache } from './documentCache';
import { useStatementsPerRow } from './useStatementsPerRow';

/** The documents of one account. */
export function SingleAccountDocumentsViewer({ account, onBack }: { account: Account; onBack(): void }) {
  const history = useHistory();
  const { pathname } = useLocation();
  const statementsPerRow = useStatementsPerRow();
  // An account without capabilities, or with one of these left out, is allowed neither or not that
  // one.
  const { allowEstatements = false, allowNotices = false } = account.capabilities ?? {};
  const { desiredTab: type } = getDocumentTabFromPath(pathname, allowEstatements, allowNotices);
  const isStatement = type === EdocType.Statement;
  // Any type other than statements and notices is refused, so a path that led to tax documents
  // would show only the text for none.
  const isAllowed = isStatement ? allowEstatements : type === EdocType.Notice && allowNotices;
  const cache = useDocumentCache();
  // Read again when the account changes, not when the tab does: the answer has a preference for
  // each type.
  const [delivery, { isLoading }, reload] = useAsync(() => loadAccountDeliveryPreference(account.id), [account.id]);
  // Undefined while loading, after a failure and where the answer has nothing for this type.
  const preference = delivery?.preferences?.[type]?.preference;

  function drawContent() {
    // Needs no answer from the bank, so it comes before the states of loading and failure.
    if (!isAllowed) return documentsL10n[getDocumentRouteSegment(type)].view.noneText();
    if (!delivery) return isLoading ? <DocumentsLoadingSkeleton /> : <DocumentsUnavailable onRetry={reload} />;
    // The key mounts a new list for each type, so that the result loaded for statements can't
    // appear for a moment under notices. The time period is asked for here, as no accordion shows
    // it.
    return (
      <AccountDocumentsList
        key={type}
        {...{ type, cache, preference }}
        accountId={account.id}
        hideTitle={isStatement}
        itemsPerRow={isStatement ? statementsPerRow : 2}
        showTimePeriod
      />
    );
  }

  // The placeholder for the actions gives way once the load ends, also when it fails; the button
  // then stays away, as no preference is known. Choosing a tab replaces the path within this
  // account, from which the type is read anew.
  return (
    <DocumentsFrame
      title={documentsPageL10n.title()}
      mobileTitle={documentsPageL10n.mobileTitle()}
      onBack={onBack}
      backText={accountLabel(account)}
      actions={
        !delivery && isLoading ? (
          <ContentLoader height={30} width={200} />
        ) : (
          <DocumentsActions
            displayActionBtn={isAllowed && isElectronic(preference)}
            actionBtnLink={getDocumentsPath(type, true)}
            actionBtnText={documentsL10n.view.manageDocumentsBtn()}
            actionBtnIcon={<Icon icon={Settings} />}
          />
        )
      }
    >
      <DocumentTypeTabs
        selectedTab={type}
        onChange={(chosen) => history.replace(`/accounts/${account.id}/documents/${getDocumentRouteSegment(chosen)}`)}
        showEstatementsTab={allowEstatements}
        showAccountNoticesTab={allowNotices}
      />
      {drawContent()}
    </DocumentsFrame>
  );
}
