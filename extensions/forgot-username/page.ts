/*
 * Offers ForgotUsernamePage under the key 'forgot-username' once it is loaded.
 */
import { providePage } from '../shared/later';
import { ForgotUsernamePage } from './ForgotUsernamePage';

providePage('forgot-username', ForgotUsernamePage);
