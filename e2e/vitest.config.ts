import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  root: fileURLToPath(new URL('..', import.meta.url)),
  resolve: { alias: { '@': fileURLToPath(new URL('../webview', import.meta.url)) } },
  test: {
    environment: 'node',
    include: ['e2e/**/*.test.ts'],
    globalSetup: ['e2e/support/bank.ts'],
    // Each worker drives a browser of its own.
    maxWorkers: Math.max(2, Math.floor(availableParallelism() * 0.75)),
    testTimeout: 30_000,
    hookTimeout: 30_000,
    // On a busy machine a browser may stall; the report names every journey that needed its second try.
    retry: 1,
  },
});
