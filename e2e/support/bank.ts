import type { TestProject } from 'vitest/node';
import { startSandbox } from '../../sandbox/testClient.ts';

declare module 'vitest' {
  interface ProvidedContext {
    bankUrl: string;
    outsideUrl: string;
  }
}

/** One stand-in bank serves all journeys; each browser session has a world of its own. */
export default async function setup(project: TestProject) {
  const bank = await startSandbox({ port: 0 });
  project.provide('bankUrl', bank.url);
  project.provide('outsideUrl', bank.outsideUrl);
  return () => bank.close();
}
