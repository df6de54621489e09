import { defineArea, refuse, type Handler } from '../area';
import { providerPropsOf } from '../data/providerProps';
import { destinationsOf } from '../data/recipients';
import { sourceOptions, transfersOf } from '../data/transfers';

/** By the name under which the bank offers a method, or by the method itself. */
const optionsByQuery: Handler = ({ world, query }) => {
  const offered = Object.entries(providerPropsOf(world));
  const method =
    offered.find(([, props]) => props?.providerName === query.get('providerName'))?.[0] ?? query.get('transferMethod') ?? 'INTERNAL';
  return sourceOptions(world, method.split(':')[0]!);
};

const optionsForDestination: Handler = ({ world, params }) => {
  const destination = destinationsOf(world).find(({ id }) => id === params.id);
  if (!destination) return refuse(404, 'This recipient is no longer in your list.', 'endpoint.unknown');
  return sourceOptions(world, destination.providers[0]?.transferMethod ?? 'INTERNAL').filter(({ source }) => source.id !== destination.id);
};

const latestTransfers: Handler = ({ world, query }) =>
  transfersOf(world)
    .filter(({ destination }) => destination?.id === query.get('destinationId'))
    .sort((a, b) => b.scheduledDate!.localeCompare(a.scheduledDate!))
    .slice(0, Number(query.get('limit')) || undefined);

export default defineArea({
  routes: {
    'GET /v3/mm/transfers/source-options': optionsByQuery,
    'GET /v3/mm/transfers/source-options/:id': optionsForDestination,
    'GET /v3/mm/transfers/latest': latestTransfers,
  },
});
