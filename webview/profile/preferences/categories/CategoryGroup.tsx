/*
 * Draws the accordion for expenses or income, with a panel for each parent that shownParents
 * gives. The panels get a drawer context of this group's own, which tells the group whether
 * something inside is being held and so whether its content may be unmounted on closing.
 */
import { Accordion } from '@/ui-kit/layout/Accordion';
import { DrawerContext, useDrawerContext } from '@/ui-kit/overlays/DrawerContext';
import { useAskingClose } from '@/ui-kit/overlays/useAskingClose';
import { preferencesL10n } from '../preferencesL10n';
import { useCategoryLists } from './CategoriesContext';
import { CategoryGroupType, shownParents } from './categoryGroups';
import { ParentCategoryPanel } from './ParentCategoryPanel';

const { categories: texts } = preferencesL10n;

export function CategoryGroup({ groupType }: { groupType: CategoryGroupType }) {
  const { lists } = useCategoryLists(groupType);
  // The page's context is passed on as it is but for hold, which is swapped for this group's.
  // Without the swap isHeld would stay unaware of the forms inside, and closing the group would
  // throw away what was typed.
  const page = useDrawerContext();
  const { isHeld, hold } = useAskingClose(undefined);
  return (
    <Accordion
      className="category-group mt-3"
      title={groupType === CategoryGroupType.Expense ? texts.expense() : texts.income()}
      spacing={2}
      // What was typed is still there when the group opens again.
      unmountOnClose={!isHeld}
    >
      <DrawerContext value={{ ...page, hold }}>
        <div className="category-list">
          {shownParents(lists).map((parent) => (
            <ParentCategoryPanel key={parent.id} parent={parent} type={groupType} />
          ))}
        </div>
      </DrawerContext>
    </Accordion>
  );
}
