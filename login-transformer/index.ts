/*
 * Bundles the two converters into one object and passes another function through.
 */
import { convertChallenge } from './convertChallenge';
import { convertResponse } from './convertResponse';

export { androidMasterToJs } from './androidMasterToJs';
export const APITransformer = { convertChallenge, convertResponse };
