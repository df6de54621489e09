type QueryScalar = string | number | boolean | null | undefined;
export type QueryParams = Record<string, QueryScalar | readonly QueryScalar[]>;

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
};
