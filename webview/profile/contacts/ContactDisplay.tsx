/*
 * Shows one contact for reading: its label, its value and the marks that apply to it.
 */
import { ContactType, type ProfileContact } from '@/api/profile';
import { formatPhoneNumber } from '@/ui-kit/format';
import { Text } from '@/ui-kit/text/Text';
import { profileL10n } from '../profileL10n';
import { contactSettings } from './contactSettings';

const { contacts: texts } = profileL10n;

export function ContactDisplay({ contact }: { contact: ProfileContact }) {
  const { type, subType, value, verified, outOfBand } = contact;
  const { showsCodeMark, isOOBEnabled } = contactSettings();
  // A mark needs both the contact's own flag and the setting. One that fails stays here as a falsy
  // value and is filtered out before the join, so a single mark gets no dash.
  const marks = [verified && showsCodeMark && texts.mfaEnrolled(), outOfBand && isOOBEnabled && texts.outOfBand()];
  return (
    <div className="profile-contact">
      <Text tag="div" size="sm" weight="bold">
        {texts.label(type, subType)}
      </Text>
      <div>{type === ContactType.Phone ? formatPhoneNumber(value) : value}</div>
      <Text size="sm">{marks.filter(Boolean).join(' - ')}</Text>
    </div>
  );
}
