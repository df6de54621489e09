import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useAction } from '@/core/actions';
import { categoriesActions } from '../state/categoriesSlice';
import { accountsSelectors } from '../state/selectors';

/** The categories to choose from. They are read with the account; a form that finds them missing asks again. */
export function useCategories() {
  const categories = useSelector(accountsSelectors.getProfileCategories) ?? [];
  const { failure } = useSelector(accountsSelectors.getCategoriesState);
  const getCategories = useAction(categoriesActions.getCategories);
  const reload = () => void getCategories();
  const askAgain = useEffectEvent(() => {
    if (failure) reload();
  });
  useEffect(() => askAgain(), []);
  return { categories, failure, reload };
}
