/*
 * Shows a drawer in which the customer picks the destinations for all alerts in one step. The form
 * first fetches the global destinations, starts with those already chosen, and merges the new
 * choice into them for saving. After each attempt the alert list is asked to load again, but only
 * a success brings the notice and closes the drawer.
 */
import { Settings2 } from 'lucide-react';
import { translate } from '@/core/l10n';
import { writeFailureMessage } from '@/core/rest';
import { Link } from '@/ui-kit/buttons/Link';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { schema } from '@/ui-kit/validation';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import {
  chosenIds,
  fetchGlobalDestinations,
  saveGlobalDestinations,
  withChosenIds,
} from '../../state/alertSettingRequests';
import { alertManagementL10n as texts } from '../alertManagementL10n';
import { useAlertManagement } from '../AlertManagementContext';
import { AlertDestinations } from '../properties/AlertDestinations';
import { destinationRule } from '../properties/alertPropertyRules';
import { ToolDrawer } from './ToolDrawer';

/** Chooses at once where all alerts go. */
function ContactPreferencesForm({ done }: { done(): void }) {
  const { triggerListRefetch } = useAlertManagement();
  const isShown = useIsShown();
  const [destinations, { error, isLoading }, reload] = useAsync(fetchGlobalDestinations);
  // A failure is drawn only while no request is running, so a retry shows the placeholder and not
  // the old error.
  if (!destinations) return error && !isLoading ? <LoadFailure error={error} onRetry={reload} /> : <ListPlaceholder />;

  const apply = async (values: { destinations: string[] }) => {
    try {
      // The form knows only the ids, so they are merged into the destinations that were fetched
      // before.
      await saveGlobalDestinations(withChosenIds(destinations, values.destinations));
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, translate(texts.place)) });
      // Leaves the drawer open with the customer's choice still in the form, ready for another
      // attempt.
      return;
    } finally {
      // Runs before the return above takes effect, so the list is loaded again after a failed save
      // as well. The bank may have made the change even though its answer was lost.
      triggerListRefetch();
    }
    notifySuccess(translate(texts.contactPreferencesSuccess));
    // The customer may have left the form while the save was running. The success is still told,
    // but done is then not called.
    if (isShown()) done();
  };
  return (
    <FormContainer
      initialValues={{ destinations: chosenIds(destinations) }}
      validationSchema={schema.object({ destinations: destinationRule(texts.destinationError) })}
      onSubmit={apply}
    >
      <Form className="contact-preferences-form">
        <TypedGuard />
        <AlertDestinations stacked destinations={destinations} primaryEmailNote={translate(texts.primaryEmailNote)} />
        <Text as="p" className="helper-edit-text">
          {translate(texts.contactPreferencesHelperEditProfile)}{' '}
          <Link to="/profile" className="back-to-profile-btn">
            {translate(texts.contactPreferencesEditProfileBtn)}
          </Link>
        </Text>
        <FormActions
          showDivider
          submitClassName="apply-to-all-btn"
          submitLabel={translate(texts.contactPreferencesApplyToAll)}
        />
      </Form>
    </FormContainer>
  );
}

/**
 * Closing by hand and closing after a save both go through done, so the owner of isOpen has one
 * place to react.
 */
export const ContactPreferencesDrawer = ({ isOpen, done }: { isOpen: boolean; done(): void }) => (
  <ToolDrawer
    className="contact-preferences-drawer"
    tool="contact-preferences"
    isOpen={isOpen}
    onClose={done}
    icon={<Settings2 aria-hidden />}
    title={translate(texts.contactPreferencesTitle)}
  >
    <Text as="p">{translate(texts.contactPreferencesDescription)}</Text>
    <ContactPreferencesForm done={done} />
  </ToolDrawer>
);
