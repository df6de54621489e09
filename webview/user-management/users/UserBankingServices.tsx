/*
 * Renders the banking services a user may use, read from the user details context. A fully
 * entitled user gets one sentence, as does a user without service groups. Otherwise the sorted
 * groups become sections, with one name and access pair for each service in a group.
 */
import { translate } from '@/core/l10n';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { userManagementL10n } from '../userTexts';
import { sortServiceGroupsForDisplay } from './serviceRights';
import { useUserDetails } from './UserDetailContext';

const texts = userManagementL10n.details.bankingServicesSection;
const row = styleClass({ display: 'flex', flexWrap: 'wrap', gap: '0 1.5rem' });
const cell = styleClass({ flex: '0 1 14rem' });

export function UserBankingServices() {
  const { user } = useUserDetails();
  // Tested before the groups: a fully entitled user with an empty serviceGroups would otherwise be
  // told that there are no services.
  if (user.fullyEntitled) {
    return (
      <Text as="p" className="fully-entitled-services">
        {texts.fullyEntitledUser}
      </Text>
    );
  }
  const groups = sortServiceGroupsForDisplay(user.serviceGroups);
  if (!groups.length) {
    return (
      <Text as="p" className="no-services">
        {texts.noServices}
      </Text>
    );
  }
  // Group names and service names are run through translate here, while the access wording comes
  // from the section's texts.
  return groups.map(({ id, displayName, services }) => (
    <section key={id} className="mb-3">
      <Heading tag="h3" size="h3" className="service-group-name">
        {translate(displayName)}
      </Heading>
      <div className={row}>
        {services.map((service) => (
          <AttributeValue
            key={service.id}
            className={cell}
            multiline
            name={<span className="service-name">{translate(service.displayName)}</span>}
            value={<span className="service-access">{texts.serviceAccess(service.access)}</span>}
          />
        ))}
      </div>
    </section>
  ));
}
