import { getWebGLContext, hashComponents, loadSources, sources, type UnknownComponents } from '@fingerprintjs/fingerprintjs';

/** How long, in milliseconds, the page may have to wait behind one piece of the work. */
const PIECE = 10;

/** The customer waits for this work too: it lets the page draw and answer in between, and goes on at once. */
const letPageWork = () =>
  new Promise<unknown>((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = resolve;
    port2.postMessage(undefined);
  });

const TIME_IS_UP = new Error('This goes on when the page has had its turn.');

type Cache = Parameters<typeof getWebGLContext>[0];

/** Hundreds of questions to the graphics system make one feature: it gives up when its time is up, and begins anew with what it knows. */
function rememberAnswers(context: object, isTimeUp: () => boolean): object {
  const known = new Map<string, unknown>();
  return new Proxy(context, {
    get(target, name) {
      const member: unknown = Reflect.get(target, name);
      if (typeof member !== 'function') return member;
      return (...values: unknown[]) => {
        const question = [String(name), ...values].join();
        if (!known.has(question)) {
          if (isTimeUp()) throw TIME_IS_UP;
          known.set(question, member.apply(target, values));
        }
        return known.get(question);
      };
    },
  });
}

/**
 * The library's own value. It would compute it in one go, and a slow phone could draw nothing for half a second;
 * here the page's own work goes first, between one feature and the next.
 */
export async function computeFingerprint(): Promise<string> {
  const components: UnknownComponents = {};
  const options: { cache: Cache; debug?: boolean } = { cache: {} };
  let begin: number;
  const isTimeUp = () => performance.now() - begin > PIECE;
  for (const [name, source] of Object.entries(sources)) {
    do {
      await letPageWork();
      begin = performance.now();
      if (name.startsWith('webGl') && !options.cache.webgl) {
        const context = getWebGLContext(options.cache);
        if (context) options.cache.webgl = { context: rememberAnswers(context, isTimeUp) as typeof context };
      }
      Object.assign(components, await loadSources({ [name]: source }, options, [])());
    } while (components[name] && 'error' in components[name] && components[name].error === TIME_IS_UP);
  }
  await letPageWork();
  return hashComponents(components);
}
