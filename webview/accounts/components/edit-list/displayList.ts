import type { DisplayPreference } from '@/api/accounts';
import { sameId } from '@/ui-kit/forms/sameId';
import { FAVORITES_GROUP } from '../list/accountGroups';

/** The list while it is being edited. */
export interface DisplayList {
  items: DisplayPreference[];
  /** While all accounts are shown: those that will be hidden again. */
  hiddenBefore?: DisplayPreference['id'][];
}

type Id = DisplayPreference['id'];

const change = (items: DisplayPreference[], id: Id, changes: (item: DisplayPreference) => Partial<DisplayPreference>) =>
  items.map((item) => (sameId(item.id, id) ? { ...item, ...changes(item) } : item));

/** A choice for one account ends the showing of all, and leaves the others as they are. */
export const toggleHidden = ({ items }: DisplayList, id: Id): DisplayList => ({
  items: change(items, id, ({ removedFromAccounts }) => ({ removedFromAccounts: !removedFromAccounts })),
});

/** Whoever makes an account a favourite wants to see it. */
export const setFavorite = ({ items, hiddenBefore }: DisplayList, id: Id, isFavorite: boolean): DisplayList => ({
  items: change(items, id, ({ defaultGroup }) =>
    isFavorite ? { group: FAVORITES_GROUP, removedFromAccounts: false } : { group: defaultGroup },
  ),
  hiddenBefore: isFavorite ? hiddenBefore?.filter((hidden) => !sameId(hidden, id)) : hiddenBefore,
});

export function showAll({ items, hiddenBefore }: DisplayList, isOn: boolean): DisplayList {
  if (!isOn) {
    return { items: items.map((item) => ({ ...item, removedFromAccounts: Boolean(hiddenBefore?.includes(item.id)) })) };
  }
  return {
    items: items.map((item) => ({ ...item, removedFromAccounts: false })),
    hiddenBefore: items.filter(({ removedFromAccounts }) => removedFromAccounts).map(({ id }) => id),
  };
}
