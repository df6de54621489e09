import { providePage } from '../shared/laterPage';
import { SelfEnrollmentPage } from './SelfEnrollmentPage';

providePage('self-enrollment', SelfEnrollmentPage);
