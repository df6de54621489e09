import { registerFlow } from '../recovery/registerFlow';
import { SelfEnrollmentPage } from './SelfEnrollmentPage';

registerFlow('/self-enrollment', SelfEnrollmentPage);
