import { CategoryOwner, type Category } from '@/api/categories';

export const CategoryGroupType = { Expense: 'EXPENSE', Income: 'INCOME' } as const;
export type CategoryGroupType = (typeof CategoryGroupType)[keyof typeof CategoryGroupType];

/** What one half of the page works with. */
export interface CategoryLists {
  /** The customer's own ones, parents and subcategories. */
  user: Category[];
  /** Those that a subcategory may belong to, the bank's among them. */
  parents: Category[];
}

const isParent = ({ name, group }: Category): boolean => name === group;

export function listsOf(categories: Category[], groupType: CategoryGroupType): CategoryLists {
  const ofType = categories.filter(({ type }) => type?.startsWith(groupType));
  return { user: ofType.filter(({ owner }) => owner === CategoryOwner.User), parents: ofType.filter(isParent) };
}

export const subcategoriesOf = (parent: Category, { user }: CategoryLists): Category[] =>
  user.filter((category) => !isParent(category) && category.group === parent.name);

/**
 * What was left behind when its parent got another name: it still shows under the former one, and can be moved from there.
 */
const formerParentOf = (category: Category): Category => ({
  ...category,
  name: category.group ?? category.name,
  owner: CategoryOwner.Company,
});

/** The parents under which the customer's own categories stand, each once, in the order of the first of them. */
export function shownParents({ user, parents }: CategoryLists): Category[] {
  const shown = new Map<string, Category>();
  for (const category of user) {
    const parent = isParent(category) ? category : (parents.find(({ name }) => name === category.group) ?? formerParentOf(category));
    if (!shown.has(parent.name)) shown.set(parent.name, parent);
  }
  return [...shown.values()];
}

export interface CategoryFormValues {
  parent: string;
  subcategories: Category[];
}

/** The parent under its new name; nothing when it keeps the old one. */
export function renamedParent(parent: Category, { parent: typed }: CategoryFormValues): Category | undefined {
  const name = typed.trim();
  return name === parent.name ? undefined : { ...parent, name, group: name };
}

/**
 * The subcategories that have to be saved. Those that were left where they stand follow their parent's new name,
 * once the bank has taken it: under a name that doesn't exist they would be lost from the page.
 */
export function changedSubcategories(
  initial: CategoryFormValues,
  values: CategoryFormValues,
  newParentName = initial.parent,
): Category[] {
  return values.subcategories
    .map((category, index) => {
      const isMoved = category.group !== initial.subcategories[index]?.group;
      return isMoved ? category : { ...category, group: newParentName };
    })
    .filter(({ name, group }, index) => {
      const before = initial.subcategories[index];
      return name !== before?.name || group !== before.group;
    });
}
