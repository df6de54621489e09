/*
 * Decides what the customer sees in place of the budget: the reel while one is made, a placeholder
 * while the list is read, a failure, the invitation, or the budget itself. Creating, deleting and
 * resetting each put the new id in place through setBudgetId and then ask for the list again
 * without waiting. Such an id counts only while the list it was set against is still the current
 * one, so a newer list overrules it. Deleting also brings the overview back through the stored
 * preferences.
 */
import { Wallet } from 'lucide-react';
import { useState } from 'react';
import { isMissing, mayHaveActed, writeFailureMessage } from '@/core/rest';
import { PreferenceGroup, updatePreferenceGroup } from '@/core/session';
import { hasPermission } from '@/core/settings';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Divider } from '@/ui-kit/layout/Divider';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { OverviewPanel } from '../controls/OverviewPanel';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { wellnessText } from '../financialWellnessTexts';
import { createBudget, deleteBudget } from './budgetRequests';
import { BudgetView } from './BudgetView';
import { CreateBudgetCard, CreateBudgetReel } from './CreateBudget';
import type { BudgetListRecord } from './useBudgetList';

const { budgetOverview: texts } = financialWellnessL10n;

/** Only who may change the budget is told to. */
function getOverview() {
  const canChange = hasPermission('financial.wellness.budget.update');
  return {
    description: canChange ? texts.budgetOverviewDescription : wellnessText('budgetOverviewToRead'),
    items: [
      { title: texts.budgetViewTitle, description: texts.budgetViewDescription },
      { title: texts.incomeCategoriesTitle, description: texts.incomeCategoriesDescription },
      {
        title: texts.expenseCategoriesTitle,
        description: canChange ? texts.expenseCategoriesDescription : wellnessText('budgetExpensesToRead'),
      },
    ],
  };
}

interface BudgetContainerProps {
  budget: BudgetListRecord;
  refetchPreferences: () => Promise<unknown>;
  showBudgetOverview: boolean;
  showUnusedCategories: boolean;
}

/**
 * Only writes the flag. The panel follows the showBudgetOverview prop, so callers refetch the
 * preferences afterwards.
 */
const dismissOverview = (budgetOverviewDismissed: boolean) =>
  updatePreferenceGroup(PreferenceGroup.FinancialWellness, { budgetOverviewDismissed });

const BudgetOverviewPanel = ({ onDismiss }: { onDismiss: () => unknown }) => (
  <>
    <OverviewPanel
      title={texts.title}
      dismissButtonText={texts.dismissBtn}
      icon={<Wallet size="6rem" strokeWidth={1} aria-hidden />}
      {...getOverview()}
      onDismiss={onDismiss}
    />
    <Divider mb={4} />
  </>
);

const CreateBudgetContentLoader = () => (
  <div aria-busy>
    <ContentLoader height={28} width="50%" align="center" margin="2rem 0" />
    <ContentLoader circle width={120} align="center" margin="2rem" />
    <ContentLoader height={44} />
  </div>
);

/** The budget, or the way to one. */
export function BudgetContainer(props: BudgetContainerProps) {
  const { budget, refetchPreferences, showBudgetOverview, showUnusedCategories } = props;
  const { budgetId, setBudgetId, isFetchingBudget, isUnknown, refetchBudget } = budget;
  // Two flags hold the reel: this one until the request has ended, isReelShown until the last
  // screen has had its time. A quick answer therefore doesn't cut the reel short, and a slow one
  // keeps it up.
  const [isCreating, setCreating] = useState(false);
  const [isReelShown, setReelShown] = useState(false);
  // Set when the reel has run to its end and not reset here. It moves the focus into the page that
  // replaces the reel.
  const [isNew, setNew] = useState(false);
  const isShown = useIsShown();

  const tellFailure = (failure: unknown) =>
    notifyError({ message: writeFailureMessage(failure, wellnessText('budgetPlace')) });

  const create = async () => {
    setCreating(true);
    setReelShown(true);
    try {
      setBudgetId((await createBudget()).id);
      // Whoever is still here sees the budget appear, so the message goes only to those for whom
      // isShown() is false.
      if (!isShown()) notifySuccess({ message: wellnessText('budgetResetSuccess') });
      void refetchBudget();
    } catch (failure) {
      // A failure ends the reel at once, without the remaining screens.
      setReelShown(false);
      tellFailure(failure);
      // Another device may have made one already.
      void refetchBudget();
    }
    setCreating(false);
  };

  /** True when it is gone. */
  const remove = async (id: number) => {
    try {
      await deleteBudget(id);
      return true;
    } catch (failure) {
      tellFailure(failure);
      // Another device may have deleted it, or begun anew.
      if (mayHaveActed(failure) || isMissing(failure)) void refetchBudget();
      // The id stays as it was, so the budget remains on the page unless the refetch finds
      // otherwise.
      return false;
    }
  };

  const onDeleteBudget = async (id: number) => {
    if (!(await remove(id))) return false;
    setBudgetId(undefined);
    notifySuccess({ message: wellnessText('budgetDeleteSuccess') });
    void refetchBudget();
    // The next budget is introduced again.
    await dismissOverview(false);
    // Comes after the write has been awaited: a reading that overtook it could bring back the old
    // flag.
    await refetchPreferences();
    return true;
  };

  // Deletes first and creates second, with the old id in place between the two. If budget 7 is
  // deleted and the bank answers with 9, the id goes from 7 straight to 9. If creation fails, it
  // becomes undefined and the invitation appears.
  const onResetBudget = async (id: number) => {
    if (!(await remove(id))) return false;
    try {
      setBudgetId((await createBudget()).id);
      notifySuccess({ message: wellnessText('budgetResetSuccess') });
    } catch (failure) {
      // The old one is gone all the same: the way to a new one takes its place.
      setBudgetId(undefined);
      tellFailure(failure);
    }
    void refetchBudget();
    // True even when no new budget could be made, because the answer tells whether the old one is
    // gone.
    return true;
  };

  const finishReel = () => {
    setReelShown(false);
    setNew(true);
  };
  // Stands before the other checks, so that the refetch which create starts doesn't replace the
  // reel with the placeholder.
  if (isCreating || isReelShown) return <CreateBudgetReel onFinish={finishReel} />;
  if (isFetchingBudget) return <CreateBudgetContentLoader />;
  // Must come before the check for an id: after a failed reading the id is undefined too, and the
  // customer would be invited to create a budget that may already exist.
  if (isUnknown) return <LoadFailure text={wellnessText('budgetFailed')} onRetry={refetchBudget} />;
  if (budgetId === undefined) return <CreateBudgetCard onCreate={() => void create()} />;
  const overview = showBudgetOverview && (
    <BudgetOverviewPanel
      onDismiss={async () => {
        await dismissOverview(true);
        await refetchPreferences();
      }}
    />
  );
  return (
    <>
      {/* The button that asked for it is gone. */}
      {isNew ? <AutoFocusElement>{overview}</AutoFocusElement> : overview}
      <BudgetView
        id={budgetId}
        onDeleteBudget={() => onDeleteBudget(budgetId)}
        onResetBudget={() => onResetBudget(budgetId)}
        refetchBudget={refetchBudget}
        refetchPreferences={refetchPreferences}
        showUnusedCategories={showUnusedCategories}
      />
    </>
  );
}
