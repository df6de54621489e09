/*
 * Lists a device's nickname, last login and creation as plain attributes, with the two moments cut
 * down to their dates.
 */
import { formatDisplayDateTime } from '@/core/rest';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { devicesL10n } from './devicesL10n';
import type { Device } from './fetchDevices';

/**
 * The pattern is 10 characters long. The cut drops the time cleanly only while the formatted text
 * begins with a date of that width.
 */
const DATE_LENGTH = 'MM/DD/YYYY'.length;
const dateOf = (moment?: string) => formatDisplayDateTime(moment).slice(0, DATE_LENGTH);

export function DeviceDetails({ device: { nickname, lastLoginTimestamp, createdTimestamp } }: { device: Device }) {
  const { label } = devicesL10n;
  return (
    <section className="device-details">
      <AttributeValue name={label.nickname()} value={nickname} />
      <AttributeValue name={label.lastLogin()} value={dateOf(lastLoginTimestamp)} className="last-login-timestamp" />
      <AttributeValue name={label.created()} value={dateOf(createdTimestamp)} className="created-timestamp" />
    </section>
  );
}
