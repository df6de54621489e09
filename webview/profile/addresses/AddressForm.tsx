/*
 * Lets a customer change the physical and mailing address and saves both in one request. Settings
 * and the stored addresses decide which block is editable, required or hidden, and the validation
 * schema is built from the same flags so that it agrees with what is on screen. On submit, the new
 * values are compared with the starting ones; a real change goes through a guarded request that
 * may show a code dialog, is merged with a fresh copy of the profile, and then updates the
 * caller's addresses and closes the form.
 */
import { useMemo, useState } from 'react';
import { AddressType, type ProfileAddress, type ProfileDetails } from '@/api/profile';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { followLink, type LinkRecord } from '@/core/rest';
import { isEnabled } from '@/core/settings';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifySuccess } from '@/ui-kit/notifications';
import { schema } from '@/ui-kit/validation';
import { FormButtons } from '../FormButtons';
import { fetchOwnProfile } from '../profileApi';
import { profileL10n } from '../profileL10n';
import { tellFailedSave } from '../tellFailedSave';
import { AddressBlock } from './AddressBlock';
import { buildAddresses, isForeign, isPartlyFilled, isSamePlace, keepOthersAddresses, toFormAddress, type AddressFormValues } from './addressRules';
import { addressSettings } from './addressSettings';

const { address: texts } = profileL10n;

export interface AddressFormProps {
  done: () => void;
  /**
   * Link to which the changed addresses are sent; the section offers the form when the profile
   * carries it.
   */
  editAddresses: LinkRecord;
  profileStatusType: ProfileDetails['type'];
  physicalAddress?: ProfileAddress;
  mailingAddress?: ProfileAddress;
  /**
   * Whether the two stored addresses matched on opening. It sets the first state of the box and
   * later serves as the baseline for detecting a change.
   */
  sameAsPhysical: boolean;
  setAddresses: (addresses: ProfileAddress[]) => void;
  reloadProfile: () => void;
}

export function AddressForm(props: AddressFormProps) {
  const { done, editAddresses, profileStatusType, physicalAddress, mailingAddress, sameAsPhysical, setAddresses, reloadProfile } = props;
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.ProfileAddressChange);
  // The raw state of the box. Whether it takes effect is decided below, as the box may not be on
  // offer.
  const [isTicked, setIsTicked] = useState(sameAsPhysical);
  const { canChangePhysical, hasMailing, addressLines, ...settings } = addressSettings();
  // The fields are made for addresses in this country.
  const canChangeMailing = settings.canChangeMailing && !isForeign(mailingAddress);
  // The box needs a changeable mailing address and a physical one to copy, either editable here or
  // already stored. With a fixed physical address that is missing, the box is hidden, and an
  // initial tick counts for nothing.
  const showUseSameAddress = canChangeMailing && (canChangePhysical || Boolean(physicalAddress));
  const isSameAsPhysical = isTicked && showUseSameAddress;
  // Required for a primary profile; for other profile types a setting decides.
  const isPhysicalRequired =
    profileStatusType === 'PRIMARY' || isEnabled('consumerAuthentication.secondary.management.physicalAddressRequired');
  // Taken once when the form opens and kept, since it is the baseline for both validation and
  // change detection. If it followed the props, a refresh behind the drawer would shift what
  // counts as changed.
  const [initial] = useState<AddressFormValues>(() => ({
    physicalAddress: toFormAddress(physicalAddress, AddressType.Physical),
    mailingAddress: toFormAddress(mailingAddress, AddressType.Mailing),
  }));

  // What the customer cannot change here, or has left as the bank holds it, is not held against them.
  const validationSchema = useMemo(() => {
    // Replaces the rules of lines without a field by ones that accept anything, so that a hidden
    // line can't block the save. With 2 address lines, line3 and line4 are both relaxed; with 3,
    // just line4; with 4, neither.
    const hiddenLines = ['line3', 'line4'].slice(Math.max(addressLines - 2, 0)).map((line) => [line, schema.mixed()]);
    // The lazy schema looks at the current value on each validation. An address with a first line
    // that is still the same place as the stored one passes without field rules; as soon as it
    // differs, the full address rules apply.
    const rules = (held: ProfileAddress, addressRequired: boolean) =>
      schema.lazy((address: ProfileAddress) =>
        held.line1 && isSamePlace(held, address)
          ? schema.object()
          : schema
              .object()
              .address(texts.validation(), { additionalLines: true, addressRequired })
              .shape(Object.fromEntries(hiddenLines)),
      );
    // A ticked box hides the mailing fields, so their rules are left out too; otherwise an error
    // there would stop the save with no field to show it.
    return schema.object({
      ...(canChangePhysical && { physicalAddress: rules(initial.physicalAddress, isPhysicalRequired) }),
      ...(canChangeMailing && !isSameAsPhysical && { mailingAddress: rules(initial.mailingAddress, false) }),
    });
  }, [initial, addressLines, canChangePhysical, isPhysicalRequired, canChangeMailing, isSameAsPhysical]);

  const save = async (values: AddressFormValues) => {
    const addresses = buildAddresses(values, { isSameAsPhysical, hasMailing });
    // Built in the same way as the new list, but with the tick as it was on opening. Ticking the
    // box over a different mailing address therefore counts as a change, even when no field was
    // typed in.
    const before = buildAddresses(initial, { isSameAsPhysical: sameAsPhysical && showUseSameAddress, hasMailing });
    // Nothing changed, so the form closes without a request, a code dialog or a success message.
    if (sameValue(addresses, before)) return done();
    try {
      const saved = await send(async (options) => {
        // Read within the guarded call, just before the write, so that the merge starts from the
        // addresses the server holds now and not from those of when the drawer opened. If the
        // answer has no addresses, the opening ones stand in.
        const latest = (await fetchOwnProfile())?.addresses ?? before;
        const body = { addresses: keepOthersAddresses(before, addresses, latest, hasMailing) };
        return followLink<{ addresses: ProfileAddress[] }>(editAddresses, body, options);
      });
      // No result means that nothing was saved; the form stays open with the customer's input and
      // no success is reported.
      if (!saved) return;
      notifySuccess({ message: texts.successMessage() });
      // The caller gets the addresses from the server's answer, not the typed values, before the
      // form closes.
      setAddresses(saved.addresses);
      done();
    } catch (failure) {
      tellFailedSave(failure, reloadProfile);
    }
  };

  return (
    <Card>
      <FormContainer initialValues={initial} validationSchema={validationSchema} onSubmit={save}>
        {({ values }) => (
          <Form className="address-form">
            <TypedGuard />
            <div data-field="">
              <AddressBlock
                name="physical"
                address={values.physicalAddress}
                required={isPhysicalRequired || isPartlyFilled(values.physicalAddress)}
                allowAddressChange={canChangePhysical}
                numOfAddressLines={addressLines}
                showHeader
                showFields
              />
              {hasMailing && (
                <AddressBlock
                  name="mailing"
                  address={values.mailingAddress}
                  required={isPartlyFilled(values.mailingAddress)}
                  allowAddressChange={canChangeMailing}
                  numOfAddressLines={addressLines}
                  showHeader
                  showFields={!isSameAsPhysical}
                  showUseSameAddress={showUseSameAddress}
                  isSameAsPhysical={isTicked}
                  setIsSameAsPhysical={setIsTicked}
                />
              )}
            </div>
            <Divider my={4} />
            <FormButtons />
          </Form>
        )}
      </FormContainer>
      {codeModal}
    </Card>
  );
}
