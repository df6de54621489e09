import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** Longer files start first, as they take longer; the one that walks every page is short and takes longest of all. */
class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const isLongest = ({ moduleId }: TestSpecification) => moduleId.endsWith('/every-page.test.ts');
    const sorted = await super.sort(files);
    return [...sorted.filter(isLongest), ...sorted.filter((file) => !isLongest(file))];
  }
}

export default defineConfig({
  root: fileURLToPath(new URL('..', import.meta.url)),
  resolve: { alias: { '@': fileURLToPath(new URL('../webview', import.meta.url)) } },
  test: {
    environment: 'node',
    include: ['e2e/**/*.test.ts'],
    globalSetup: ['e2e/support/bank.ts'],
    sequence: { sequencer: LongestFirst },
    // Each worker drives a browser of its own, which its files share.
    isolate: false,
    maxWorkers: Math.max(2, Math.floor(availableParallelism() * 0.75)),
    // A busy machine takes its time, also before a page has even asked.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 15_000 } },
    // On a busy machine a browser may stall; the report names every journey that needed its second try.
    retry: 1,
  },
});
