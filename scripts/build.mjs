import { build, ensureInstalled } from './lib.mjs';

ensureInstalled();
build(process.argv.slice(2));
