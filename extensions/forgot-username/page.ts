import { providePage } from '../recovery/laterPage';
import { ForgotUsernamePage } from './ForgotUsernamePage';

providePage('forgot-username', ForgotUsernamePage);
