import { providePage } from '../shared/laterPage';
import { ForgotUsernamePage } from './ForgotUsernamePage';

providePage('forgot-username', ForgotUsernamePage);
