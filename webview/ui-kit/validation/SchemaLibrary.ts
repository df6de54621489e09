import type * as schema from 'yup';

/** The schema-validation library; an extension bundle brings an instance of its own. */
export type SchemaLibrary = typeof schema;
