import * as library from 'yup';
import { registerValidators } from './registerValidators';

// Here and not at the start: no form meets the library without the rules, and no other screen loads it.
registerValidators(library);

/** An emptied field holds null, and only `required` objects to that. The prototype is where named rules are added. */
const allowingNull = <Factory extends typeof library.number | typeof library.date>(create: Factory) =>
  Object.assign(() => create().nullable(), { prototype: create.prototype as unknown }) as unknown as Factory;

/** The application's instance of the schema library; forms import it from here only. */
export const schema = { ...library, number: allowingNull(library.number), date: allowingNull(library.date) };
