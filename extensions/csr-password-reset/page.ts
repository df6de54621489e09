/*
 * Provides the page component under the flow's name.
 */
import { providePage } from '../shared/later';
import { CsrPasswordResetPage } from './CsrPasswordResetPage';

providePage('csr-password-reset', CsrPasswordResetPage);
