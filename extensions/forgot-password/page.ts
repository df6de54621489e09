import { providePage } from '../shared/laterPage';
import { ForgotPasswordPage } from './ForgotPasswordPage';

providePage('forgot-password', ForgotPasswordPage);
