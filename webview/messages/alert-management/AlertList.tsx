/*
 * Reads the alerts of one tab and shows them by group in an accordion or, while there is a search
 * term, as one flat list of matches. The term belongs to the page: the search bar sends it up
 * through the context, and it comes back as a prop. The list keeps the key of the one open alert,
 * shared by both views. Opening or closing an alert, searching and removing the term go through
 * leave, which may hold the step back until the customer has answered.
 */
import { Bell } from 'lucide-react';
import { useState } from 'react';
import { AlertClass, type AlertSetting } from '@/api/alerts';
import { translate, translateCode } from '@/core/l10n';
import { SearchBar } from '@/ui-kit/forms/SearchBar';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { AccordionGroup } from '@/ui-kit/layout/AccordionGroup';
import { AccordionGroupItem } from '@/ui-kit/layout/AccordionGroupItem';
import { List } from '@/ui-kit/layout/List';
import { Tag } from '@/ui-kit/layout/Tag';
import { notifyError } from '@/ui-kit/notifications';
import { cx, makeStyles } from '@/ui-kit/style';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { fetchAlertsByGroup } from '../state/alertSettingRequests';
import { AlertItem } from './AlertItem';
import { alertManagementL10n as texts } from './alertManagementL10n';
import { useAlertManagement } from './AlertManagementContext';
import { alertKey, findAlerts } from './findAlerts';

const useStyles = makeStyles(({ spacing }) => ({
  search: { display: 'flex', flexDirection: 'column', alignItems: 'flex-start', gap: spacing(2), padding: spacing(3, 0) },
  term: { '&&': { maxWidth: '100%', whiteSpace: 'normal', overflowWrap: 'anywhere' } },
}));

interface AlertSearchBarProps {
  isOwn: boolean;
  searchTerm: string;
  found: number;
  /** All alerts show again. */
  onEnd(): void;
  leave(next: () => void): void;
}

/** Looks for alerts once Enter is pressed. */
function AlertSearchBar({ isOwn, searchTerm, found, onEnd, leave }: AlertSearchBarProps) {
  const { setSearchTerm } = useAlertManagement();
  // What stands in the field is apart from the term in force: typing changes only this, and the
  // search follows on submit.
  const [typed, setTyped] = useState(searchTerm);
  const [lastTerm, setLastTerm] = useState(searchTerm);
  // The term can also change from outside, as when an added alert ends the search, and the field
  // must then follow. Setting state while rendering makes React render again at once; without
  // lastTerm as a guard this would never settle.
  if (lastTerm !== searchTerm) {
    setLastTerm(searchTerm);
    setTyped(searchTerm);
  }
  const styles = useStyles();
  const updateSearchTerm = (term: string) => {
    setSearchTerm(term);
    // An empty term leads back to the groups, and the open alert closes with it. Another term
    // leaves the selected key alone, so that alert is still open if the search finds it.
    if (!term) onEnd();
  };
  return (
    <form
      role="search"
      className={`alert-search-bar ${styles.search}`}
      onSubmit={(event) => {
        // Without this the browser would send the form itself and load the page anew.
        event.preventDefault();
        // Blanks at both ends do not count: ' loan ' looks for 'loan', and blanks alone end the
        // search.
        leave(() => updateSearchTerm(typed.trim()));
      }}
    >
      <SearchBar
        block
        name="searchTerm"
        maxLength={100}
        placeholder={translate(isOwn ? texts.userTabSearchBarLabel : texts.mandatoryTabSearchBarLabel)}
        value={typed}
        onChange={(event) => setTyped(event.target.value)}
      />
      {searchTerm && (
        <>
          <Tag
            variant="primary"
            className={styles.term}
            closeBtnAriaLabel={translate(texts.removeSearch)}
            onClose={() => leave(() => updateSearchTerm(''))}
          >
            {searchTerm}
          </Tag>
          <SecondaryText as="p" role="status" className="search-count">
            {translate(isOwn ? texts.userTabSearchCount : texts.mandatoryTabSearchCount, { count: found })}
          </SecondaryText>
        </>
      )}
    </form>
  );
}

interface AlertListProps {
  alertClasses: AlertClass[];
  searchTerm: string;
  /** Goes on at once, or asks first where something typed into the open alert would be lost. */
  leave(next: () => void): void;
}

/** The alerts of one tab: by group, or those that a search finds. */
export function AlertList({ alertClasses, searchTerm, leave }: AlertListProps) {
  const { refetchList } = useAlertManagement();
  // One key for the whole tab, so opening an alert closes the one before.
  const [selectedId, setSelectedId] = useState<string>();
  const [groups, { error, isLoading }, refetch] = useAsync(() => fetchAlertsByGroup(alertClasses), {
    watchers: [alertClasses, refetchList],
    // What was read before still stands there.
    onError: (failure) => groups && notifyError({ message: failure }),
  });
  // A failure takes the whole place only when there is nothing to show yet. During a retry the
  // placeholder stands here, even if the old error is still set.
  if (!groups) return error && !isLoading ? <LoadFailure isWholePage error={error} onRetry={refetch} /> : <ListPlaceholder />;

  const draw = (alerts: AlertSetting[]) => (
    <List spacing={2}>
      {alerts.map((alert) => {
        const key = alertKey(alert);
        const isOpen = key === selectedId;
        return (
          <AlertItem key={key} alert={alert} isOpen={isOpen} onToggleOpen={() => leave(() => setSelectedId(isOpen ? undefined : key))} />
        );
      })}
    </List>
  );
  // The search runs over the groups already read and sends no request.
  const found = searchTerm ? findAlerts(groups, searchTerm) : [];
  return (
    <>
      <AlertSearchBar
        isOwn={alertClasses.includes(AlertClass.User)}
        searchTerm={searchTerm}
        found={found.length}
        onEnd={() => setSelectedId(undefined)}
        leave={leave}
      />
      {groups.size === 0 && <MessagePanel icon={Bell} text={translate(texts.noAlerts)} />}
      {searchTerm ? (
        <div className="filtered-alert-list">{draw(found)}</div>
      ) : (
        <div className={cx('alert-group-list', ...alertClasses.map((name) => name.toLowerCase()))}>
          <AccordionGroup>
            {[...groups].map(([group, alerts]) => (
              <AccordionGroupItem key={group} id={group} title={translateCode(texts.group(group), group)}>
                {draw(alerts)}
              </AccordionGroupItem>
            ))}
          </AccordionGroup>
        </div>
      )}
    </>
  );
}
