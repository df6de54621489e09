/*
 * Gathers the folders of the libraries whose modules end up in built chunks, and turns them into
 * one text of licence notices. The plugin passes each chunk's module ids to the collector, which
 * keeps each folder once, even across builds that share it. The licence files are read only when
 * the text is asked for, so that has to wait until the builds are done.
 */
import { existsSync, readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

interface Package {
  name: string;
  version: string;
  license?: string;
}

/** The folder of the library that a module belongs to; nothing for the application's own modules. */
function libraryOf(moduleId: string): string | undefined {
  const [file = ''] = moduleId.replace(/^\0/, '').split('?');
  return /^(.*[\\/]node_modules[\\/](?:@[^\\/]+[\\/])?[^\\/]+)[\\/]/.exec(file)?.[1];
}

function noticeOf(folder: string): string {
  const { name, version, license }: Package = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  const files = readdirSync(folder).filter((file) => /^(licen[cs]e|notice|copying)(\.(md|txt))?$/i.test(file));
  if (!license && files.length === 0) throw new Error(`${name} says nowhere under which licence it may be used.`);
  const texts = files.sort().map((file) => readFileSync(join(folder, file), 'utf8').trim());
  return [`${name} ${version}${license ? ` (${license})` : ''}`, ...texts].join('\n\n');
}

/** Collects, over several builds, which libraries went into the built files, and what their licences ask to be passed on. */
export class LicenceNotices {
  private readonly folders = new Set<string>();

  add(moduleIds: string[]): void {
    for (const id of moduleIds) {
      const folder = libraryOf(id);
      if (folder && existsSync(join(folder, 'package.json'))) this.folders.add(folder);
    }
  }

  readonly plugin = (): Plugin => ({
    name: 'licence-notices',
    generateBundle: (_options, bundle) => {
      for (const file of Object.values(bundle)) if (file.type === 'chunk') this.add(file.moduleIds);
    },
  });

  toString(): string {
    const notices = [...this.folders].map(noticeOf).sort();
    const intro = 'This application contains the following libraries, under the licences that stand with each.';
    // Copies of one version in different folders can give equal notices, which the set reduces to
    // one.
    return `${[intro, ...new Set(notices)].join(`\n\n${'-'.repeat(80)}\n\n`)}\n`;
  }
}
