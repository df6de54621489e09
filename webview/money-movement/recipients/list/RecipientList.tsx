/*
 * Shows recipients under their groups, with an optional search and editing of one group at a time.
 * The recipients and the search term come from the parent, while the customer's groups come from
 * the store. A search narrows the recipients first, the groups are then cut down to the matches,
 * and a shared set limits how many rows are drawn so far. Each section receives its group and that
 * set, and reports back when its editing starts or ends.
 */
import { SearchX, Users } from 'lucide-react';
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Recipient, RecipientGroup } from '@/api/money-movement';
import { SearchBar } from '@/ui-kit/forms/SearchBar';
import { sameId } from '@/ui-kit/forms/sameId';
import { useDrawnSoFar } from '@/ui-kit/lists/useDrawnSoFar';
import { cx, makeStyles } from '@/ui-kit/style';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { ResultCount } from '@/ui-kit/widgets/ResultCount';
import { findById, groupRecipients, UNASSIGNED_GROUP_ID } from '../../model/recipient';
import { RecipientsSelectors } from '../../state/recipientsSlice';
import { recipientListL10n } from '../../texts/recipientListTexts';
import { AddRecipientButton } from '../add/AddRecipientButton';
import { findRecipients } from './findRecipients';
import { RecipientGroupSection } from './RecipientGroupSection';
import type { RecipientEntryProps } from './RecipientListItem';

interface RecipientListProps extends RecipientEntryProps {
  recipients?: readonly Recipient[];
  /**
   * Held by the parent; typing only calls onSearchChange, and the list changes once the new term
   * comes back.
   */
  searchTerm?: string;
  onSearchChange?(term: string): void;
  searchable?: boolean;
  /** The customer's own groups can be changed. */
  editable?: boolean;
}

const useStyles = makeStyles(({ spacing }) => ({
  search: {
    display: 'flex',
    flexDirection: 'column',
    gap: spacing(2),
    '& p': { margin: 0 },
    marginBottom: spacing(3),
  },
}));

interface RecipientSearchBarProps extends Pick<RecipientListProps, 'searchTerm' | 'onSearchChange'> {
  /** How many were found. */
  total: number;
}

/**
 * Shows the count beside the input, so it is the number of matches and not of all recipients.
 */
function RecipientSearchBar({ searchTerm, onSearchChange, total }: RecipientSearchBarProps) {
  const classes = useStyles();
  return (
    <div className={cx('recipient-search', classes.search)}>
      <SearchBar
        block
        name="recipientSearch"
        value={searchTerm}
        placeholder={recipientListL10n.search}
        onChange={({ target }) => onSearchChange?.(target.value)}
      />
      <ResultCount total={total} />
    </div>
  );
}

/**
 * The total before the search tells the two cases apart: with 5 recipients and no match it says
 * that nothing was found, with 0 it offers to add somebody.
 */
interface EmptyRecipientListMessageProps extends Pick<RecipientEntryProps, 'recipientContentType'> {
  totalRecipients: number;
}

/** Nobody is there yet, or nobody was found. */
const EmptyRecipientListMessage = ({ totalRecipients, recipientContentType: type }: EmptyRecipientListMessageProps) =>
  totalRecipients ? (
    <MessagePanel icon={SearchX} text={recipientListL10n.noResults(type)} />
  ) : (
    <MessagePanel icon={Users} text={recipientListL10n.none(type)}>
      <AddRecipientButton type={type} />
    </MessagePanel>
  );

/**
 * A constant default keeps the memos below valid; a new array on each render would make them run
 * every time.
 */
const nobody: Recipient[] = [];

/** Recipients in their groups. */
export function RecipientList(props: RecipientListProps) {
  const { recipients = nobody, searchTerm = '', onSearchChange, searchable = false, editable, ...entry } = props;
  const ownGroups = useSelector(RecipientsSelectors.getRecipientGroups);
  // Only the id is kept, so a single group can be in editing and its data is not copied into this
  // state.
  const [editedId, setEditedId] = useState<RecipientGroup['id']>();
  // Looked up again on each render, so a renamed group arrives with its new name. If the id is no
  // longer among the groups, nothing is treated as edited.
  const edited = findById(ownGroups, editedId);
  // Without the search option a given term is ignored and everybody matches.
  const matches = useMemo(
    () => (searchable ? findRecipients(recipients, searchTerm) : recipients),
    [recipients, searchTerm, searchable],
  );
  // The group that is being edited stays, even when nobody is left in it. Where a search finds nobody, the group still
  // has to know afterwards whether it was open.
  const groups = useMemo(() => {
    // Membership is tested by object identity, so the search must return the same recipient
    // objects it was given, not copies. The same holds for the set of drawn rows.
    const found = new Set(matches);
    // Grouping takes all recipients and filters afterwards. If a group of 3 has no match, it stays
    // in the array with 0 recipients, so its section remains mounted and keeps its open state
    // while drawing nothing.
    return groupRecipients(recipients, edited && [edited])
      .filter(({ id }) => id !== UNASSIGNED_GROUP_ID)
      .map((group) => ({ ...group, recipients: group.recipients.filter((recipient) => found.has(recipient)) }));
  }, [recipients, matches, edited]);
  // Many short groups are a long list, too.
  const drawn = new Set(useDrawnSoFar(groups.flatMap((group) => group.recipients)));

  // The search bar depends on all recipients, not on the matches, so it does not vanish when a
  // term finds nobody. Sections get the trimmed term, so blanks alone do not open closed groups.
  return (
    <div className="recipient-list">
      {searchable && recipients.length > 0 && (
        <RecipientSearchBar searchTerm={searchTerm} onSearchChange={onSearchChange} total={matches.length} />
      )}
      {groups.map((group) => (
        <RecipientGroupSection
          key={group.id}
          {...entry}
          group={group}
          drawn={drawn}
          searchTerm={searchable ? searchTerm.trim() : ''}
          editable={editable}
          isEditing={sameId(group.id, editedId)}
          onEditToggle={(isEditing) => {
            // A save may end once another group is being edited.
            setEditedId((shown) => (isEditing ? group.id : sameId(shown, group.id) ? undefined : shown));
          }}
        />
      ))}
      {matches.length === 0 && (
        <EmptyRecipientListMessage totalRecipients={recipients.length} recipientContentType={entry.recipientContentType} />
      )}
    </div>
  );
}
