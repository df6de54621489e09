/*
 * Runs on import alone, tying the path '/forgot-username' to ForgotUsernamePage.
 */
import { registerFlow } from '../recovery/registerFlow';
import { ForgotUsernamePage } from './ForgotUsernamePage';

registerFlow('/forgot-username', ForgotUsernamePage);
