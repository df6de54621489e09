/*
 * Shows one stored address under a small heading that follows from the address's own type.
 */
import { AddressType, type ProfileAddress } from '@/api/profile';
import { StaticAddress } from '@/ui-kit/forms/StaticAddress';
import { Text } from '@/ui-kit/text/Text';
import { profileL10n } from '../profileL10n';

const { address: texts } = profileL10n;

interface Props {
  address: ProfileAddress;
  /**
   * Adds the same-address remark after the heading of a mailing address. For any other type it has
   * no effect, and the address is printed in full either way.
   */
  sameAsPhysical?: boolean;
}

export function AddressDisplay({ address, sameAsPhysical }: Props) {
  const isMailing = address.type === AddressType.Mailing;
  return (
    <div>
      <Text size="sm" weight="bold">
        {isMailing ? texts.mailing() : texts.physical()}
      </Text>
      {isMailing && sameAsPhysical && <Text size="sm"> - {texts.sameAs()}</Text>}
      <StaticAddress address={address} className="m-0" />
    </div>
  );
}
