import type { ProfileType } from '@/core/settings';
import { answer, body, del, get, post, put, serviceClass, type ServerValue } from './frame';
import type { BudgetCategoryType } from './transactions';

export class CategoriesApi extends serviceClass({
  createUserCategory: post('/v3/categories', body<NewCategory>(), answer<Category>()),
  getAllCategoriesForUser: get('/v3/categories', answer<Category[]>()),
  deleteUserCategory: del('/v3/categories/{categoryId}'),
  updateUserCategory: put('/v3/categories/{categoryId}', body<Category>()),
}) {}

/** Whether a category is the bank's or the customer's own. */
export const CategoryOwner = { Company: 'COMPANY', User: 'USER' } as const;
export type CategoryOwner = ServerValue<typeof CategoryOwner>;

export interface NewCategory {
  name: string;
  /** Name of the category above; a top-level category carries its own. */
  group?: string;
  owner?: CategoryOwner;
  profileType?: ProfileType;
  type?: BudgetCategoryType;
}

export interface Category extends NewCategory {
  id: number;
}
