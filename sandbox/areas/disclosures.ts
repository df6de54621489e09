/*
 * Shows a legal text by its service name and records its acceptance. Accepted names are kept in
 * one set for the world: showing a text reads it to decide whether to offer the link, and
 * accepting adds to it before calling settle.
 */
import { defineArea, refuse, type World } from '../area';
import { legalTexts } from '../legalTexts';
import { settle } from '../session';

const acceptedBy = (world: World) => world.part('disclosures', () => new Set<string>());

export default defineArea({
  // The enrolment of one-time codes shows its text before the customer is signed in.
  open: ['/v4/content/legal/disclosures/:service'],
  routes: {
    'GET /v4/content/legal/disclosures/:service': ({ world, params }) => {
      const service = params.service ?? '';
      const text = Object.hasOwn(legalTexts, service) ? legalTexts[service] : undefined;
      if (!text) return refuse(404, 'We have no such terms.');
      // Texts with a usageType other than R or B never ask for acceptance.
      const isDue = ['R', 'B'].includes(text.usageType) && !acceptedBy(world).has(service);
      const href = `/v4/content/legal/disclosures/${service}/accept`;
      return { ...text, links: isDue ? { disclosureAcceptance: { href, type: 'POST' } } : {} };
    },
    'POST /v4/content/legal/disclosures/:service/accept': ({ world, params }) => {
      acceptedBy(world).add(params.service ?? '');
      settle(world, params.service ?? '');
      return {};
    },
  },
});
