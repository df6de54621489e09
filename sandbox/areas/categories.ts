/*
 * Lists, adds, changes and removes categories in the list that categoriesOf gives for the world.
 * The handlers change that list in place, and both adding and renaming ask isTaken before anything
 * is written.
 */
import { defineArea, refuse, Reply } from '../area';
import { categoriesOf } from '../data/categories';

interface Named {
  name: string;
  profileType?: string;
}

/**
 * Case is ignored but profileType must be the same, so “Food” and “food” clash only within one
 * profileType.
 */
const isTaken = (categories: readonly Named[], { name, profileType }: Named) =>
  categories.some((one) => one.name.toLowerCase() === name.toLowerCase() && one.profileType === profileType);

export default defineArea({
  routes: {
    'GET /v3/categories': ({ world }) => categoriesOf(world),
    'POST /v3/categories': ({ world, body }) => {
      const categories = categoriesOf(world);
      const name = String(body?.name ?? '').trim();
      if (!name) return refuse(400, 'Enter a name for the category.');
      if (isTaken(categories, { ...body, name })) return refuse(400, `There is a category “${name}” already.`);
      // The id comes last so that one sent in the body can’t win; with 3 and 7 in use the new one
      // is 8.
      const category = { ...body, name, id: Math.max(...categories.map(({ id }) => id)) + 1 };
      categories.push(category);
      return category;
    },
    'PUT /v3/categories/:id': ({ world, params, body }) => {
      const categories = categoriesOf(world);
      const category = categories.find(({ id }) => String(id) === params.id);
      // The category itself is left out, or changing only the case of its name would count as a
      // clash.
      const others = categories.filter((one) => one !== category);
      if (category && body.name !== category.name && isTaken(others, { ...category, ...body })) {
        return refuse(400, `There is a category “${body.name}” already.`);
      }
      return category ? Object.assign(category, body, { id: category.id }) : refuse(404, 'There is no such category.');
    },
    'DELETE /v3/categories/:id': ({ world, params }) => {
      const categories = categoriesOf(world);
      // A category whose owner isn’t USER gets the same 404 as an unknown id.
      const place = categories.findIndex(({ id, owner }) => String(id) === params.id && owner === 'USER');
      if (place < 0) return refuse(404, 'There is no such category.');
      categories.splice(place, 1);
      return new Reply(204);
    },
  },
});
