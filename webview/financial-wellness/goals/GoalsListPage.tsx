/*
 * Shows all of the customer's goals as cards that lead to their pages, next to a panel for making
 * a goal and setting account preferences. The list comes from the shared record of useGoals and
 * isn't read here. A goal made in the drawer turns up because GoalForm has that record read again,
 * which is why the drawer gets no onChanged on this page.
 */
import { PiggyBank } from 'lucide-react';
import { useState } from 'react';
import { translate } from '@/core/l10n';
import { useHistory } from '@/core/router';
import { Button } from '@/ui-kit/buttons/Button';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { AccountPreferencesCard } from '../accounts/AccountPreferencesCard';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { wellnessText } from '../financialWellnessTexts';
import { goalPath } from '../goalsBasePath';
import { hasMainPage } from '../hasMainPage';
import { GoalCard } from './GoalCard';
import { GoalDrawer } from './GoalDrawer';
import { sortGoals } from './goalProgress';
import { GoalsPageFrame } from './GoalsPageFrame';
import { useGoals } from './GoalsProvider';

/**
 * The texts of the buttons and of the empty list are those of the widget, so both places say the
 * same.
 */
const { viewAllGoals: texts, myGoalsWidget } = financialWellnessL10n;

const useStyles = makeStyles((theme) => ({
  goals: { display: 'grid', gap: theme.spacing(3) },
  info: {
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.spacing(4),
    marginTop: theme.spacing(5),
    color: theme.palette.grey.dark,
  },
}));

/** Customers with a right to goals alone see no other page, so all that goals need is here. */
function GoalsActionPanel() {
  // The drawer stays in the tree while closed and is told by this flag; done sets it back after a
  // save as well as when the customer closes it.
  const [isCreating, setCreating] = useState(false);
  return (
    <>
      <Button block color="callToAction" className="mb-3" onClick={() => setCreating(true)}>
        {translate(myGoalsWidget.createGoalButton)}
      </Button>
      <AccountPreferencesCard />
      <GoalDrawer isOpen={isCreating} done={() => setCreating(false)} />
    </>
  );
}

function GoalsList() {
  const history = useHistory();
  const classes = useStyles();
  const { goals, isLoading, hasFailed, error, fetchGoals } = useGoals();
  // Goals are asked about first, so cards that are already there stay during a new reading and
  // after one that failed. The states below matter when there is nothing to show.
  if (goals.length > 0) {
    // Each card pushes its page, so that going back leads to this list.
    return (
      <div className={classes.goals}>
        {sortGoals(goals).map((goal) => (
          <GoalCard key={goal.id} data={goal} isFullSize onClickHandler={() => history.push(goalPath(goal.id))} />
        ))}
      </div>
    );
  }
  // Stands before the failure, so that a retry shows the placeholder and not the error of the last
  // attempt.
  if (isLoading) return <ListPlaceholder alone />;
  if (hasFailed) return <LoadFailure text={wellnessText('goalsFailed')} error={error} onRetry={fetchGoals} />;
  // Neither loading nor failed: there are no goals yet. Without a GoalsProvider the default record
  // ends up here too.
  return <Text as="p">{translate(myGoalsWidget.createGoalDescription)}</Text>;
}

export function GoalsListPage() {
  const isMobile = useIsMobile();
  const classes = useStyles();
  // A customer without the main page gets no parent, and GoalsPageFrame then gives the header no
  // way back. Heading and info text are for wide screens alone.
  return (
    <GoalsPageFrame title={texts.title} parent={hasMainPage() ? '/financial-wellness/dashboard' : undefined}>
      <SplitLayout.LeftColumn>
        {!isMobile && (
          <Heading tag="h1" mb={4}>
            {translate(texts.header)}
          </Heading>
        )}
        <GoalsList />
        {!isMobile && (
          <div className={classes.info}>
            <Text as="p" size="lg" width="60%">
              {translate(texts.infoText)}
            </Text>
            <PiggyBank size="6rem" strokeWidth={1} aria-hidden />
          </div>
        )}
      </SplitLayout.LeftColumn>
      <SplitLayout.RightColumn>
        <Heading tag="h2" size="h3" mb={3}>
          {translate(texts.widgetActionHeader)}
        </Heading>
        <GoalsActionPanel />
      </SplitLayout.RightColumn>
    </GoalsPageFrame>
  );
}
