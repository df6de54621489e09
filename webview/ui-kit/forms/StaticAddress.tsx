/*
 * Prints an address as one paragraph: the filled address lines, each followed by a break, then
 * city, state, postal code and country joined by commas. Empty parts are dropped first, so they
 * leave neither a blank line nor a stray comma.
 */
import { Fragment } from 'react';
import { formatZipCode } from '@/ui-kit/format';
import { cx } from '@/ui-kit/style';
import type { Address } from './AddressFields';

interface StaticAddressProps {
  address: Address;
  className?: string;
}

export function StaticAddress({ address, className }: StaticAddressProps) {
  const { line1, line2, line3, line4, city, state, postalCode, countryCode } = address;
  const lines = [line1, line2, line3, line4].filter(Boolean);
  return (
    <p className={cx('static-address', className)}>
      {lines.map((line, index) => (
        <Fragment key={index}>
          {line}
          <br />
        </Fragment>
      ))}
      {[city, state, formatZipCode(postalCode ?? ''), countryCode].filter(Boolean).join(', ')}
    </p>
  );
}
