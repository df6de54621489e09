import { Check } from 'lucide-react';
import { useContext, useEffect, useEffectEvent, useState, type ComponentProps, type KeyboardEvent, type ReactNode } from 'react';
import type { PostalAddress } from '@/api/money-movement';
import { getIn, useFormState } from '@/ui-kit/forms/formState';
import { NumberField } from '@/ui-kit/forms/NumberField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { StaticAddress } from '@/ui-kit/forms/StaticAddress';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import {
  callsForFlip,
  getChangeProviderModalTexts,
  stripFiName,
  type RoutingNumberFieldRules,
} from '../routingNumberRules';
import { RtnValidationContext, useRoutingNumberLookup } from '../useRoutingNumberLookup';
import { FieldCell, FieldGrid } from './FieldGrid';
import { RoutingAddressPicker } from './RoutingAddressPicker';

const texts = addRecipientL10n;

interface RoutingNumberFieldProps
  extends Partial<RoutingNumberFieldRules>, Omit<ComponentProps<typeof NumberField>, 'name' | 'disabled'> {
  name?: string;
  /** Where the bank's name and the chosen branch go. */
  fiFieldName?: string;
  fiAddressFieldName?: string;
  institutionInfoText?: string;
  institutionInfoLabel?: string;
  /** Stands beside the number. */
  rightColumn?: ReactNode;
}

const useStyles = makeStyles(({ palette }) => ({
  number: { position: 'relative' },
  mark: { position: 'absolute', top: 0, right: 0, color: palette.callToAction.main },
}));

/** While the bank is looked up, a spinner stands beside the label, then a check mark. */
const LookupMark = ({ isLookingUp }: { isLookingUp: boolean }) => (
  <span className={useStyles().mark}>
    {isLookingUp ? <CircularProgress size={20} /> : <Check size="1.25rem" aria-hidden />}
  </span>
);

function RoutingNumberInput({
  name = 'routingNumber',
  fiFieldName = 'fiName',
  fiAddressFieldName = 'fiAddress',
  rtnValidationEnabled = false,
  items: _items,
  flipProps,
  institutionInfoText = texts.forms.fiNameConfirm,
  institutionInfoLabel = texts.forms.fiName,
  rightColumn,
  ...props
}: RoutingNumberFieldProps) {
  const classes = useStyles();
  const { values, setFieldValue, setFieldTouched, validateForm } = useFormState<Record<string, any>>();
  const isKnown = useContext(RtnValidationContext).rtnValues[name];
  const [isPickerOpen, setPickerOpen] = useState(false);
  const [isFlipOpen, setFlipOpen] = useState(false);
  const { institution, isLookingUp, lookUp } = useRoutingNumberLookup(name, (found) => {
    void setFieldValue(fiFieldName, stripFiName(found?.fiName ?? ''));
    setPickerOpen(Boolean(found?.links?.addresses));
  });
  const number = String(getIn(values, name) ?? '');
  const fiName = String(getIn(values, fiFieldName) ?? '');
  const address = getIn(values, fiAddressFieldName) as PostalAddress | undefined;

  // The rules read what the lookup has found.
  const checkAgain = useEffectEvent(() => void validateForm());
  useEffect(() => {
    if (isKnown !== undefined) checkAgain();
  }, [isKnown]);

  // After a change to another form, the number is there and its bank is not.
  const findMissingBank = useEffectEvent(() => {
    if (rtnValidationEnabled && number && !fiName) void lookUp(number);
  });
  useEffect(() => findMissingBank(), []);

  /** Opens the question whether the recipient banks here, or elsewhere. */
  const askForFlip = (): boolean => {
    const isOther = Boolean(flipProps) && callsForFlip(number, flipProps!);
    if (isOther) setFlipOpen(true);
    return isOther;
  };

  const handleChange = (typed: string) => {
    if (typed === number) return;
    // The bank of the former number must not be saved with this one. What is absent would stay as it was.
    if (address) void setFieldValue(fiAddressFieldName, null);
    if (!rtnValidationEnabled) return;
    if (fiName) void setFieldValue(fiFieldName, '');
    void lookUp(typed);
  };

  return (
    <>
      <FieldGrid>
        <FieldCell weight={2}>
          <div className={classes.number}>
            <NumberField
              label={texts.forms.routingNumber}
              required
              maxLength={9}
              {...props}
              name={name}
              onChange={({ target }) => handleChange(target.value)}
              onBlur={() => {
                if (rtnValidationEnabled && !fiName) void lookUp(number);
                // At once: the question takes the press that has left the field, which may be on "Save".
                askForFlip();
              }}
              onKeyDown={(event: KeyboardEvent) => {
                if (event.key === 'Enter' && askForFlip()) event.preventDefault();
              }}
            />
            {(isLookingUp || institution) && <LookupMark isLookingUp={isLookingUp} />}
          </div>
        </FieldCell>
        <FieldCell weight={2}>
          {rightColumn}
          {rtnValidationEnabled && fiName && (
            <div className="institution-info mb-3" role="status">
              <Text tag="p" mb={1}>
                {institutionInfoText}
              </Text>
              <Text tag="p" weight="bold" mb={0}>
                {institutionInfoLabel}: {stripFiName(fiName)}
              </Text>
              {address && <StaticAddress address={address} className="mb-0" />}
            </div>
          )}
        </FieldCell>
      </FieldGrid>
      {institution && isPickerOpen && (
        <RoutingAddressPicker
          institution={institution}
          onPicked={(picked) => {
            if (picked) void setFieldValue(fiAddressFieldName, picked);
            setPickerOpen(false);
          }}
        />
      )}
      {flipProps && (
        <ConfirmModal
          {...getChangeProviderModalTexts(flipProps)}
          isOpen={isFlipOpen}
          allowClose={false}
          onClose={() => setFlipOpen(false)}
          confirmText={texts.changeProviderModal.confirmButtonText}
          onConfirm={() => {
            setFlipOpen(false);
            flipProps.changeRecipientForm(flipProps.to, values);
          }}
          cancelText={texts.changeProviderModal.cancelButtonText}
          onCancel={() => {
            setFlipOpen(false);
            handleChange('');
            void setFieldTouched(name, false, false);
            void setFieldValue(name, '');
          }}
        />
      )}
    </>
  );
}

/** Takes a bank's routing number, finds the bank, and notices who banks here. */
export function RoutingNumberField(props: RoutingNumberFieldProps) {
  const { name = 'routingNumber', items = [], flipProps, disabled, label = texts.forms.routingNumber } = props;
  if (flipProps || !items.length) return <RoutingNumberInput {...props} />;
  return (
    <FieldGrid>
      <FieldCell weight={2}>
        <SelectField<string> {...{ name, label, disabled }} options={items} required={!disabled} />
      </FieldCell>
    </FieldGrid>
  );
}
