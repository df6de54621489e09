import { providePage } from '../shared/laterPage';
import { CsrPasswordResetPage } from './CsrPasswordResetPage';

providePage('csr-password-reset', CsrPasswordResetPage);
