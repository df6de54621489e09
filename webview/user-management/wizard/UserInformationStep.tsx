/*
 * Collects name, login, address and contact data of a user in one form and hands them to the
 * wizard. Outside edit mode the login name is checked twice: early, when its field is left, and
 * again on submit. Names found to be taken go into a set that the validation schema receives, so
 * both checks show their result as an ordinary field error by validating again. Only after the
 * check does submit merge the values into the user and call done.
 */
import { Info } from 'lucide-react';
import { useRef, useState } from 'react';
import type { ProfileAddress } from '@/core/session';
import { PasswordComplexityField, UsernameComplexityField } from '@/login/public';
import { AddressFields } from '@/ui-kit/forms/AddressFields';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState, type FormState } from '@/ui-kit/forms/formState';
import { PhoneField } from '@/ui-kit/forms/PhoneField';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { TextField } from '@/ui-kit/forms/TextField';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError } from '@/ui-kit/notifications';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { PhoneticText } from '@/ui-kit/text/PhoneticText';
import { Text } from '@/ui-kit/text/Text';
import { isLoginIdAvailable } from '../users/userRequests';
import { StepButton } from './StepButton';
import { isForeign, userInformationSchema, userInformationValues, withInformation, type UserInformationValues } from './userInformation';
import { useUserWizard } from './UserWizardContext';
import { userInformationL10n } from './wizardTexts';

const { personalInformation: person, addressInformation: address, contactInformation: contact } = userInformationL10n;

// It is another person's: nothing that the browser knows about this one belongs here.
const plain = { autoComplete: 'off' } as const;
/**
 * Puts the icon beside the text about passwords.
 */
const note = styleClass({ display: 'flex', gap: '0.5rem' });

/** An address abroad has no ZIP code, and no state that we could list. */
function ForeignAddressFields() {
  // Builds one text field from its key in the address, so the value ends up in physicalAddress
  // under that key. Fields are optional unless told otherwise.
  const field = (name: keyof ProfileAddress, label: string, required = false) => (
    <div className="col-12 col-md-6">
      <TextField name={`physicalAddress.${name}`} label={label} maxLength={40} required={required} {...plain} />
    </div>
  );
  // The first line and the city are required, the rest is not, since addresses abroad differ in
  // what they have.
  return (
    <div className="row">
      {field('line1', address.labels.line1, true)}
      {field('line2', address.labels.line2)}
      {field('line3', address.labels.line3)}
      {field('line4', address.labels.line4)}
      {field('city', address.labels.city, true)}
      {field('state', address.region)}
      {field('postalCode', address.foreignPostalCode)}
    </div>
  );
}

interface LoginFieldsProps {
  /** The user name may be somebody's already. */
  onLoginIdLeft(): void;
}

/** What a new user signs in with. */
function LoginFields({ onLoginIdLeft }: LoginFieldsProps) {
  // These fields are also shown for a user who exists already, when the wizard is not in edit
  // mode. Both password fields may then stay empty, and the note speaks of keeping the password.
  const isNew = Boolean(useUserWizard().user.links.createUser);
  return (
    <>
      <div className="row">
        <div className="col-12 col-md-4">
          <UsernameComplexityField
            name="loginId"
            label={person.usernameLabel}
            placeholder={person.usernamePlaceholder}
            required
            onBlur={onLoginIdLeft}
            autoCapitalize="none"
            spellCheck={false}
            {...plain}
          />
        </div>
        <div className="col-12 col-md-4">
          <PasswordComplexityField
            name="password"
            label={person.passwordLabel}
            placeholder={person.passwordPlaceholder}
            required={isNew}
            autoComplete="new-password"
          />
        </div>
        <div className="col-12 col-md-4">
          <TextField
            type="password"
            name="confirmPassword"
            label={person.confirmPasswordLabel}
            placeholder={person.confirmPasswordPlaceholder}
            required={isNew}
            autoComplete="new-password"
          />
        </div>
      </div>
      <div className={note}>
        <Info size="1.25rem" aria-hidden className="flex-shrink-0" />
        {isNew ? (
          <PhoneticText size="sm" phoneticText={person.phoneticPasswordDescription}>
            {person.passwordDescription}
          </PhoneticText>
        ) : (
          <Text size="sm">{person.keepPassword}</Text>
        )}
      </div>
    </>
  );
}

function PersonalSection(props: LoginFieldsProps) {
  // In edit mode the login fields are left out, and submit skips the check of the login name to
  // match.
  const { editMode } = useUserWizard();
  return (
    <section className="personal-information">
      <Heading tag="h3" size="h3" className="mb-2">
        {person.title}
      </Heading>
      <div className="row">
        <div className="col-12 col-md-4">
          <TextField name="firstName" label={person.firstNameLabel} placeholder={person.firstNamePlaceholder} maxLength={40} required {...plain} />
        </div>
        <div className="col-12 col-md-4">
          <TextField name="middleName" label={person.middleNameLabel} placeholder={person.middleNamePlaceholder} maxLength={40} {...plain} />
        </div>
        <div className="col-12 col-md-4">
          <TextField name="lastName" label={person.lastNameLabel} placeholder={person.lastNamePlaceholder} maxLength={40} required {...plain} />
        </div>
      </div>
      {!editMode && <LoginFields {...props} />}
    </section>
  );
}

