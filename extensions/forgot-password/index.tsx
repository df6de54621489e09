/*
 * Registers the page for its path when this module loads.
 */
import { registerFlow } from '../recovery/registerFlow';
import { ForgotPasswordPage } from './ForgotPasswordPage';

registerFlow('/forgot-password', ForgotPasswordPage);
