import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Area, Handler } from './area';

export type PathMatcher = (path: string) => Record<string, string> | undefined;

/**
 * Matches a path such as "/v4/accounts/:id". A segment may hold several
 * parameters with colons of its own between them: "/transfers/:source::id".
 */
export function matchPattern(pattern: string): PathMatcher {
  const names: string[] = [];
  const source = pattern
    .split(/(:[A-Za-z_]\w*)/)
    .map((piece, index) => {
      if (index % 2 === 0) return piece.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
      names.push(piece.slice(1));
      return '([^/]+?)';
    })
    .join('');
  const expression = new RegExp(`^${source}/?$`);
  return (path) => {
    const values = expression.exec(path)?.slice(1);
    return values && Object.fromEntries(names.map((name, index) => [name, decodeURIComponent(values[index] ?? '')]));
  };
}

interface Route {
  area: string;
  method: string;
  pattern: string;
  match: PathMatcher;
  handler: Handler;
}

export interface Found {
  params: Record<string, string>;
  handler: Handler;
}

export class Router {
  #areas: Route[][] = [];
  #open: PathMatcher[] = [];
  readonly guards: Handler[] = [];

  /** Refuses a path that another area answers already: both would believe that it is theirs. */
  add(area: Area, name: string): void {
    const routes = Object.entries(area.routes).map(([route, handler]): Route => {
      const [method = '', pattern = ''] = route.split(' ');
      return { area: name, method, pattern, match: matchPattern(pattern), handler };
    });
    const shapeOf = ({ pattern }: Route) => pattern.replaceAll(/:[A-Za-z_]\w*/g, ':');
    const taken = new Map(this.#areas.flat().map((route) => [shapeOf(route), route]));
    for (const route of routes) {
      const other = taken.get(shapeOf(route));
      if (other) {
        throw new Error(
          `Two areas answer ${route.pattern}: ${other.area} and ${name}. A path belongs to one file; extend its answers there.`,
        );
      }
    }
    this.#areas.push(routes);
    this.#open.push(...(area.open ?? []).map(matchPattern));
    if (area.before) this.guards.push(area.before);
  }

  /** Within an area the first match answers; between areas the one with the fewest parameters. */
  find(method: string, path: string): Found | undefined {
    let best: (Found & { route: Route }) | undefined;
    for (const routes of this.#areas) {
      for (const route of routes) {
        const params = route.method === method ? route.match(path) : undefined;
        if (!params) continue;
        if (!best || Object.keys(params).length < Object.keys(best.params).length) {
          best = { params, handler: route.handler, route };
        }
        break;
      }
    }
    return best;
  }

  isOpen(path: string): boolean {
    return this.#open.some((match) => match(path));
  }

  list(): string[] {
    return this.#areas.flatMap((routes) => routes.map(({ method, pattern }) => `${method} ${pattern}`)).sort();
  }
}

/** Every module of the folder whose default export is an area takes part; there is no list to keep. */
export async function loadAreas(folder: string): Promise<Router> {
  const router = new Router();
  const files = readdirSync(folder).filter((file) => file.endsWith('.ts') && !/\.(test|d)\.ts$/.test(file));
  for (const file of files.sort()) {
    let area: Area | undefined;
    try {
      ({ default: area } = await import(/* @vite-ignore */ pathToFileURL(join(folder, file)).href));
    } catch (error) {
      // The other areas still serve while one of them is being worked on.
      console.error(`The area ${file} did not load:`, error);
    }
    if (area?.routes) router.add(area, file);
  }
  return router;
}
