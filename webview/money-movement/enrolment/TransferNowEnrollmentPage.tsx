/*
 * Shows the customer's data and the terms of this enrolment, and sends it on a click. Success in
 * the disclosure view sets the flag that unlocks the button, and the button hands the request to
 * `submitEnrollment`, which reports the outcome and may leave the page.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { DisclosureService, DisclosureView } from '@/consent/public';
import { getActiveProfile } from '@/core/session';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { enrollInTransferNow } from '../services/payeeServices';
import { EnrollmentFrame } from './EnrollmentFrame';
import { EnrollmentType, getContact } from './enrollmentRules';
import { transferNowEnrollL10n as texts } from './enrollmentTexts';
import { EnrollmentUserInfo } from './EnrollmentUserInfo';
import { submitEnrollment } from './submitEnrollment';

const type = EnrollmentType.TransferNow;
/** The partner takes every account of the customer's. */
const ALL_ACCOUNTS = 'INTERNAL:0';

export default function TransferNowEnrollmentPage() {
  // May be undefined: the user info is then left out, and `getContact` yields empty texts.
  const profile = useSelector(getActiveProfile);
  // Nothing here sets it back, so the button stays unlocked until the page is mounted anew.
  const [hasTerms, setHasTerms] = useState(false);
  // The request goes in as a function, because `submitEnrollment` notes the current path and
  // profile before it sends anything.
  const enroll = () =>
    submitEnrollment(() => enrollInTransferNow({ ...getContact(profile), preferredEndpointId: ALL_ACCOUNTS }), type);
  return (
    <EnrollmentFrame type={type} title={texts.title} profile={profile} className="transfer-now-enrollment">
      <div className="transfer-now-enroll">
        <Text tag="p" weight="bold">
          {texts.subtitle}
        </Text>
        <Divider color="primary" my={3} />
        {profile && <EnrollmentUserInfo profile={profile} type={type} />}
        <DisclosureView service={DisclosureService.TRANSFERNOW_ENROLLMENT} onSuccess={() => setHasTerms(true)} />
        <AsyncButton block color="callToAction" className="mt-4" disabled={!hasTerms} onClick={enroll}>
          {texts.saveButton}
        </AsyncButton>
      </div>
    </EnrollmentFrame>
  );
}
