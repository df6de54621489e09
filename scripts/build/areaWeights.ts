import { gzipSync } from 'node:zlib';
import { minifySync } from 'rolldown/utils';
import type { Plugin } from 'vite';

/** Writes down what each area adds to the one file that holds the records of all of them, for the size limits. */
export const areaWeights = (): Plugin => ({
  name: 'area-weights',
  apply: 'build',
  generateBundle(_options, bundle) {
    const common = Object.values(bundle).find(
      (file) => file.type === 'chunk' && file.moduleIds.some((id) => /[\\/]shell[\\/]featureModules\.ts$/.test(id)),
    );
    if (common?.type !== 'chunk') throw new Error('The build holds no feature modules.');
    const code: Record<string, string> = {};
    for (const [id, module] of Object.entries(common.modules)) {
      // An area's endpoint table belongs to it, wherever it stands.
      const area = /[\\/]webview[\\/](?:api[\\/])?([\w-]+)/.exec(id)?.[1];
      if (area && !['core', 'frame', 'shell', 'ui-kit'].includes(area)) code[area] = (code[area] ?? '') + (module.code ?? '');
    }
    const weights = Object.entries(code).map(([area, text]) => {
      // Without compressing: it would take all that the piece itself does not call for unused.
      const { code: small } = minifySync('area.js', text, { compress: false, mangle: { toplevel: true } });
      return [area, gzipSync(small || text, { level: 9 }).length / 1000];
    });
    this.emitFile({ type: 'asset', fileName: 'areas.json', source: JSON.stringify(Object.fromEntries(weights)) });
  },
});
