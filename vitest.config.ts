import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  plugins: [react()],
  resolve: { alias: { '@': fileURLToPath(new URL('./webview', import.meta.url)) } },
  test: {
    environment: 'happy-dom',
    // A quarter cheaper than processes.
    pool: 'threads',
    include: ['{webview,extensions,login-transformer,sandbox,scripts}/**/*.test.{ts,tsx}'],
    setupFiles: ['./webview/testSetup.ts'],
    // A busy machine takes its time.
    testTimeout: 20_000,
    hookTimeout: 60_000,
    restoreMocks: true,
    unstubGlobals: true,
  },
});
