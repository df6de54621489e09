/*
 * Shows the goal whose id is in the address, with buttons to delete and to change it, and on wide
 * screens the goals widget beside it. GoalProgressPage checks the id; GoalProgress reads the goal
 * and picks between loader, failure, not found and details. After a change this page reads its own
 * goal again, while the form sees to the shared list. After a deletion the list is read again and
 * the page is left.
 */
import { useState } from 'react';
import type { Goal } from '@/api/goals';
import { translate } from '@/core/l10n';
import { isMissing, mayHaveActed, writeFailureMessage } from '@/core/rest';
import { endPage, useHistory, useParams } from '@/core/router';
import { Button } from '@/ui-kit/buttons/Button';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { useFinancialWellnessAccounts } from '../accounts/FinancialWellnessAccounts';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { wellnessText } from '../financialWellnessTexts';
import { goalsBasePath } from '../goalsBasePath';
import { GoalDrawer } from './GoalDrawer';
import { GoalProgressDetails } from './GoalProgressDetails';
import { deleteGoal, getGoal } from './goalRequests';
import { GoalsPageFrame } from './GoalsPageFrame';
import { useGoals } from './GoalsProvider';
import { MyGoalsWidget } from './MyGoalsWidget';

const { goalProgress: texts, myGoalsWidget } = financialWellnessL10n;

/**
 * The buttons share a row as long as each has 9rem, and stand below each other otherwise. The
 * min() keeps a column from growing wider than a container that is narrower than that.
 */
const useStyles = makeStyles((theme) => ({
  actions: { display: 'grid', gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 9rem), 1fr))', gap: theme.spacing(3) },
}));

const GoalProgressLoader = () => (
  <div aria-busy>
    <ContentLoader height={24} width="60%" margin="0 0 1rem" align="center" />
    <ContentLoader circle width={175} align="center" margin="1rem" />
    {[1, 2, 3, 4].map((line) => (
      <ContentLoader key={line} height={20} margin="1rem 0" />
    ))}
    <ContentLoader height={44} />
  </div>
);

/**
 * Nothing is deleted until the question is confirmed. The promise goes on to AskingButton, and
 * gives false when the goal couldn't be deleted.
 */
const GoalDeleteButton = ({ onDeleteGoal }: { onDeleteGoal: () => Promise<unknown> }) => (
  <AskingButton
    outlined
    block
    question={{
      title: texts.deleteTitle,
      text: texts.deleteText,
      confirm: translate(texts.deleteConfirm),
      cancel: translate(texts.deleteCancel),
    }}
    onConfirm={onDeleteGoal}
  >
    {translate(texts.delete)}
  </AskingButton>
);

function GoalEditButton({ goal, onChanged }: { goal: Goal; onChanged: () => void }) {
  const [isOpen, setOpen] = useState(false);
  const { accounts, hasFailed } = useFinancialWellnessAccounts();
  // One account with showPlanning is enough. If the accounts couldn't be read, nobody knows
  // whether there is one, so the button stays usable; until they are there, it is disabled.
  const hasAccounts = hasFailed || accounts.some((account) => account.userAccountPreferencesApiDto?.showPlanning);
  return (
    <>
      <Button block color="callToAction" disabled={!hasAccounts} onClick={() => setOpen(true)}>
        {translate(texts.edit)}
      </Button>
      <GoalDrawer isOpen={isOpen} goal={goal} onChanged={onChanged} done={() => setOpen(false)} />
    </>
  );
}

/** In place of a goal that isn't there. */
const GoalNotFound = () => (
  <MessagePanel text={wellnessText('goalNotFound')}>
    <LinkButton outlined replace to={goalsBasePath}>
      {translate(myGoalsWidget.viewAllGoalsButton)}
    </LinkButton>
  </MessagePanel>
);

function GoalProgress({ id }: { id: number }) {
  const history = useHistory();
  const classes = useStyles();
  const isMobile = useIsMobile();
  const { fetchGoals } = useGoals();
  // The list and this goal are read apart from each other, so a goal found missing here has to set
  // off a new reading of the list.
  const [goal, { error, isLoading }, reload] = useMoneyAsync(() => getGoal(id), {
    // Deleted on another device: it mustn't stay on the list.
    onError: (failure) => isMissing(failure) && void fetchGoals(),
  });

  // Deletes the goal, tells the customer and leaves the page. It gives false after a failure and
  // undefined once the goal is gone.
  const remove = async () => {
    try {
      await deleteGoal(id);
    } catch (failure) {
      // Another device was faster: gone is gone.
      if (!isMissing(failure)) {
        // When the server may have deleted the goal in spite of the failure, the message mustn't
        // say that it failed, so it gets the text for unclear outcomes. Otherwise the title says
        // so and the failure gives the reason.
        notifyError(
          mayHaveActed(failure)
            ? { message: writeFailureMessage(failure, wellnessText('goalsPlace')) }
            : { title: translate(texts.deleteFailureMessage), message: failure },
        );
        // Leaves before the success message; the customer stays on the page with the goal.
        return false;
      }
    }
    // Also reached when the goal was already missing, since the outcome is the one that was asked
    // for.
    notifySuccess({ message: translate(texts.deleteSuccessMessage) });
    // Not waited for, so that a slow list doesn't hold the customer on the page of a deleted goal.
    void fetchGoals();
    endPage(goalsBasePath, history);
  };

  // The error is asked about before the goal, so a failed reload takes the place of details that
  // may be out of date. During a retry this is skipped, and the goal or the loader shows.
  if (error !== undefined && !isLoading) {
    // A missing goal gets no retry, as reading it again wouldn't bring it back.
    return isMissing(error) ? (
      <GoalNotFound />
    ) : (
      <LoadFailure text={wellnessText('goalFailed')} onRetry={reload} />
    );
  }
  if (!goal) return <GoalProgressLoader />;
  return (
    <>
      <Text as={isMobile ? 'h2' : 'h1'} weight="light" size="lg" mb={4} textAlign={isMobile ? 'center' : undefined}>
        {translate(texts.header)}
      </Text>
      <GoalProgressDetails goal={goal} />
      <div className={classes.actions}>
        <GoalDeleteButton onDeleteGoal={remove} />
        <GoalEditButton goal={goal} onChanged={() => void reload()} />
      </div>
    </>
  );
}

/** One goal: how far it is, and what to do with it. */
export function GoalProgressPage() {
  const { id } = useParams<{ id: string }>();
  const isMobile = useIsMobile();
  // '12' passes; '12a', '-3' and an empty id don't, and lead to the not-found panel without a
  // request.
  const isNumber = /^\d+$/.test(id);
  return (
    <GoalsPageFrame title={texts.title} parent={goalsBasePath}>
      <SplitLayout.LeftColumn>
        {/* Made anew for each goal: what shows is always what the buttons act on. */}
        <Card>{isNumber ? <GoalProgress key={id} id={Number(id)} /> : <GoalNotFound />}</Card>
      </SplitLayout.LeftColumn>
      {!isMobile && (
        <SplitLayout.RightColumn>
          <MyGoalsWidget selectedGoalId={Number(id)} />
        </SplitLayout.RightColumn>
      )}
    </GoalsPageFrame>
  );
}
