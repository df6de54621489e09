import { providePage } from '../recovery/laterPage';
import { ForgotPasswordPage } from './ForgotPasswordPage';

providePage('forgot-password', ForgotPasswordPage);
