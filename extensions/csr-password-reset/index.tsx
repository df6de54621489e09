/*
 * Registers the page component itself, under its path.
 */
import { registerFlow } from '../recovery/registerFlow';
import { CsrPasswordResetPage } from './CsrPasswordResetPage';

registerFlow('/csr-password-reset', CsrPasswordResetPage);
