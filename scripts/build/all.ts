import { cpSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build } from 'vite';
import { buildExtensions } from './extensions.ts';
import { buildLoginTransformer } from './loginTransformer.ts';
import { LicenceNotices } from './notices.ts';

const root = fileURLToPath(new URL('../..', import.meta.url));
// The test build adds the gallery page and is otherwise the same. It has a folder of its own.
const mode = process.argv[2] ?? 'production';

mkdirSync(join(root, 'dist'), { recursive: true });
cpSync(join(root, 'featuretour'), join(root, 'dist/featuretour'), { recursive: true });
const notices = new LicenceNotices();
await Promise.all([
  build({ configFile: join(root, 'vite.config.ts'), mode, logLevel: 'warn', plugins: [notices.plugin()] }),
  buildExtensions(root, true, [notices.plugin()]),
  buildLoginTransformer(root),
]);
writeFileSync(join(root, mode === 'test' ? 'dist/web-test' : 'dist/web', 'licences.txt'), notices.toString());
