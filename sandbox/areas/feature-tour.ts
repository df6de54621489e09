/*
 * Stores activity records and lists demos. A demo stays among the featured ones for participants
 * until some activity record, whoever’s it is, carries its id as demoId; the active list shows it
 * regardless.
 */
import { defineArea, type World } from '../area';

interface Activity {
  participantId: string;
  createdAt: string;
  [member: string]: unknown;
}

const activitiesOf = (world: World) => world.part('feature-tour', (): Activity[] => []);

const DEMOS = [{ id: 'welcome', area: 'ALL', title: 'What’s new', url: '/featuretour/1_landing.html', active: true }];

export default defineArea({
  routes: {
    'POST /v4/feature-tour/activity-records/create/:id': ({ world, params, body }) => {
      // The path’s id and the world’s clock come after the body, so they win over values sent
      // there.
      const activity = { ...body, participantId: params.id!, createdAt: world.now().toISOString() };
      activitiesOf(world).push(activity);
      return activity;
    },
    'GET /v4/feature-tour/activity-records/:id': ({ world, params }) =>
      activitiesOf(world).filter(({ participantId }) => participantId === params.id),
    'GET /v4/feature-tour/demos/featured/active': () => DEMOS,
    'GET /v4/feature-tour/participants/featured-demos': ({ world }) =>
      DEMOS.filter((demo) => !activitiesOf(world).some(({ demoId }) => demoId === demo.id)),
  },
});
