import axios from 'axios';
import { dispatch, kit, velto } from '../host-contract';
import { getActiveProfile } from '../shared/pageState';

declare module '@/core/global' {
  interface VeltoGlobal {
    /** Insights are made once while the page lives. */
    generateInsightsCalled?: boolean;
  }
}

/** What the vendor's kit offers. */
interface InsightsKit {
  startWidget(config: object): void;
  handlePServerResponse(answer: unknown, requestId: unknown): void;
}

export const insightsKit = () => (window as unknown as { personetics?: InsightsKit }).personetics;

const PATIENCE = 5000;
const PAUSE = 100;

/** The kit comes with a script of its own, which may be slow, or lost. */
export async function findInsightsKit(): Promise<InsightsKit | undefined> {
  for (let waited = 0; !insightsKit() && waited < PATIENCE; waited += PAUSE) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
  return insightsKit();
}

/** Both only read, however long the bank thinks about it. */
const asReading = { isForNoProfile: true };

export async function generateInsightsOnce(): Promise<void> {
  if (velto.generateInsightsCalled) return;
  velto.generateInsightsCalled = true;
  await axios.post('/v4/personetics/generate-insights', undefined, asReading).catch(() => {});
}

export async function executePersoneticsRequest<Answer>(headers: object, body: object): Promise<Answer | undefined> {
  try {
    const { data } = await axios.post<Answer>('/v4/personetics/execute', body, { ...asReading, headers: { ...headers } });
    return data;
  } catch (error) {
    console.warn('Personetics error: ', (error as Error).message);
    return undefined;
  }
}

export const insightsRequest = (type: 'getNumberOfInsights' | 'getInsights', ctxId: string) => ({
  type,
  protocolVersion: '2.6',
  autoGenerate: false,
  ctxId,
  lang: 'en',
});

/** Gives the number of insights, which also stands on the menu's entry. */
export async function refreshInsightsBadge(): Promise<number> {
  const request = insightsRequest('getNumberOfInsights', 'LandingPageDot');
  const owner = getActiveProfile()?.loginId;
  const answer = await executePersoneticsRequest<{ numberOfInsights?: number }>({}, request);
  const count = answer?.numberOfInsights ?? 0;
  if (owner === getActiveProfile()?.loginId) dispatch(kit.updateNavBadge('insights', count));
  return count;
}

/** Answers the vendor's kit. */
export async function sendPersoneticsRequest(headers: object, body: object, requestId: unknown): Promise<void> {
  await generateInsightsOnce();
  const answer = await executePersoneticsRequest(headers, body);
  try {
    insightsKit()?.handlePServerResponse(answer, requestId);
  } catch (error) {
    insightsKit()?.handlePServerResponse(error, requestId);
  }
}
