import { addNavGuard } from '../host-contract';
import { enrollmentTexts } from '../recovery/recoveryText';

/** True while leaving the page would lose what was entered. */
let selfEnrollmentGuardActive = false;

export function guardEnrollment(): void {
  selfEnrollmentGuardActive = true;
  addNavGuard({ ...enrollmentTexts.navGuard, preventNavigation: () => selfEnrollmentGuardActive });
}

export function releaseEnrollment(): void {
  selfEnrollmentGuardActive = false;
}
