type QueryScalar = string | number | boolean | null | undefined;
export type QueryParams = Record<string, QueryScalar | readonly QueryScalar[]>;

export type ParsedQuery = Record<string, string | null | (string | null)[]>;

const encode = (value: string | number | boolean): string =>
  encodeURIComponent(value).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

/**
 * The application's one query encoding: names sorted, everything escaped
 * strictly, a list as its name repeated, null as the bare name, undefined left out.
 */
export const queryStringCodec = {
  stringify: (params: QueryParams): string =>
    Object.keys(params)
      .sort()
      .flatMap((name) =>
        [params[name]]
          .flat()
          .filter((value) => value !== undefined)
          .map((value) => (value === null ? encode(name) : `${encode(name)}=${encode(value as string)}`)),
      )
      .join('&'),

  /** The way back: a repeated name gives a list, a bare one null. The text may begin with "?". */
  parse: (query: string): ParsedQuery => {
    const found = new Map<string, ParsedQuery[string]>();
    for (const pair of query.replace(/^\?/, '').split('&').filter(Boolean)) {
      const [[name, text] = ['', '']] = new URLSearchParams(pair);
      const value = pair.includes('=') ? text : null;
      const earlier = found.get(name);
      found.set(name, earlier === undefined ? value : [earlier, value].flat());
    }
    return Object.fromEntries(found);
  },
};
