import { defineArea, refuse, type Handler } from '../area';
import { ebillsOf, findEbill } from '../data/ebills';

const listEbills: Handler = ({ world, query }) =>
  ebillsOf(world).filter(
    ({ status, endpointProvider }) =>
      (!query.get('endpointId') || endpointProvider?.endpointId === query.get('endpointId')) &&
      (!query.get('status') || query.get('status')!.split(',').includes(status)),
  );

export default defineArea({
  routes: {
    'GET /v3/mm/ebills': listEbills,
    'GET /v3/mm/ebills/:id': ({ world, params, outside }) => {
      const ebill = findEbill(world, params.id);
      return ebill ? { ...ebill, detailUrl: `${outside}/biller/statement` } : refuse(404, 'We can’t find this bill any more.', 'ebill.unknown');
    },
  },
});
