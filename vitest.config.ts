import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  plugins: [react()],
  resolve: {
    alias: {
      '@': fileURLToPath(new URL('./webview', import.meta.url)),
      // As in a browser; the form for Node brings what only servers need.
      axios: fileURLToPath(new URL('./node_modules/axios/dist/esm/axios.js', import.meta.url)),
    },
  },
  test: {
    environment: 'happy-dom',
    // Each file gets a page and modules of its own in a thread that is already there: half the cost of a new one.
    pool: 'vmThreads',
    // A single thread would run them all in one page.
    maxWorkers: Math.max(2, availableParallelism() - 1),
    include: ['{webview,extensions,login-transformer,sandbox,scripts}/**/*.test.{ts,tsx}'],
    setupFiles: ['./webview/testSetup.ts'],
    // A busy machine takes its time.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    restoreMocks: true,
    unstubGlobals: true,
  },
});
