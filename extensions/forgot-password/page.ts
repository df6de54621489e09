/*
 * Provides the page under its name when this module loads.
 */
import { providePage } from '../shared/later';
import { ForgotPasswordPage } from './ForgotPasswordPage';

providePage('forgot-password', ForgotPasswordPage);
