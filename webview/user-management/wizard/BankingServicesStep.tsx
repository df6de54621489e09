/*
 * Shows one select for each banking service and passes the chosen access of the services on to the
 * wizard. The form works on the user's service groups as a nested value, and the selects write
 * into it by position. On submit the groups replace those of the user through withRights, and done
 * leads on. The offered options come from the service as the user holds it, not from what is being
 * chosen, so a held combination can be chosen again after another was tried.
 */
import { translate } from '@/core/l10n';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { InlineUserInfo } from '../users/InlineUserInfo';
import type { SubUserService, SubUserServiceGroup } from '../users/serviceRights';
import { userManagementL10n } from '../userTexts';
import { StepButton } from './StepButton';
import { useUserWizard } from './UserWizardContext';
import { withRights } from './wizardState';
import { bankingServicesL10n as texts } from './wizardTexts';

/**
 * Gives the text for an access value, both for what may be granted and for what is held.
 */
const { serviceAccess } = userManagementL10n.details.bankingServicesSection;

/** What may be granted, and what is held where that is a combination of its own. */
const optionsOf = ({ access: held, availablePermissions }: SubUserService) =>
  [...new Set(['', ...availablePermissions, held])].map((access) => ({ access, label: serviceAccess(access) }));

/**
 * Field names are paths such as userServiceGroups.1.services.0.access, the first service of the
 * second group. They fit because the rows are drawn from the same arrays that the form starts
 * with; sorting or filtering the rows alone would write to the wrong service. The options hold no
 * value twice: with A and B available and B held, B is listed once.
 */
export function BankingServicesStep() {
  // The user stays untouched until submit, so leaving the step drops the choices.
  const { user, done } = useUserWizard();
  return (
    <FormContainer<{ userServiceGroups: SubUserServiceGroup[] }>
      initialValues={{ userServiceGroups: user.serviceGroups }}
      onSubmit={({ userServiceGroups }) => done(withRights(user, { serviceGroups: userServiceGroups }))}
    >
      <Form>
        <TypedGuard />
        <Text as="p">{texts.description}</Text>
        {user.serviceGroups.map((group, groupIndex) => (
          <section key={group.id} className="user-service-group mt-3">
            <Heading tag="h3" size="h3" className="mb-2">
              {translate(group.displayName)}
            </Heading>
            <div className="row">
              {group.services.map((service, index) => (
                <div key={service.id} className="col-12 col-md-4 service-group-service">
                  <SelectField
                    name={`userServiceGroups.${groupIndex}.services.${index}.access`}
                    label={translate(service.displayName)}
                    options={optionsOf(service)}
                    optionLabel="label"
                    fieldValue="access"
                  />
                </div>
              ))}
            </div>
          </section>
        ))}
        <InlineUserInfo>{texts.info}</InlineUserInfo>
        <StepButton />
      </Form>
    </FormContainer>
  );
}
