import { defineArea, refuse, type Handler } from '../area';
import { worksheetsOf } from '../data/worksheets';
import { submitPeopleWorksheet } from '../data/zelle';

const includes = (text: string | undefined, term: string | null) =>
  !term || Boolean(text?.toLowerCase().includes(term.trim().toLowerCase()));

const listWorksheets: Handler = ({ world, query }) => {
  const term = query.get('keyword') ?? query.get('description');
  const found = worksheetsOf(world)
    .filter(({ status, scheduledDate = '' }) => {
      const isInTime = (!query.get('startDate') || scheduledDate >= query.get('startDate')!) && (!query.get('endDate') || scheduledDate <= query.get('endDate')!);
      return isInTime && (!query.get('status') || query.get('status')!.split(',').includes(status ?? ''));
    })
    .filter(({ description, source }) => includes(description, term) && includes(`${source?.nickname} ${source?.name}`, query.get('sourceName')))
    .sort((a, b) => (b.scheduledDate ?? '').localeCompare(a.scheduledDate ?? ''));
  const size = Number(query.get('pageSize')) || 30;
  const number = Number(query.get('page')) || 0;
  return {
    content: found.slice(number * size, (number + 1) * size),
    page: { number, size, totalElements: found.length, totalPages: Math.ceil(found.length / size) },
  };
};

export default defineArea({
  routes: {
    'GET /v4/mm/worksheets': listWorksheets,
    // Money that is asked of people is no batch: it is done at once.
    'POST /v3/mm/worksheets': ({ world, body }) =>
      ['REQUEST', 'SPLIT'].includes(body?.type) ? submitPeopleWorksheet(world, body) : refuse(400, 'Batches can’t be made here yet.'),
  },
});
