import { providePage } from '../recovery/laterPage';
import { CsrPasswordResetPage } from './CsrPasswordResetPage';

providePage('csr-password-reset', CsrPasswordResetPage);
