import { providePage } from '../recovery/laterPage';
import { SelfEnrollmentPage } from './SelfEnrollmentPage';

providePage('self-enrollment', SelfEnrollmentPage);
