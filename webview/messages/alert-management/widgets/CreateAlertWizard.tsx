/*
 * Leads through adding an alert in two steps, choosing a type and filling in its settings. The
 * step follows from the template alone: without one the choice of types is drawn, with one the
 * details. The template is fetched when the customer goes on from a type, and it supplies the
 * form's first values, its rules and the base of what is saved. Cancelling the details or creating
 * the alert drops the template, which leads back to the choice.
 */
import { useEffect, useState } from 'react';
import type { AlertSetting, CreatableAlertType } from '@/api/alerts';
import { translate } from '@/core/l10n';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Button } from '@/ui-kit/buttons/Button';
import { WizardStepFrame } from '@/ui-kit/flows/WizardStepFrame';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { RadioGroup } from '@/ui-kit/forms/RadioGroup';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { holdLayout } from '@/ui-kit/hooks/useIsMobile';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import {
  fetchAlertTypeMeta,
  fetchCreatableAlertTypes,
  saveAlert,
  toAlertFormValues,
  type AlertFormValues,
} from '../../state/alertSettingRequests';
import { alertTypeText } from '../../state/alertTypeText';
import { useAlertManagement } from '../AlertManagementContext';
import { alertManagementL10n as texts } from '../alertManagementL10n';
import { AlertDestinations } from '../properties/AlertDestinations';
import { AlertProperties } from '../properties/AlertProperties';
import { buildAlertSchema } from '../properties/alertPropertyRules';

const actions = styleClass({ 'display': 'flex', 'gap': '0.5rem', 'marginTop': '1rem', '& > *': { flex: '1 1 0' } });

interface ChosenTypeActionsProps {
  type: CreatableAlertType;
  onCancel(): void;
  /**
   * Gets the template fetched for the type, not the type itself.
   */
  onChosen(template: AlertSetting): void;
}

/** Drawn anew for each type: the answer about a former one comes to nothing. */
function ChosenTypeActions({ type, onCancel, onChosen }: ChosenTypeActionsProps) {
  const isShown = useIsShown();
  const next = async () => {
    try {
      const template = await fetchAlertTypeMeta(type);
      // Asked after the wait, because the customer may have picked another type or cancelled by
      // then. Without the check, a late answer would open the details of a type that is no longer
      // chosen.
      if (isShown()) onChosen(template);
    } catch (failure) {
      notifyError({ message: failure });
    }
  };
  return (
    <div className={`actions ${actions}`}>
      <Button outlined className="cancel-btn" onClick={onCancel}>
        {translate(texts.createAlertCancelBtn)}
      </Button>
      <AsyncButton color="callToAction" className="next-btn" onClick={next}>
        {translate(texts.createAlertNextBtn)}
      </AsyncButton>
    </div>
  );
}

/** Chooses what the bank shall watch. */
function AlertTypeSelectionStep({ onChosen }: { onChosen(template: AlertSetting): void }) {
  const [types, { error, isLoading }, reload] = useAsync(fetchCreatableAlertTypes);
  const [chosen, setChosen] = useState<string>();
  // While a retry is running the old error is passed over, and the placeholder is drawn instead.
  if (!types && error && !isLoading) return <LoadFailure error={error} onRetry={reload} />;
  if (!types) return <ListPlaceholder className="alert-selection-step-loading" />;

  // Before a choice nothing is found, and the buttons stay away; Cancel leads back to this state.
  // Below, the chosen type serves as the key, so that each type gets buttons of its own with
  // nothing left over from the former one.
  const type = types.find(({ alertType }) => alertType === chosen);
  return (
    <div className="alert-selection-step">
      <RadioGroup
        name="alertType"
        aria-label={translate(texts.createAlertDescription)}
        items={types.map(({ alertType }) => ({ value: alertType, label: alertTypeText(alertType) }))}
        selected={chosen}
        onChange={setChosen}
      />
      {type && <ChosenTypeActions key={chosen} type={type} onCancel={() => setChosen(undefined)} onChosen={onChosen} />}
    </div>
  );
}

interface AlertDetailsStepProps {
  template: AlertSetting;
  onCancel(): void;
  onCreated(): void;
}

/** Fills in the new alert. */
function AlertDetailsStep({ template, onCancel, onCreated }: AlertDetailsStepProps) {
  const { endSearch, triggerListRefetch } = useAlertManagement();
  // Another layout would draw the wizard elsewhere, and begin anew.
  useEffect(() => holdLayout(), []);
  const create = async (values: AlertFormValues) => {
    try {
      // The new alert is switched on whatever the template says. The spread makes a copy, so the
      // template stays as it is for a second attempt.
      await saveAlert({ ...template, enabled: true }, values);
    } catch (error) {
      notifyError({ message: writeFailureMessage(error, translate(texts.place)) });
      // Despite the failure the alert may exist. The search is then ended as after a success, but
      // the form stays and no success is claimed.
      if (mayHaveActed(error)) endSearch();
      return;
    } finally {
      // Also after a lost answer: whoever is sent to the list must find the alert there.
      triggerListRefetch();
    }
    // Only a success comes this far, because the catch block returns. The list has already been
    // asked to load again by then.
    endSearch();
    notifySuccess(translate(texts.createSuccess, { alertType: alertTypeText(template.alertType) }));
    // Comes last, since it drops the template and thereby takes this step off the page.
    onCreated();
  };
  return (
    <FormContainer<AlertFormValues>
      initialValues={toAlertFormValues(template)}
      validationSchema={buildAlertSchema(template)}
      onSubmit={create}
    >
      <Form className="alert-details-form alert-details-step">
        <TypedGuard />
        <Text as="p" weight="bold" className="type">
          {alertTypeText(template.alertType)}
        </Text>
        <Text as="p" mb={3}>
          {template.description}
        </Text>
        <AlertProperties stacked alert={template} />
        <AlertDestinations stacked destinations={template.destinations ?? []} />
        <FormActions
          submitLabel={translate(texts.createAlertSubmitBtn)}
          cancelLabel={translate(texts.createAlertCancelBtn)}
          onCancel={onCancel}
        />
      </Form>
    </FormContainer>
  );
}

/** Adds an alert of a kind that the bank offers. */
export function CreateAlertWizard({ onComplete }: { onComplete?(): void }) {
  const isShown = useIsShown();
  const [template, setTemplate] = useState<AlertSetting>();
  // Dropping the template is all it takes. The first step is then mounted anew, so it loads the
  // types again and has none chosen.
  const startAgain = () => setTemplate(undefined);
  return (
    <WizardStepFrame
      className="create-alert-wizard"
      currentStep={template ? 1 : 0}
      label={template ? alertTypeText(template.alertType) : translate(texts.createAlertDescription)}
    >
      {template ? (
        <AlertDetailsStep
          template={template}
          onCancel={startAgain}
          onCreated={() => {
            // Within the page the wizard stays after an alert is created, so it must be back at
            // its first step for the next one.
            startAgain();
            // This asks about the whole wizard, not about the step that has just gone. If the
            // customer left while the alert was being saved, nothing more is closed on their
            // behalf.
            if (isShown()) onComplete?.();
          }}
        />
      ) : (
        <AlertTypeSelectionStep onChosen={setTemplate} />
      )}
    </WizardStepFrame>
  );
}
