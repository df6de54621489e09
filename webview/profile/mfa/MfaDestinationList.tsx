/*
 * Draws one titled list of destinations for one-time codes, either e-mail addresses or phone
 * numbers. The type chooses the heading, the text for an empty list, the class name and whether
 * values are formatted as phone numbers. The list keeps no state: a press on the bin hands the
 * destination to onDelete, and the caller decides what follows.
 */
import { Trash2 } from 'lucide-react';
import type { MfaDestination } from '@/api/profile';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { formatPhoneNumber } from '@/ui-kit/format';
import { Icon } from '@/ui-kit/icons/Icon';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { MfaDestinationListType } from './mfaEnrollment';
import { mfaL10n as texts } from './mfaL10n';

const useStyles = makeStyles(({ pxToRem }) => ({
  entry: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', minHeight: pxToRem(44) },
  value: { flex: '1 1 9rem', minWidth: 0 },
}));

interface Props {
  destinations: MfaDestination[];
  type: MfaDestinationListType;
  /**
   * Holds for the whole list: when it is false, no row has a bin.
   */
  isDeleteAllowed: boolean;
  onDelete: (destination: MfaDestination) => void;
}

export function MfaDestinationList({ destinations, type, isDeleteAllowed, onDelete }: Props) {
  const classes = useStyles();
  const isEmail = type === MfaDestinationListType.Email;
  return (
    <div className={`mfa-${type.toLowerCase()}-list`}>
      <Text tag="h3" size="sm" weight="bold">
        {isEmail ? texts.destination.email() : texts.destination.phone()}
      </Text>
      {destinations.map((destination) => {
        // The formatted value is for the eye and the button's label; onDelete still gets the
        // destination as it came.
        const value = isEmail ? destination.value : formatPhoneNumber(destination.value);
        return (
          <div key={destination.id} className={classes.entry}>
            <span className={classes.value}>{value}</span>
            {isDeleteAllowed && (
              <IconButton
                text
                aria-label={`${texts.delete.button()} ${value}`}
                title={texts.delete.button()}
                onClick={() => onDelete(destination)}
              >
                <Icon icon={Trash2} />
              </IconButton>
            )}
          </div>
        );
      })}
      {!destinations.length && <Text tag="p">{isEmail ? texts.noEmails() : texts.noPhones()}</Text>}
    </div>
  );
}
