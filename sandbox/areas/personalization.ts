/*
 * Stores preference groups for the selected profile and draws the avatar pictures as SVG. A PUT
 * merges the sent keys into a group, so keys left out keep their values. The chosen avatar is
 * itself one of those preferences: the stock list and the current picture both read it through
 * chosenAvatar.
 */
import { defineArea, refuse, Reply, type World } from '../area';
import { selectedProfileIndex } from '../session';

type PreferenceGroups = Record<string, Record<string, string>>;

/** Each profile has preferences of its own. */
const groupsOf = (world: World) =>
  world.part(`preferences-${selectedProfileIndex(world)}`, (): PreferenceGroups => Object.create(null));

/**
 * The position gives the id, starting at 1, and saved choices refer to it, so reordering would
 * change customers' pictures. In colors the drawing comes first, then the background.
 */
const AVATARS = [
  { colors: ['#0b5c73', '#9fd8e2'], shape: '<path d="M0 74 30 38l18 20 14-16 34 32v22H0z"/>' },
  { colors: ['#7a3b12', '#f5c38b'], shape: '<path d="M20 60h56l-9 16H29zM46 16v40H24zM52 24l22 32H52z"/>' },
  { colors: ['#2f5d34', '#b9dfae'], shape: '<path d="M48 14 70 46H60l16 22H54v14H42V68H20l16-22H26z"/>' },
  { colors: ['#4a3a80', '#cfc4f2'], shape: '<path d="M58 18a30 30 0 1 0 20 46 26 26 0 0 1-20-46z"/>' },
  { colors: ['#8c2440', '#f4b6c2'], shape: '<path d="M48 80 20 50a17 17 0 0 1 28-19 17 17 0 0 1 28 19z"/>' },
  { colors: ['#1f4a8a', '#b8d1f3'], shape: '<path d="M0 56q12-12 24 0t24 0 24 0 24 0v40H0zM38 20h20v20H38z"/>' },
];

/** Those to choose from are silhouettes, which the page colours itself. */
const picture = (id: number, isSilhouette = false) => {
  // Id 1 is entry 0; an id of 0, 7 or NaN finds nothing and gets the 404.
  const avatar = AVATARS[id - 1];
  if (!avatar) return refuse(404, 'There is no such picture.');
  const [ink, ground] = avatar.colors;
  return new Reply(
    200,
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">${isSilhouette ? '' : `<path fill="${ground}" d="M0 0h96v96H0z"/>`}<g fill="${ink}">${avatar.shape}</g></svg>`,
    { 'content-type': 'image/svg+xml' },
  );
};

/**
 * The preference is kept as JSON text, so a plain 3 and a quoted "3" both come out as the number
 * 3; with none saved it is 1.
 */
const chosenAvatar = (world: World) => Number(JSON.parse(groupsOf(world).avatarPreferences?.defaultAvatarId ?? '1'));

export default defineArea({
  routes: {
    'GET /v4/users/profiles/preferences/groups': ({ world }) => groupsOf(world),
    'GET /v4/users/profiles/preferences/groups/:group': ({ world, params }) => groupsOf(world)[params.group!] ?? {},
    'PUT /v4/users/profiles/preferences/groups/:group': ({ world, params, body }) =>
      (groupsOf(world)[params.group!] = { ...groupsOf(world)[params.group!], ...body }),
    'GET /v4/personalization/avatars/stock': ({ world }) => ({
      defaultAvatars: AVATARS.map((_, index) => ({
        id: index + 1,
        url: `/veltorest/v4/personalization/avatars/stock/${index + 1}`,
        selected: chosenAvatar(world) === index + 1,
      })),
    }),
    'GET /v4/personalization/avatars/stock/:id': ({ params }) => picture(Number(params.id), true),
    'GET /v4/personalization/avatars/current': ({ world }) => picture(chosenAvatar(world)),
  },
});
