/**
 * Cuts three sensitive parameters out of a query string, and sorts a user agent string into
 * browser, engine, system, device and processor. The rule tables are read from the top and the
 * first match wins, so their order is part of the logic.
 */
const SECRETS = ['resetLinkToken', 'username', 'errorMessage'];

/** The query of the page without what a link may hand to the customer alone. */
export function withoutSecrets(search: string): string {
  const query = new URLSearchParams(search);
  // Returned untouched, since writing the query anew could change its encoding, such as "%20" to
  // "+".
  if (!SECRETS.some((name) => query.has(name))) return search;
  for (const name of SECRETS) query.delete(name);
  return query.size > 0 ? `?${query}` : '';
}

type Rule = [name: string, pattern: RegExp];

/**
 * Chromium-based browsers name Chrome too, so Chrome stands below them.
 */
const browsers: Rule[] = [
  ['Edge', /Edg(?:A|iOS)?\/([\d.]+)/],
  ['Opera', /OPR\/([\d.]+)/],
  ['Samsung Internet', /SamsungBrowser\/([\d.]+)/],
  ['Firefox', /(?:Firefox|FxiOS)\/([\d.]+)/],
  ['Chrome', /(?:Chrome|CriOS)\/([\d.]+)/],
  ['Safari', /Version\/([\d.]+).*Safari/],
];
/**
 * Chrome's agent also holds "AppleWebKit/", so Blink is tried first.
 */
const engines: Rule[] = [
  ['Blink', /Chrome\/([\d.]+)/],
  ['WebKit', /AppleWebKit\/([\d.]+)/],
  ['Gecko', /rv:([\d.]+)\).*Gecko/],
];
/**
 * An iPhone says "like Mac OS X" and Android says "Linux": the narrower names lead.
 */
const systems: Rule[] = [
  ['iOS', /(?:iPhone|CPU) OS ([\d_]+)/],
  ['Android', /Android ([\d.]+)/],
  ['Windows', /Windows NT ([\d.]+)/],
  ['macOS', /Mac OS X ([\d_.]+)/],
  ['Linux', /Linux()/],
];

function match(agent: string, rules: readonly Rule[]) {
  for (const [name, pattern] of rules) {
    // Linux captures an empty version, which still counts as a match; only undefined moves on.
    const version = pattern.exec(agent)?.[1];
    if (version !== undefined) return { name, version: version.replaceAll('_', '.') };
  }
  return {};
}

/** What a browser says about itself, in the parts that the campaign server counts. */
export const describeUserAgent = (agent: string) => ({
  ua: agent,
  browser: match(agent, browsers),
  engine: match(agent, engines),
  os: match(agent, systems),
  device: { type: /iPad|Tablet/.test(agent) ? 'tablet' : /Mobi/.test(agent) ? 'mobile' : undefined },
  cpu: { architecture: /x86_64|x64|Win64/.test(agent) ? 'amd64' : /aarch64|arm64/i.test(agent) ? 'arm64' : undefined },
});
