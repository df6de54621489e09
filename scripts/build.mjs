/*
 * Installs the libraries unless they match the lock file, then always builds for production.
 */
import { build, ensureInstalled } from './lib.mjs';

ensureInstalled();
build('production');
