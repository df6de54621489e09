import { IdpFactorType, type IdpFactor } from '@/api/profile';
import { formatPhoneNumber } from '@/ui-kit/format';

const US_PHONE = /^(.{10}|1.{10}|\+1.{10})$/;

/** A provider may also show a phone masked, or one of another country: those stay as they are. */
export const formatFactorValue = ({ type, value = '' }: Pick<IdpFactor, 'type' | 'value'>): string =>
  type !== IdpFactorType.Email && US_PHONE.test(value) ? formatPhoneNumber(value) : value;
