import * as schema from 'yup';
import { registerValidators } from './registerValidators';

// Here and not at the start: no form meets the library without the rules, and no other screen loads it.
registerValidators(schema);

/** The application's instance of the schema library; forms import it from here only. */
export { schema };
