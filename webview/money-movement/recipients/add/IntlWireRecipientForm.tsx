/*
 * Draws the form that adds a recipient of international wires: the recipient, their bank, and an
 * intermediary bank that is either domestic or international. The sections keep no values of their
 * own; each field names a path in the one form state that the container holds. The outermost
 * component gets the routing number lookup once, gives it to the fields through context and to the
 * validation schema as an argument, so both judge a number by the same result. On submit the
 * values pass through toIntlWireRecipient, together with the endpoint type, before they reach
 * save.
 */
import { useContext } from 'react';
import { TransferMethod, type EndpointType } from '@/api/money-movement-values';
import { isValidRoutingNumber } from '@/ui-kit/format';
import { CountryField } from '@/ui-kit/forms/CountryField';
import { CountryFilter } from '@/ui-kit/forms/CountryFilter';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState } from '@/ui-kit/forms/formState';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Text } from '@/ui-kit/text/Text';
import { intlWireRecipientL10n as texts } from '../../texts/intlWireRecipientTexts';
import { AccountNumberField } from '../forms/AccountNumberField';
import { ActivationText } from '../forms/ActivationText';
import { FieldCell, FieldGrid } from '../forms/FieldGrid';
import { RecipientGroupField } from '../forms/RecipientGroupField';
import { RoutingNumberField } from '../forms/RoutingNumberField';
import { SubmitRow } from '../forms/SubmitRow';
import { getRoutingNumberFieldProps, type RoutingNumberFieldRules } from '../routingNumberRules';
import { RtnValidationContext, useRtnValidation } from '../useRoutingNumberLookup';
import {
  emptyIntermediaries,
  emptyIntlWireRecipient,
  IntermediaryType,
  intlWireRecipientSchema,
  toIntlWireRecipient,
  type IntlWireValues,
} from './intlWireRecipient';
import { StepHeading } from './StepHeading';
import type { RecipientSave } from './useRecipientSave';

/**
 * Shared by the routing rules, the account number field and the activation text, so that they
 * cannot disagree about the method.
 */
const METHOD = TransferMethod.IntlWire;

/**
 * Looks up label and placeholder by the same stem, so a field needs one key for both texts.
 */
const namesOf = (stem: string) => ({ label: texts.label(stem), placeholder: texts.placeholder(stem) });

interface FieldProps {
  /**
   * Path in the form's values, dotted for nested ones, such as "intlFiAddress.city".
   */
  name: string;
  /** Of its texts, where that differs from the name. */
  stem?: string;
  /**
   * Left out, no limit is handed to the text field, as for the recipient's account number.
   */
  maxLength?: number;
  /**
   * Concerns the text field alone. The form has a schema of its own as well, so a change here has
   * to be matched against that.
   */
  required?: boolean;
}

/**
 * The stem falls back to the name, so "nickname" finds its texts by itself, while a dotted path
 * needs a stem given.
 */
const Field = ({ name, stem = name, maxLength, required }: FieldProps) => (
  <FieldCell weight={2}>
    <TextField {...{ name, maxLength, required }} {...namesOf(stem)} autoComplete="off" />
  </FieldCell>
);

interface AddressProps {
  /**
   * Prefix of the six paths below it, and therefore has to be a key of the form's values that
   * holds an address.
   */
  name: 'intlRecipientAddress' | 'intlFiAddress';
  /**
   * Keys of texts, not of values. The two differ in places: the text for zip belongs to the value
   * postalCode, and that for country to countryCode.
   */
  stems: { line1: string; line2: string; city: string; state: string; zip: string; country: string };
}

/**
 * Serves both addresses by joining the prefix with fixed endings. With the name "intlFiAddress"
 * and bankStems, the first field writes to "intlFiAddress.line1" and takes its label from
 * "intlFiAddressLine1". State and postal code are optional here, and the country list is narrowed
 * by the IntlWireEnabled filter.
 */
const AddressAbroad = ({ name, stems }: AddressProps) => (
  <>
    <Field name={`${name}.line1`} stem={stems.line1} maxLength={40} required />
    <Field name={`${name}.line2`} stem={stems.line2} maxLength={40} />
    <Field name={`${name}.city`} stem={stems.city} maxLength={32} required />
    <Field name={`${name}.state`} stem={stems.state} maxLength={35} />
    <Field name={`${name}.postalCode`} stem={stems.zip} maxLength={16} />
    <FieldCell weight={2}>
      <CountryField
        name={`${name}.countryCode`}
        {...namesOf(stems.country)}
        filterBy={CountryFilter.IntlWireEnabled}
        required
      />
    </FieldCell>
  </>
);

/**
 * Text keys of the recipient's address. They carry no prefix, unlike those of the bank, which lets
 * the two addresses on the same form have different labels.
 */
const recipientStems = {
  line1: 'addressLine1',
  line2: 'addressLine2',
  city: 'city',
  state: 'state',
  zip: 'zip',
  country: 'country',
};
const bankStems = {
  line1: 'intlFiAddressLine1',
  line2: 'intlFiAddressLine2',
  city: 'intlFiCity',
  state: 'intlFiState',
  zip: 'intlFiZip',
  country: 'intlFiCountry',
};

const SectionTitle = ({ children }: { children: string }) => (
  <Text tag="h3" size="lg" weight="bold" className="form-field-section-title" mt={3} mb={3}>
    {children}
  </Text>
);

const IntlRecipientInfoSection = () => (
  <>
    <SectionTitle>{texts.recipientInfoHeading}</SectionTitle>
    <FieldGrid>
      <Field name="name" maxLength={32} required />
      <Field name="nickname" maxLength={30} />
      <AddressAbroad name="intlRecipientAddress" stems={recipientStems} />
      <Field name="accountNumber" required />
    </FieldGrid>
  </>
);

