import { Accordion } from '@/ui-kit/layout/Accordion';
import { preferencesL10n } from '../preferencesL10n';
import { useCategoryLists } from './CategoriesContext';
import { CategoryGroupType, shownParents } from './categoryGroups';
import { ParentCategoryPanel } from './ParentCategoryPanel';

const { categories: texts } = preferencesL10n;

export function CategoryGroup({ groupType }: { groupType: CategoryGroupType }) {
  const { lists } = useCategoryLists(groupType);
  return (
    <Accordion
      className="category-group mt-3"
      title={groupType === CategoryGroupType.Expense ? texts.expense() : texts.income()}
      spacing={2}
      unmountOnClose
    >
      <div className="category-list">
        {shownParents(lists).map((parent) => (
          <ParentCategoryPanel key={parent.id} parent={parent} type={groupType} />
        ))}
      </div>
    </Accordion>
  );
}
