/*
 * Loads one user record and leads it through an ordered list of steps until the last one saves it.
 * The loaded state holds until the first change puts a local copy in its place. The context value
 * is derived from whichever holds, and offers the record to the current step together with done,
 * which stores it and moves on, or saves it when no step follows. While a save runs, going back
 * and choosing a step are blocked. A failed save leaves the wizard where it is; a successful one
 * reports to onComplete.
 */
import { UserCog } from 'lucide-react';
import { useMemo, useState, type ComponentType } from 'react';
import { dispatch } from '@/core/global';
import { removeGuards } from '@/core/navigation';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { HorizontalStepper } from '@/ui-kit/flows/HorizontalStepper';
import { formatFullName } from '@/ui-kit/format';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { getActiveApprovalSettings } from '../settings/approvalSettings';
import { tellUserChange } from '../users/userChanges';
import { fetchNewSubUserTemplate, fetchSubUser, pingUserManagement, type SubUser } from '../users/userRequests';
import { AccountAccessStep } from './AccountAccessStep';
import { BankingServicesStep } from './BankingServicesStep';
import { EntitlementStep } from './EntitlementStep';
import type { UserWizardProps } from './openUserWizard';
import { UserApprovalsStep } from './UserApprovalsStep';
import { UserInformationStep } from './UserInformationStep';
import { UserWizardContext } from './UserWizardContext';
import { buildUserWizardOptions, buildUserWizardState, goToStep, type UserWizardState, type UserWizardStepId } from './wizardState';
import { userWizardL10n } from './wizardTexts';

/**
 * The wizard hands these components no props; the record and the way on are offered through
 * UserWizardContext. A new step id does not compile until it has a component here.
 */
const stepComponents: Record<UserWizardStepId, ComponentType> = {
  'user-information': UserInformationStep,
  entitlement: EntitlementStep,
  'account-access': AccountAccessStep,
  'banking-services': BankingServicesStep,
  'user-approvals': UserApprovalsStep,
};

/** The record as it is sent, without the empty texts that its forms add. */
const filledIn = (user: SubUser): unknown => JSON.parse(JSON.stringify(user, (_name, value: unknown) => value || undefined));

/** Read again when there is one: the page may have stood open since yesterday. */
const readUser = ({ user, isPendingApprovalsView, copyFromUserId }: UserWizardProps): Promise<SubUser> =>
  user
    ? fetchSubUser((isPendingApprovalsView ? user.pending?.id : user.id)!, isPendingApprovalsView)
    : fetchNewSubUserTemplate(copyFromUserId);

async function initUserWizard(props: UserWizardProps): Promise<UserWizardState> {
  const { copyFromUserId } = props;
  // Both requests run at once. If either fails, the whole start fails, and the load failure with
  // its retry is shown instead of a step.
  const [user, activeApprovalSettings] = await Promise.all([
    readUser(props),
    // Whoever is new begins without what needs no approval.
    getActiveApprovalSettings(props.user),
  ]);
  const options = buildUserWizardOptions(activeApprovalSettings, user.userEntitlementServiceAvailable);
  return buildUserWizardState({ user, options, activeApprovalSettings, copyFromUserId });
}

export default function UserWizard(props: UserWizardProps) {
  const { onComplete, user: given, isPendingApprovalsView = false, copyFromUserId } = props;
  const [started, { isLoading, error }, reload] = useAsync(() => initUserWizard(props));
  const [current, setState] = useState<UserWizardState>();
  const state = current ?? started;
  const [isEdited, setEdited] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const isShown = useIsShown();
  useTypedGuard(isEdited && !isSaving, userWizardL10n.leave);

  // done and setSteps build on the state of the render that made them. Calling setSteps and then
  // done from the same value would write the older steps back, so a step has to take the newer
  // value from the context first.
  const value = useMemo(() => {
    if (!state) return undefined;
    const { steps, activeStepId, editMode } = state;
    const next = steps[steps.indexOf(activeStepId) + 1];

    const save = async (user: SubUser) => {
      const { createUser, saveUser } = user.links;
      let saved: SubUser;
      setSaving(true);
      try {
        // A change goes out as a pending one only in the approvals view, and only if the record's
        // pending change has a save link of its own.
        const asPendingChange = isPendingApprovalsView && Boolean(user.pending?.links?.save);
        // The createUser link decides between creating and changing. Without it saveUser has to be
        // there, or the call throws and ends in the catch below.
        saved = await (createUser ? createUser(user) : saveUser!(user, asPendingChange));
      } catch (failure) {
        notifyError({ message: writeFailureMessage(failure, userWizardL10n.place) });
        // The page below the wizard has to show what the bank has done.
        if (mayHaveActed(failure)) tellUserChange();
        return;
      } finally {
        setSaving(false);
      }
      const isClosed = !isShown();
      if (!isClosed) {
        // What follows may lead to another page.
        setEdited(false);
        // The cleared flag reaches the guard only with the next render, but onComplete runs right
        // now, so the guards are taken away directly.
        dispatch(removeGuards());
      }
      // The saved record is passed on in edit mode, or in the approvals view while it still has a
      // pending part. Otherwise, as for a plain new user, the caller gets undefined.
      onComplete(editMode || (isPendingApprovalsView && saved.pending) ? saved : undefined, isClosed);
      notifySuccess({ message: userWizardL10n.successMessage(Boolean(createUser), Boolean(saved.pending)) });
    };
    return {
      ...state,
      isLastStep: !next,
      isSaving,
      setSteps: (changed: UserWizardState['steps']) => setState({ ...state, steps: changed }),
      done: async (user: SubUser) => {
        if (!next) return save(user);
        setState({ ...state, activeStepId: next, user });
        // Catches changes that raised no change event in the step. An empty middle name and a
        // missing one compare as equal, as do false or 0 and a missing field, so passing through a
        // form unchanged does not arm the guard.
        if (!sameValue(filledIn(user), filledIn(state.user))) setEdited(true);
        pingUserManagement();
      },
    };
  }, [state, isSaving, isPendingApprovalsView, onComplete, isShown]);

  // On the first step the index is -1, which gives undefined and so no way back; before anything
  // is loaded it is undefined too.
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
        // What is on its way is no longer changed.
        goBack={previous && !isSaving ? () => setState(goToStep(state, previous)) : undefined}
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
              canSelectStepCondition={() => !isSaving}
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
