/*
 * Builds the rules and adds the styles once, on loading; each later call injects by those same
 * rules.
 */
import { addStyles } from '../shared/addStyles';
import { providePage } from '../shared/later';
import type { PageChange } from '../shared/pageWatcher';
import { injectContent } from './injectContent';
import { buildRules } from './rules';
import styles from './content.css?inline';

const rules = buildRules();
addStyles(styles);

providePage('content-injector', (route: string, change: PageChange) => injectContent(rules, route, change));
