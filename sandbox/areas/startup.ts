/*
 * Hands the client what it needs to start: settings, texts, closed days, states, a token and the
 * list of extensions to load. The extensions are read from the build folder on each request, so a
 * changed file is listed with its new version without a restart.
 */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { defineArea } from '../area';
import { bankDate, bankHolidays } from '../dates';
import { dist } from '../files';
import { csrfToken } from '../session';
import { readSettings } from '../settings';
import { states } from '../states';
import { readBundle } from '../texts';

/**
 * A missing folder gives an empty list, and sorting keeps the order the same between requests. The
 * version is the start of a hash of the content, so it stays the same while the file does.
 */
function listExtensions() {
  const folder = join(dist, 'extensions');
  const files = existsSync(folder) ? readdirSync(folder).sort() : [];
  return files
    // Files with a further dot are fetched by their bundle.
    .filter((file) => /^[\w-]+\.(js|css)$/.test(file))
    .map((file) => ({
      assetType: file.endsWith('.js') ? 'SCRIPT' : 'STYLE',
      path: `/extensions/${file}`,
      assetVersion: createHash('sha256').update(readFileSync(join(folder, file))).digest('hex').slice(0, 8),
      async: false,
    }));
}

/** The vendor's own script, which one of the extensions needs. */
const INSIGHTS_KIT = { assetType: 'SCRIPT', path: '/assets/insights-kit.js', async: true };

export default defineArea({
  open: ['/v3/startup/ui', '/v3/extensions/assets'],
  routes: {
    'GET /v3/startup/ui': (request) => {
      // The year is the bank's, taken from the world's clock. In 2024 the calendar covers 2024,
      // 2025 and 2026.
      const year = Number(bankDate(request.world.now()).slice(0, 4));
      return {
        settings: readSettings(request),
        resources: readBundle('ui') ?? {},
        ipAddr: '203.0.113.24',
        calendarDates: [year, year + 1, year + 2]
          .flatMap(bankHolidays)
          .map((date) => ({ date, type: 'CLOSURE' })),
        states,
        csrfToken: csrfToken(request.world),
      };
    },
    'GET /v3/extensions/assets': () => ({ extensions: [...listExtensions(), INSIGHTS_KIT], fonts: [] }),
  },
});
