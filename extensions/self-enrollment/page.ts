/*
 * Hands the enrollment screen over under the name its later page asks for.
 */
import { providePage } from '../shared/later';
import { SelfEnrollmentPage } from './SelfEnrollmentPage';

providePage('self-enrollment', SelfEnrollmentPage);
