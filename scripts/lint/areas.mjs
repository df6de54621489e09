import { dirname, join, relative } from 'node:path';

// The walls between the rooms of webview/. Feature areas need no mention here: whatever has no other name is one.
// Static and lazy imports, re-exports and types count alike, and so does a relative path that climbs out of its room.

/** From the ground up: each knows itself and what stands below it, and every area knows them all. */
const services = ['core', 'api', 'ui-kit'];

/** Stands around the screens and knows them all; so does the list of what extensions get of them. */
const knowsAll = /^(shell\/|[^/]+$|extensions\/host-contract\.)/;

const roomOf = (path) => path.split('/', 1)[0];

/** Says why one file may not import another, or nothing. `from` is relative to webview/, or begins with "extensions/". */
export function refusal(from, source) {
  const isAlias = source.startsWith('@/');
  if (knowsAll.test(from) || (!isAlias && !source.startsWith('.'))) return undefined;
  const target = isAlias ? source.slice(2) : join(dirname(from), source).replaceAll('\\', '/');
  const [own, other] = [roomOf(from), roomOf(target)];
  if (own === 'extensions') {
    return isAlias || other !== own ? 'A bundle gets what host-contract.ts lists; of anything else it would carry a second copy.' : undefined;
  }
  if (services.includes(own)) {
    const isBelow = services.slice(0, services.indexOf(own) + 1).includes(other);
    return isBelow ? undefined : `What ${own}/ holds serves all that stands above it, and knows none of it.`;
  }
  if (own === other) return isAlias ? 'Inside an area, import relatively.' : undefined;
  return services.includes(other) || target.endsWith('/public')
    ? undefined
    : 'Areas meet through public.ts: import from there, and lend a screen there as lazy(() => import(…)).';
}

const rule = {
  create(context) {
    const from = relative(context.cwd, context.filename).replaceAll('\\', '/').replace(/^webview\//, '');
    const check = (source) => {
      const message = typeof source?.value === 'string' && refusal(from, source.value);
      if (message) context.report({ node: source, message });
    };
    return {
      ImportDeclaration: (node) => check(node.source),
      ExportNamedDeclaration: (node) => check(node.source),
      ExportAllDeclaration: (node) => check(node.source),
      ImportExpression: (node) => check(node.source),
      TSImportType: (node) => check(node.source),
    };
  },
};

export default { meta: { name: 'house' }, rules: { areas: rule } };