function AddressSection({ isAbroad }: { isAbroad: boolean }) {
  // Where an address is required the checkbox is missing, so nobody can hide the fields.
  // showPhysicalAddress then has to be true from the start, which is why the starting values are
  // built with the same option.
  const { physicalAddressRequired } = useUserWizard().options;
  // Read from the form and not from the user, so the fields appear as soon as the box is ticked.
  const { showPhysicalAddress } = useFormState<UserInformationValues>().values;
  return (
    <section className="address-information">
      <Heading tag="h3" size="h3" className="mb-2">
        {address.title}
      </Heading>
      {!physicalAddressRequired && <CheckboxField name="showPhysicalAddress" label={address.addressRequiredCheckLabel} />}
      {showPhysicalAddress &&
        (isAbroad ? (
          <ForeignAddressFields />
        ) : (
          <AddressFields name="physicalAddress" addressLines={4} labels={address.labels} placeholders={address.placeholders} required />
        ))}
    </section>
  );
}

function ContactSection() {
  // The same option goes to the validation schema, so the mark at the field and the check agree.
  const { workPhoneRequired } = useUserWizard().options;
  return (
    <section className="contact-information">
      <Heading tag="h3" size="h3" className="mb-2">
        {contact.title}
      </Heading>
      <div className="row">
        <div className="col-12 col-md-6">
          <TextField name="email" type="email" label={contact.emailLabel} placeholder={contact.emailPlaceholder} required {...plain} />
        </div>
        <div className="col-12 col-md-6">
          <PhoneField name="workPhone" label={contact.workPhoneLabel} placeholder={contact.workPhonePlaceholder} required={workPhoneRequired} {...plain} />
        </div>
        <div className="col-12 col-md-6">
          <PhoneField name="homePhone" label={contact.homePhoneLabel} placeholder={contact.homePhonePlaceholder} {...plain} />
        </div>
        <div className="col-12 col-md-6">
          <PhoneField name="mobilePhone" label={contact.mobilePhoneLabel} placeholder={contact.mobilePhonePlaceholder} {...plain} />
        </div>
      </div>
    </section>
  );
}

/**
 * Owns the form and both checks of the login name. The sections below it reach the values through
 * the form they stand in.
 */
export function UserInformationStep() {
  const { user, editMode, options, done } = useUserWizard();
  // One set for as long as the step is shown. Adding to it does not draw anything, so each add is
  // followed by a validation that makes the error visible.
  const [taken] = useState(() => new Set<string>());
  // Gives submit the values as they are now, while its own argument holds those from the moment of
  // the press.
  const form = useRef<FormState<UserInformationValues>>(null);
  const isNew = Boolean(user.links.createUser);
  // Taken from the stored address, not from what is typed, so the kind of address fields does not
  // switch in the middle of editing. Without an address the check runs on an empty one.
  const isAbroad = isForeign(user.physicalAddress ?? {});
  const { workPhoneRequired, physicalAddressRequired } = options;

  /** Tells early; without an answer the question is asked again when the step is left. */
  const checkEarly = async (loginId: string, validateForm: () => Promise<unknown>) => {
    // Nothing is asked for an empty name or the one that the user has already. A failed request
    // counts as available here, so a lost connection shows no error while somebody is still
    // typing.
    if (!loginId || loginId === user.loginId || (await isLoginIdAvailable(loginId).catch(() => true))) return;
    // Has to come before the validation, which looks the name up in this set.
    taken.add(loginId);
    await validateForm();
  };

  // Runs once the values are valid. Returning early keeps the step open with what was typed;
  // reaching done leaves it.
  const submit = async (values: UserInformationValues) => {
    // Asked when it counts, and about the text that counts: answers to earlier ones can't come in between.
    if (!editMode && values.loginId !== user.loginId) {
      try {
        // Answered from the kept answers if the early check got one. If that check failed, nothing
        // was kept, and the server is asked again.
        const isAvailable = await isLoginIdAvailable(values.loginId);
        if (!isAvailable) {
          taken.add(values.loginId);
          // Shows the error at the field. The form may be gone by now, hence the optional call.
          await form.current?.validateForm();
        }
        // Who has typed on meanwhile stays: the next press asks about what stands there then.
        if (!isAvailable || !sameValue(form.current?.values, values)) return;
      } catch (failure) {
        // Unlike the early check, a failure here stops the step, since it is not known whether the
        // name is free.
        notifyError({ message: failure });
        return;
      }
    }
    // Stands outside the try, so a failure of done is not reported as one of the name check. In
    // edit mode, or with an unchanged name, this is reached without a question to the server.
    await done(withInformation(user, values));
  };

  // The same values start the form and go to the schema, which can thereby compare what is typed
  // with what was there before.
  const held = userInformationValues(user, physicalAddressRequired);
  // The early check gets the values of the latest render, so it asks about the name as it stands
  // when the field is left. Its promise is not awaited, and leaving the field never blocks typing
  // elsewhere.
  return (
    <FormContainer<UserInformationValues>
      innerRef={form}
      initialValues={held}
      validationSchema={userInformationSchema({ hasLogin: !editMode, isNew, workPhoneRequired, isAbroad, taken, held })}
      onSubmit={submit}
    >
      {({ values, validateForm }) => (
        <Form {...plain} keepsTyping>
          <PersonalSection onLoginIdLeft={() => void checkEarly(values.loginId, validateForm)} />
          <Divider my={3} />
          <AddressSection isAbroad={isAbroad} />
          <Divider my={3} />
          <ContactSection />
          <StepButton />
        </Form>
      )}
    </FormContainer>
  );
}
