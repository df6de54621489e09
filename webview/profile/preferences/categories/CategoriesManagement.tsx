/*
 * Loads the customer's categories and draws a group for each type in which the customer owns at
 * least one. The answer goes into CategoriesContext, from which the groups, the views and the edit
 * forms take their lists. After a write they call fetchCategories from the same context, so that
 * the page is drawn again from one fresh list.
 */
import { useDispatch } from 'react-redux';
import { categoriesActions } from '@/accounts/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError } from '@/ui-kit/notifications';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { preferencesL10n } from '../preferencesL10n';
import { categoriesApi } from './categoriesApi';
import { CategoriesContext } from './CategoriesContext';
import { CategoryGroup } from './CategoryGroup';
import { CategoryGroupType, listsOf } from './categoryGroups';

const { categories: texts } = preferencesL10n;

/** The customer's own categories; new ones are made where a transaction needs them. */
export default function CategoriesManagement() {
  const dispatch = useDispatch();
  const [categories, { error }, reload] = useAsync(async () => (await categoriesApi.getAllCategoriesForUser()).data, {
    onError: (failure) => notifyError({ message: failure }),
  });
  const fetchCategories = () => {
    // The transactions keep a list of their own, which is out of date now.
    dispatch(categoriesActions.clearCategories());
    // The promise is passed on because the edit form waits for the reload before it closes.
    return reload();
  };
  const content = () => {
    // The error counts only while there is no list. With a list at hand the groups are drawn, and
    // a failure is told by the notification alone.
    if (!categories) return error ? <LoadFailure inCard text={texts.unavailable()} error={error} onRetry={reload} /> : <ListPlaceholder alone />;
    // Only the customer's own categories count here. With nothing but expenses of their own, the
    // customer gets no income group, even if the bank lists parents for income.
    const types = Object.values(CategoryGroupType).filter((type) => listsOf(categories, type).user.length > 0);
    if (!types.length) {
      return (
        <Card className="no-categories-prompt mt-3">
          <div className="no-categories-message">{texts.none()}</div>
          <div className="create-categories-message pt-1">{texts.createMessage()}</div>
        </Card>
      );
    }
    return types.map((type) => <CategoryGroup key={type} groupType={type} />);
  };
  return (
    <CategoriesContext value={{ categories: categories ?? [], fetchCategories }}>
      <div className="categories-management">{content()}</div>
    </CategoriesContext>
  );
}
