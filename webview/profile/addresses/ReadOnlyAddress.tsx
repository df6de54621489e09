/*
 * Renders one address as a list of labelled facts, with nothing to edit. A further line that is
 * empty shows naText, and the country appears only where a label for it is given.
 */
import type { ProfileAddress } from '@/api/profile';
import { formatZipCode } from '@/ui-kit/format';
import { Fact, Facts } from '@/ui-kit/lists/Facts';

interface Props {
  address: ProfileAddress;
  labels: Partial<Record<keyof ProfileAddress, string>>;
  /** Stands where a further line is empty. */
  naText: string;
  addressLines?: number;
  compact?: boolean;
}

export function ReadOnlyAddress({ address, labels, naText, addressLines = 2, compact }: Props) {
  // The first line is counted in addressLines but rendered apart, hence the minus one: 2 gives
  // line2 alone, 4 gives line2 to line4.
  const furtherLines = (['line2', 'line3', 'line4'] as const).slice(0, addressLines - 1);
  return (
    <Facts compact={compact}>
      <Fact label={labels.line1}>{address.line1}</Fact>
      {furtherLines.map((line) => (
        <Fact key={line} label={labels[line]}>
          {address[line] || naText}
        </Fact>
      ))}
      <Fact label={labels.city}>{address.city}</Fact>
      <Fact label={labels.state}>{address.state}</Fact>
      <Fact label={labels.postalCode}>{formatZipCode(address.postalCode)}</Fact>
      {labels.countryCode && <Fact label={labels.countryCode}>{address.countryCode}</Fact>}
    </Facts>
  );
}
