import queryString from 'query-string';

/**
 * The application's one query encoding: names sorted, everything escaped
 * strictly, a list as its name repeated, null as the bare name, undefined left out.
 */
export const queryStringCodec = queryString;

type QueryScalar = string | number | boolean | null | undefined;
export type QueryParams = Record<string, QueryScalar | readonly QueryScalar[]>;