const IntlBankInfoSection = () => (
  <>
    <SectionTitle>{texts.recipientBankInfoHeading}</SectionTitle>
    <FieldGrid>
      <Field name="intlFiName" maxLength={35} required />
      <Field name="intlFiCode" maxLength={11} required />
      <Field name="secondaryAccountNumber" />
      {/* The address starts a row of its own. */}
      <FieldCell weight={2} />
      <AddressAbroad name="intlFiAddress" stems={bankStems} />
    </FieldGrid>
  </>
);

/**
 * Asks for the intermediary's routing and account numbers, and for its name only where the
 * conditions below hold. The name field sits in the right column of the routing number field and
 * writes to the same value that field is given as fiFieldName.
 */
function DomesticBank({ rtnValidationEnabled }: RoutingNumberFieldRules) {
  const { intermediaryDomesticRoutingNumber: number } = useFormState<IntlWireValues>().values;
  // Only an explicit false counts as unknown. A number with no lookup result yet is undefined,
  // which passes here, so the name field does not wait for a lookup.
  const isKnown = useContext(RtnValidationContext).rtnValues.intermediaryDomesticRoutingNumber !== false;
  // All three conditions are needed. With routing validation on, the name is not asked for at all;
  // with it off, the field appears once the number is valid in form and goes again if the number
  // is edited into an invalid one or its lookup result becomes false.
  const asksForName = !rtnValidationEnabled && isKnown && isValidRoutingNumber(number);
  return (
    <>
      <FieldCell>
        <RoutingNumberField
          name="intermediaryDomesticRoutingNumber"
          fiFieldName="intermediaryDomesticFiName"
          fiAddressFieldName="intermediaryDomesticFiAddress"
          {...namesOf('intermediaryDomesticRoutingNumber')}
          required={false}
          rtnValidationEnabled={rtnValidationEnabled}
          rightColumn={
            asksForName && (
              <TextField
                name="intermediaryDomesticFiName"
                {...namesOf('intermediaryDomesticFiName')}
                maxLength={128}
                required
              />
            )
          }
        />
      </FieldCell>
      <FieldCell weight={2}>
        <AccountNumberField
          name="intermediaryDomesticAccountNumber"
          label={texts.label('intermediaryDomesticAccountNumber')}
          placeholder={texts.label('intermediaryDomesticAccountNumber')}
          transferMethod={METHOD}
        />
      </FieldCell>
    </>
  );
}

/**
 * Takes the routing rules as its whole props, and spreads them on to the domestic fields
 * unchanged.
 */
function IntermediaryBankSection(routing: RoutingNumberFieldRules) {
  const { values, setFieldValue, setFieldTouched } = useFormState<IntlWireValues>();
  const { Domestic, International } = IntermediaryType;
  // Any value other than Domestic shows the international fields.
  const isDomestic = values.intermediaryType === Domestic;
  return (
    <>
      <SectionTitle>{texts.intermediaryLabel}</SectionTitle>
      <RadioGroupField
        name="intermediaryType"
        label={texts.intermediaryDescription}
        inline
        items={[
          { value: Domestic, label: texts.intermediaryDomesticOption },
          { value: International, label: texts.intermediaryIntlOption },
        ]}
        onChange={(chosen) => {
          // Resets the fields of the type that was not chosen: picking Domestic walks through the
          // empty International values, and the reverse. Without this, what was typed there would
          // stay in the form state, out of sight, and be handed on at submit.
          for (const [name, value] of Object.entries(emptyIntermediaries[chosen === Domestic ? International : Domestic])) {
            // The touched mark is dropped along with the value, so a field that returns after
            // another switch starts as if it had not been visited.
            void setFieldTouched(name, false, false);
            void setFieldValue(name, value);
          }
        }}
      />
      <FieldGrid>
        {isDomestic ? (
          <DomesticBank {...routing} />
        ) : (
          <>
            <Field name="intermediaryIntlFiName" maxLength={35} />
            <Field name="intermediaryIntlFiCode" maxLength={11} />
            <Field name="intermediaryIntlAccountNumber" />
          </>
        )}
      </FieldGrid>
    </>
  );
}

/** Who gets wires abroad, their bank, and the bank in between, if there is one. */
export function IntlWireRecipientForm({ type, save }: { type: EndpointType; save: RecipientSave['saveNewRecipient'] }) {
  // Called above the provider because this component needs the result too, for the schema; a
  // second call further down would not be the one shared here.
  const rtnValidation = useRtnValidation();
  const routing = getRoutingNumberFieldProps(METHOD, type);
  // Goes into the schema, which is built again on each render and so follows the latest lookup
  // result.
  const isKnown = rtnValidation.rtnValues.intermediaryDomesticRoutingNumber;
  return (
    <RtnValidationContext value={rtnValidation}>
      <FormContainer
        initialValues={emptyIntlWireRecipient}
        validationSchema={intlWireRecipientSchema(isKnown, routing.rtnValidationEnabled)}
        onSubmit={(values) => save(toIntlWireRecipient(values, type))}
      >
        <div className="add-intl-wire-recipient">
          <Form className="intl-wire-recipient-form" autoComplete="off">
            <TypedGuard />
            <StepHeading className="form-title" title={texts.formHeading} />
            <IntlRecipientInfoSection />
            <IntlBankInfoSection />
            <IntermediaryBankSection {...routing} />
            <FieldGrid>
              <RecipientGroupField />
            </FieldGrid>
            <ActivationText transferMethod={METHOD} endpointType={type} />
            <SubmitRow text={texts.save} />
          </Form>
        </div>
      </FormContainer>
    </RtnValidationContext>
  );
}
