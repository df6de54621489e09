/*
 * Lists the saved recipients with a search box that filters them in memory, and opens the page of
 * the one that is chosen. `useRecipients` supplies the records together with the state of their
 * loading, which passes straight through to the inner list. That list decides between placeholder,
 * retry notice, empty notice and rows.
 */
import { UserPlus } from 'lucide-react';
import { useState } from 'react';
import type { ZelleRecipient } from '@/api/zelle';
import { useHistory } from '@/core/router';
import { Icon } from '@/ui-kit/icons/Icon';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { getFormattedRecipientToken, getZelleRecipientName, isRecipientZelleEnrolled } from '../model/recipient';
import { ZellePaths } from '../paths';
import { matchesSearch } from '../recipients/choices';
import { NoRecipientsNotice } from '../recipients/RecipientChoiceList';
import { RecipientItemButton } from '../recipients/RecipientItem';
import { HITS_ID, RecipientSearchBox } from '../recipients/RecipientSearchBox';
import { useRecipients } from '../recipients/useRecipients';
import { manageRecipientsTexts as texts } from '../texts/settingsTexts';
import { loadingTexts, navigationTexts, say } from '../texts/zelleText';

/**
 * The order ignores case and outer spaces: ' anna' and 'Anna' both become 'ANNA' and compare as
 * equal.
 */
const sortName = ({ name }: { name: string }) => name.trim().toUpperCase();

interface ZelleManageRecipientsListProps {
  recipients: readonly ZelleRecipient[];
  /**
   * True as soon as the box holds any text, even a single space.
   */
  isSearch: boolean;
  isLoading: boolean;
  error: unknown;
  reload: () => Promise<unknown>;
}

function ZelleManageRecipientsList({ recipients, isSearch, isLoading, error, reload }: ZelleManageRecipientsListProps) {
  const history = useHistory();
  // The order of these checks matters: during loading or after an error the list can be empty as
  // well, and the last notice would then wrongly say that there is nobody.
  if (isLoading) return <ListPlaceholder />;
  if (error) return <LoadFailure text={say(loadingTexts.recipients)} onRetry={reload} />;
  if (!recipients.length) return <NoRecipientsNotice isSearch={isSearch} addRecipient={say(texts.noRecipients)} />;
  return (
    <div id={isSearch ? HITS_ID : undefined}>
      {recipients.map((recipient) => (
        <RecipientItemButton
          key={recipient.id}
          displayName={getZelleRecipientName(recipient)}
          formattedToken={getFormattedRecipientToken(recipient)}
          isEnrolled={isRecipientZelleEnrolled(recipient)}
          onClick={() => history.push(ZellePaths.SettingsManageRecipient, { recipient })}
        />
      ))}
    </div>
  );
}

/** Everybody whom the customer has saved. */
export default function ZelleManageRecipientsSearch() {
  const history = useHistory();
  const [search, setSearch] = useState('');
  // Everything besides the recipients is spread into the list below, so the hook's names have to
  // match the props `isLoading`, `error` and `reload`.
  const { recipients, ...reading } = useRecipients();

  // `sort` works in place, but `filter` has made a new array by then, so the one from the hook
  // keeps its order. Without the filter a copy would be needed.
  const found = recipients
    .filter((recipient) => matchesSearch(recipient, search))
    .sort((a, b) => sortName(a).localeCompare(sortName(b)));
  const addUser = {
    ariaLabel: say(navigationTexts.addUser),
    className: 'zelle-navigation-add-user',
    icon: <Icon icon={UserPlus} />,
    // The search text goes along, so a name typed in vain is at hand on the next page; it is an
    // empty string if nothing was typed.
    onClick: () => history.push(ZellePaths.SettingsAddRecipient, { newRecipient: search }),
  };
  return (
    <ZelleStepContainer
      className="zelle-manage-recipients"
      title={texts.title}
      backUrl={ZellePaths.Settings}
      showRightNavButton
      rightNavigationConfig={addUser}
      hideActions
    >
      <RecipientSearchBox
        selected={[]}
        focusedId={undefined}
        setFocusedId={() => {}}
        search={search}
        setSearch={setSearch}
        onUnselect={() => {}}
      />
      <ZelleManageRecipientsList recipients={found} isSearch={search !== ''} {...reading} />
    </ZelleStepContainer>
  );
}
