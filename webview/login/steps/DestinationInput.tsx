import { PhoneField } from '@/ui-kit/forms/PhoneField';
import { TextField } from '@/ui-kit/forms/TextField';
import { Text } from '@/ui-kit/text/Text';
import type { DestinationKind } from './destinationTexts';

/** On small phones the field opens behind the buttons. */
const showUp = (row: HTMLElement | null) => row?.querySelector('input')?.scrollIntoView({ block: 'nearest' });

export function DestinationInput({ kind }: { kind: DestinationKind }) {
  const field = {
    name: 'destinationValue',
    label: kind.inputLabel,
    placeholder: kind.inputPlaceholder,
    helperText: (
      <Text size="sm" color="grey.dark">
        {kind.inputInfo}
      </Text>
    ),
    required: true,
  };
  return (
    <div ref={showUp} className="row destination-input">
      <div className="col-12 col-md-6">
        {kind.isEmail ? (
          <TextField {...field} type="email" autoComplete="email" maxLength={100} />
        ) : (
          <PhoneField {...field} autoComplete="tel-national" />
        )}
      </div>
      <Text tag="p" size="sm" className="col-12">
        {kind.inputHelp}
      </Text>
    </div>
  );
}
