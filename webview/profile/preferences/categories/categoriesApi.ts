/*
 * Creates the client through which categories are read, updated and deleted.
 */
import { CategoriesApi } from '@/api/categories';
import { createApiClient } from '@/core/rest';

export const categoriesApi = createApiClient(CategoriesApi);
