import { UserCog } from 'lucide-react';
import { useMemo, useState, type ComponentType } from 'react';
import { dispatch } from '@/core/global';
import { removeGuards, useNavGuard } from '@/core/navigation';
import { writeFailureMessage } from '@/core/rest';
import { formatFullName } from '@/ui-kit/format';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { HorizontalStepper } from '@/ui-kit/flows/HorizontalStepper';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { getActiveApprovalSettings } from '../settings/approvalSettings';
import { fetchNewSubUserTemplate, pingUserManagement, type SubUser } from '../users/userRequests';
import { AccountAccessStep } from './AccountAccessStep';
import { BankingServicesStep } from './BankingServicesStep';
import { EntitlementStep } from './EntitlementStep';
import type { UserWizardProps } from './openUserWizard';
import { UserApprovalsStep } from './UserApprovalsStep';
import { UserInformationStep } from './UserInformationStep';
import { UserWizardContext } from './UserWizardContext';
import { buildUserWizardOptions, buildUserWizardState, goToStep, type UserWizardState, type UserWizardStepId } from './wizardState';
import { userWizardL10n } from './wizardTexts';

const stepComponents: Record<UserWizardStepId, ComponentType> = {
  'user-information': UserInformationStep,
  entitlement: EntitlementStep,
  'account-access': AccountAccessStep,
  'banking-services': BankingServicesStep,
  'user-approvals': UserApprovalsStep,
};

/** The record as it is sent, without the empty texts that its forms add. */
const filledIn = (user: SubUser): unknown => JSON.parse(JSON.stringify(user, (_name, value: unknown) => value || undefined));

async function initUserWizard({ user: given, copyFromUserId }: UserWizardProps): Promise<UserWizardState> {
  const [user, activeApprovalSettings] = await Promise.all([
    given ?? fetchNewSubUserTemplate(copyFromUserId),
    getActiveApprovalSettings(),
  ]);
  const options = buildUserWizardOptions(activeApprovalSettings, user.userEntitlementServiceAvailable);
  return buildUserWizardState({ user, options, activeApprovalSettings, copyFromUserId });
}

export default function UserWizard(props: UserWizardProps) {
  const { onComplete, user: given, isPendingApprovalsView = false, copyFromUserId } = props;
  const [started, { isLoading, error }, reload] = useAsync(() => initUserWizard(props));
  const [current, setState] = useState<UserWizardState>();
  const state = current ?? started;
  // The browser's back button closes the drawer, with all steps that were filled in.
  const [isEdited, setEdited] = useState(false);
  useNavGuard(isEdited, userWizardL10n.leave);

  const value = useMemo(() => {
    if (!state) return undefined;
    const { steps, activeStepId, editMode } = state;
    const next = steps[steps.indexOf(activeStepId) + 1];

    const save = async (user: SubUser) => {
      const { createUser, saveUser } = user.links;
      let saved: SubUser;
      try {
        const asPendingChange = isPendingApprovalsView && Boolean(user.pending?.links?.save);
        saved = await (createUser ? createUser(user) : saveUser!(user, asPendingChange));
      } catch (failure) {
        notifyError({ message: writeFailureMessage(failure, userWizardL10n.place) });
        return;
      }
      // What follows may lead to another page.
      setEdited(false);
      dispatch(removeGuards());
      onComplete(editMode || (isPendingApprovalsView && saved.pending) ? saved : undefined);
      notifySuccess({ message: userWizardL10n.successMessage(Boolean(createUser), Boolean(saved.pending)) });
    };
    return {
      ...state,
      isLastStep: !next,
      setSteps: (changed: UserWizardState['steps']) => setState({ ...state, steps: changed }),
      done: async (user: SubUser) => {
        if (!next) return save(user);
        setState({ ...state, activeStepId: next, user });
        if (!sameValue(filledIn(user), filledIn(state.user))) setEdited(true);
        pingUserManagement();
      },
    };
  }, [state, isPendingApprovalsView, onComplete]);

  const previous = state?.steps[state.steps.indexOf(state.activeStepId) - 1];
  const label = state && userWizardL10n.stepLabel(state.activeStepId);
  const Step = state && stepComponents[state.activeStepId];
  return (
    <>
      <DrawerHeader
        className="user-drawer-header"
        icon={UserCog}
        title={userWizardL10n.title(!given, isPendingApprovalsView, copyFromUserId)}
        titleParams={{ fullUserName: formatFullName(given) }}
        goBack={previous && (() => setState(goToStep(state, previous)))}
      />
      <DrawerContent className="user-drawer-content">
        {!state && isLoading && <ListPlaceholder />}
        {error !== undefined && (
          <LoadFailure title={userWizardL10n.errorTitle} text={userWizardL10n.errorDescription} error={error} onRetry={reload} />
        )}
        {value && Step && (
          <UserWizardContext value={value}>
            <HorizontalStepper
              className="user-wizard-stepper mb-4"
              steps={value.steps}
              activeStep={value.activeStepId}
              activeStepLabel={label}
              activeStepAriaLabel={userWizardL10n.stepperLabel(label!, value.steps.indexOf(value.activeStepId) + 1, value.steps.length)}
              canSelectStepCondition={(id) => value.steps.indexOf(id as UserWizardStepId) < value.steps.indexOf(value.activeStepId)}
              goToStep={(id) => setState(goToStep(value, id as UserWizardStepId))}
              shouldAutoFocus
            />
            <Card className={`user-wizard-step ${value.activeStepId}`}>
              {/* Hears every field of the step in it. */}
              <div onChange={() => setEdited(true)}>
                <Step key={value.activeStepId} />
              </div>
            </Card>
          </UserWizardContext>
        )}
      </DrawerContent>
    </>
  );
}
