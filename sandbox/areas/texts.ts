/*
 * Serves a text bundle by its name as an open route, with a 404 for an unknown one.
 */
import { defineArea, refuse } from '../area';
import { readBundle } from '../texts';

export default defineArea({
  open: ['/v4/l10n/bundle/:name'],
  routes: {
    'GET /v4/l10n/bundle/:name': ({ params }) =>
      readBundle(params.name ?? '') ?? refuse(404, `There is no text bundle "${params.name}".`),
  },
});
