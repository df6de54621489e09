/*
 * Shows one of a customer's two addresses inside the address form, either as editable fields or as
 * plain text. The block keeps no state: the form passes the address, the permissions and the tick
 * of the same-address box, and gets changes of the box back through a callback. Edits to the
 * fields go to the form through their field name.
 */
import type { ProfileAddress } from '@/api/profile';
import { AddressFields, type AddressFieldsProps } from '@/ui-kit/forms/AddressFields';
import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { profileL10n } from '../profileL10n';
import { ReadOnlyAddress } from './ReadOnlyAddress';

const { address: texts } = profileL10n;

const useStyles = makeStyles(({ spacing }) => ({
  header: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: spacing(0, 2), minHeight: 44 },
}));

interface Props {
  /**
   * Also builds the field name: 'mailing' becomes mailingAddress, which has to match the key in
   * the form's values. It picks the heading and the CSS class as well.
   */
  name: 'physical' | 'mailing';
  address: ProfileAddress;
  required?: boolean;
  showHeader?: boolean;
  /**
   * Matters for an editable address alone; a read-only one is shown regardless of it.
   */
  showFields?: boolean;
  allowAddressChange?: boolean;
  /**
   * Kept between 2 and 4 for the editable fields, so 1 gives 2 and 6 gives 4. The read-only
   * address receives the number as it is.
   */
  numOfAddressLines: number;
  showUseSameAddress?: boolean;
  isSameAsPhysical?: boolean;
  /**
   * Optional, so a tick without a handler does nothing. The box shows what the parent passes back
   * as isSameAsPhysical.
   */
  setIsSameAsPhysical?: (isSame: boolean) => void;
}

export function AddressBlock(props: Props) {
  const { name, address, required, showHeader, showFields, allowAddressChange, numOfAddressLines } = props;
  const { showUseSameAddress, isSameAsPhysical, setIsSameAsPhysical } = props;
  const classes = useStyles();
  const labels = texts.labels();
  return (
    <div className={`${name}-address-block`}>
      {showHeader && (
        <div className={classes.header}>
          <Text tag="h2" size="h3" weight="bold">
            {texts[name]()}
          </Text>
          {showUseSameAddress && (
            <Checkbox
              id="sameAsPhysicalAddress"
              label={`- ${texts.sameAs()}`}
              labelPlacement="left"
              checked={isSameAsPhysical}
              onChange={(_event, checked) => setIsSameAsPhysical?.(checked)}
            />
          )}
        </div>
      )}
      {allowAddressChange ? (
        showFields && (
          <AddressFields
            name={`${name}Address`}
            labels={labels}
            placeholders={labels}
            required={required}
            addressLines={Math.min(Math.max(numOfAddressLines, 2), 4) as AddressFieldsProps['addressLines']}
            countryCode
          />
        )
      ) : (
        <ReadOnlyAddress address={address} labels={labels} naText={texts.na()} addressLines={numOfAddressLines} />
      )}
    </div>
  );
}
