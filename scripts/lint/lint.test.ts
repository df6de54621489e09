// @vitest-environment node
import { spawnSync } from 'node:child_process';
import { copyFileSync, cpSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, dirname } from 'node:path';
import { expect, test } from 'vitest';

// Each line of a file, and whether the project's own linter settings let it pass.
const files: Record<string, [line: string, passes: boolean][]> = {
  'webview/accounts/components/list/List.tsx': [
    ["import '@/login/steps/DemoHint';", false],
    ["import '@/login/module';", false],
    ["import '../../../login/steps/DemoHint';", false],
    ["import '@/accounts/state/selectors';", false],
    ["export * from '@/a-new-area/transfers/state/selectors';", false],
    ["void import('@/login/steps/DemoHint');", false],
    ["export type A = import('@/login/steps/DemoHint').A;", false],
    ["import 'formik';", false],
    ["import '../../state/selectors';", true],
    ["import '@/login/public';", true],
    ["void import('@/a-new-area/transfers/public');", true],
    ["import '@/shell/AppRoot';", false],
    ["import '@/ui-kit/buttons/Button';", true],
  ],
  'webview/a-new-area/Page.tsx': [
    ["import { history } from '@/core/router';", true],
    ["export const late = async () => { await read(); history.push('/'); };", false],
    ["export const open = async () => { await read(); openDrawer(Page); };", false],
    ["export const looks = async () => { await read(); if (isShown()) history.push('/'); };", true],
    ["export const early = async () => { history.push('/'); await import('./Page'); goBackOr('/'); };", true],
    ["export const pay = <Button onClick={() => void save()} />;", false],
    ["export const pick = <Button onClick={() => void setFieldValue('a', 1)} />;", true],
    ["const press = () => { close(); void save(); }; export const named = <Button onClick={press} />;", false],
    ["export const plain = <AsyncButton onClick={() => save()} onChange={() => void save()} />;", true],
    ["import '@/accounts/state/selectors';", false],
    ["import '@/api/accounts';", true],
  ],
  'webview/core/rest/index.ts': [
    ["import '@/accounts/public';", false],
    ["import '@/ui-kit/text/L10n';", false],
    ["import '../../api/accounts';", false],
    ["import '../store';", true],
  ],
  'webview/ui-kit/text/L10n.tsx': [
    ["import '@/accounts/public';", false],
    ["import '@/shell/AppRoot';", false],
    ["import '@/core/l10n';", true],
  ],
  'webview/shell/App.tsx': [["import '@/accounts/module';", true]],
  'extensions/recovery/Page.tsx': [
    ["import '@/login/steps/DemoHint';", false],
    ["import { sendOrder } from '@/core/orders';", false],
    ["import '../../webview/core/orders';", false],
    ["import { host } from '../host-contract';", true],
    ["import '../shared/later';", true],
  ],
  'extensions/host-contract.ts': [["export { isRefusal } from '@/core/rest/refusals';", true]],
};

// Builds a small project in a temporary folder out of the table above, lints it once under the
// project's own settings, and compares line by line which imports, calls and handlers were
// refused. A new case is one more entry in the table; its position there is all that ties it to
// the linter's answer.
test('an area’s inner files are its own, what reaches beyond its screen after a wait looks first, and a button gets the promise of its press', () => {
  const root = process.cwd();
  const folder = mkdtempSync(join(tmpdir(), 'areas-'));
  try {
    copyFileSync(join(root, '.oxlintrc.json'), join(folder, '.oxlintrc.json'));
    // The rules' sources go along, because the settings have to find them from the new folder just
    // as they do from the root.
    cpSync(join(root, 'scripts/lint'), join(folder, 'scripts/lint'), { recursive: true });
    symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
    for (const [name, lines] of Object.entries(files)) {
      mkdirSync(dirname(join(folder, name)), { recursive: true });
      writeFileSync(join(folder, name), lines.map(([line]) => line).join('\n'));
    }
    // The folder has to be the working directory: the areas rule takes a file's path relative to
    // it and then cuts off "webview/". Refusals are expected here, and spawnSync doesn't throw
    // when the program ends with a failure code, so the printed lines alone decide.
    const { stdout } = spawnSync(join(root, 'node_modules/.bin/oxlint'), ['--format=unix', 'webview', 'extensions'], {
      cwd: folder,
      encoding: 'utf8',
    });
    // Keeps "path:line" for findings of these four rules; what other rules say about such bare
    // snippets doesn't count. The import of 'formik' needs the last name, since the areas rule
    // lets packages through. Two findings on one line make one entry.
    const refused = new Set(
      [...stdout.matchAll(/^(.+?):(\d+):.*(?:house\(areas\)|late\(answers\)|press\(promises\)|no-restricted-imports)/gm)].map(([, name, line]) => `${name}:${line}`),
    );
    for (const [name, lines] of Object.entries(files)) {
      // Takes the shape of the table, so that a mismatch shows the text of the line that was
      // judged differently. In Page.tsx the entry at index 1 is looked up as
      // "webview/a-new-area/Page.tsx:2".
      const found = lines.map(([line], index) => [line, !refused.has(`${name}:${index + 1}`)]);
      expect(found, name).toEqual(lines);
    }
  } finally {
    // Runs after a failed expectation, too. Of node_modules it removes the link, not what the link
    // leads to.
    rmSync(folder, { recursive: true });
  }
});
