import { defineArea } from '../area';

export default defineArea({
  routes: {
    'GET /v4/mx/widget/:name': ({ outside }) => ({ url: `${outside}/insights` }),
  },
});
