/*
 * Gives the shared message search what is particular to alerts: a date range, a select for the
 * display group, and a tag for the chosen group. The select stores its value as `displayGroup`,
 * and `groupTag` reads it under that name, so the two have to change together.
 */
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { AdvancedDateRange } from '@/ui-kit/search/AdvancedDateRange';
import { SearchColumn } from '@/ui-kit/search/SearchColumn';
import type { SearchCriteria } from '@/ui-kit/search/searchFilters';
import { Text } from '@/ui-kit/text/Text';
import { MessageSearch } from '../list/MessageSearch';
import { getAlertDisplayGroups } from '../state/alertRequests';
import { alertsInboxL10n } from './alertsInboxL10n';

const texts = alertsInboxL10n.search;

function AlertDisplayGroupField() {
  // While the groups load, or if that fails, the select has no options. A failure appears below it
  // with its own retry, so the date range stays usable.
  const [groups, { isLoading, error }, reload] = useAsync(getAlertDisplayGroups);
  return (
    <div className="group-search">
      <Text as="h3" weight="bold" mb={2}>
        {texts.group}
      </Text>
      <SelectField
        name="displayGroup"
        label={texts.groupLabel}
        placeholder={texts.groupLabel}
        loading={isLoading}
        options={groups ?? []}
        optionLabel={texts.groupName}
        allowClear
      />
      {error !== undefined && <FieldLoadFailure error={error} onRetry={reload} />}
    </div>
  );
}

const AlertsAdvancedSearch = () => (
  <>
    <SearchColumn colSize={3}>
      <AdvancedDateRange l10n={texts} />
    </SearchColumn>
    <SearchColumn colSize={3}>
      <AlertDisplayGroupField />
    </SearchColumn>
  </>
);

const groupTag = ({ displayGroup }: SearchCriteria) => {
  // Without a group there is no tag; otherwise there is exactly one.
  if (!displayGroup) return null;
  const content = texts.groupTag(texts.groupName(displayGroup));
  return [{ type: 'displayGroup', plaintext: texts.groupTagDescription, content: <Text size="sm">{content}</Text> }];
};

export const AlertsSearch = () => (
  <MessageSearch className="alerts-search" SearchColumns={AlertsAdvancedSearch} customCriteria={groupTag}>
    {texts.advancedBtn}
  </MessageSearch>
);
