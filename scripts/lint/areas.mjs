import { dirname, join, relative } from 'node:path';

// The walls between the areas of webview/. Feature areas need no mention here: whatever is no service is one.
// Static and lazy imports, re-exports and types count alike, and so does a relative path that climbs out of its area.

const areaOf = (path) => path.split('/', 1)[0];
const isPublic = (path) => path.endsWith('/public');
const isIn = (...areas) => (path) => areas.includes(areaOf(path)) && !/^core\/shell(\/|$)/.test(path);

const layers = [
  // The shell stands around the screens and knows them all.
  { of: /^(core\/(shell|startup|mobile-feature-drawers)\/|[^/]+$)/, mayImport: () => true },
  { of: /^core\//, mayImport: isIn('core', 'ui-kit'), why: 'The core’s services stand below the screens.' },
  { of: /^(ui-kit|api)\//, mayImport: isIn('core', 'ui-kit', 'api'), why: 'The kit and the REST clients know no feature.' },
  {
    of: /^/,
    mayImport: (path) => ['core', 'ui-kit', 'api'].includes(areaOf(path)) || isPublic(path),
    why: 'Areas meet through public.ts: import from there, and lend a screen there as lazy(() => import(…)).',
  },
];

/** Says why one file may not import another, or nothing. `from` is relative to webview/, or begins with "extensions/". */
export function refusal(from, source) {
  const isAlias = source.startsWith('@/');
  if (!isAlias && !source.startsWith('.')) return undefined;
  const target = isAlias ? source.slice(2) : join(dirname(from), source).replaceAll('\\', '/');
  const { mayImport, why } = layers.find(({ of }) => of.test(from));
  if (areaOf(target) === areaOf(from) && why === layers.at(-1).why) {
    return isAlias ? 'Inside an area, import relatively.' : undefined;
  }
  return mayImport(target) ? undefined : why;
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
