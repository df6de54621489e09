import type { Category as ServerCategory } from '@/api/categories';

export interface Category extends ServerCategory {
  /** Set here: the category stands below the one that its group is named after. */
  isChild?: boolean;
}

export const markChildCategories = (categories: Category[]): Category[] =>
  categories.map((category) => (category.name === category.group ? category : { ...category, isChild: true }));

const compare = (a = '', b = '') => a.localeCompare(b);

/** Marked first, each parent stands at the head of its group. */
export const sortCategories = (categories: Category[] = []): Category[] =>
  categories.toSorted(
    (a, b) =>
      compare(a.group, b.group) || Number(a.isChild ?? false) - Number(b.isChild ?? false) || compare(a.name, b.name),
  );

export const categoryDisplayName = ({ group = '', name }: { group?: string; name?: string }): string => (name ? `${group}/${name}` : group);
