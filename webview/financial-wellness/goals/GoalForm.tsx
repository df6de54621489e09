/*
 * Reads the accounts that can go with a goal, and the goal itself when one is given, then shows a
 * form that makes or changes it. GoalForm does the reading and picks between loader, failure and
 * form; LoadedGoalForm is put up once both answers are there, so it has real values from its first
 * render. Each entry passes through applyChange, findGoalErrors checks the whole, and
 * toGoalRequest turns it into what is sent. After a save the drawer closes first, then a new
 * goal's page opens, and last the goals are read again.
 */
import { useMemo } from 'react';
import type { Account } from '@/api/accounts';
import type { Goal } from '@/api/goals';
import { translate } from '@/core/l10n';
import { isMissing, mayHaveActed, writeFailureMessage } from '@/core/rest';
import { useHistory } from '@/core/router';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { setIn } from '@/ui-kit/forms/formState';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { wellnessText } from '../financialWellnessTexts';
import { goalPath } from '../goalsBasePath';
import { GoalAccountList } from './GoalAccountList';
import { GoalDetailsFields } from './GoalDetailsFields';
import { findGoalErrors, goalFormInitialValues, keptAccounts, toGoalRequest, type GoalFormValues } from './goalForm';
import { createGoal, getAccountsForGoals, getGoal, updateGoal } from './goalRequests';
import { useGoals } from './GoalsProvider';

const { createGoal: texts } = financialWellnessL10n;

interface GoalFormProps {
  /** The goal to change; without it a new one is made. */
  goal?: Goal;
  /** Called when the goal has changed, or may have, also after the customer has gone elsewhere. */
  onChanged?: () => void;
  /** Called as soon as the goal is saved, if the form is still there, before another page opens. */
  onComplete: () => void;
}

/** A ticked account counts with all that it holds; a share that is typed ticks its account. */
function applyChange(values: GoalFormValues, name: string, value: unknown): GoalFormValues {
  // The entry itself goes in first; what follows builds on that result, so tick and share change
  // in one step.
  const changed = setIn(values, name, value) as GoalFormValues;
  // 'accounts[2].percentage' gives position '2' and member 'percentage'. A name such as
  // 'targetAmount' doesn't match, and the empty array leaves both undefined.
  const [, position, member] = /^accounts\[(\d+)\]\.(include|percentage)$/.exec(name) ?? [];
  // The position is text, so the first row's '0' is truthy and isn't mistaken for no match.
  if (!position) return changed;
  // Unticking clears the share, so a row that is ticked again starts from 100 and not from its old
  // figure.
  if (member === 'include') return setIn(changed, `accounts[${position}].percentage`, value ? 100 : null);
  // Emptying the share leaves the tick alone: the row then fails as lacking a percentage instead
  // of dropping out unnoticed. A typed 0 is an entry and does tick the account.
  return value === null || value === '' ? changed : setIn(changed, `accounts[${position}].include`, true);
}

const GoalFormLoader = () => (
  <div aria-busy>
    {[1, 2, 3, 4, 5].map((field) => (
      <ContentLoader key={field} height={44} margin="1rem 0" />
    ))}
    <Divider my={4} />
    {[1, 2, 3].map((account) => (
      <ContentLoader key={account} height={64} margin="1rem 0" />
    ))}
  </div>
);

function LoadedGoalForm({ goal, onChanged, onComplete, accounts }: GoalFormProps & { accounts: readonly Account[] }) {
  const history = useHistory();
  const { fetchGoals } = useGoals();
  const isShown = useIsShown();
  const empty = useMemo(() => goalFormInitialValues(accounts), [accounts]);
  // The goal here is the one just read, not the one the drawer was opened with.
  const initialValues = useMemo(() => goalFormInitialValues(accounts, goal), [accounts, goal]);

  // Accounts of the goal that aren't on offer go along unchanged in the request, so with at least
  // one of them no row has to be ticked.
  const keepsOthers = keptAccounts(accounts, goal).length > 0;

  // Brings both readers up to date: whoever opened the form, through onChanged, and the shared
  // list. Nothing waits for the list.
  const reread = () => {
    onChanged?.();
    void fetchGoals();
  };
  // The answer may come after the customer has closed the drawer, so this is asked when the save
  // ends and not when it starts.
  const close = () => isShown() && onComplete();

  const save = async (values: GoalFormValues) => {
    const request = toGoalRequest(values, accounts, goal);
    try {
      if (goal) {
        await updateGoal({ ...request, id: goal.id });
        close();
      } else {
        const { id } = await createGoal(request);
        // Must come before the push: the new page may take this form away, and onComplete would
        // then be left out.
        close();
        history.push(goalPath(id));
      }
      reread();
    } catch (failure) {
      // The form isn't closed on a failure, so the entries are still there for another try.
      notifyError({ message: writeFailureMessage(failure, wellnessText('goalsPlace')) });
      // After an unclear failure the server may hold the change all the same, and a missing goal
      // means that the list is out of date. Other failures changed nothing worth reading again.
      if (mayHaveActed(failure) || isMissing(failure)) reread();
    }
  };

  return (
    <FormContainer
      initialValues={initialValues}
      validate={(values) => findGoalErrors(values, keepsOthers)}
      applyChange={applyChange}
      onSubmit={save}
    >
      <Form className="goal-form" autoComplete="off">
        <TypedGuard />
        <GoalDetailsFields isEditing={Boolean(goal)} empty={empty} />
        <Divider my={4} />
        <Text as="h2" size="h3" weight="bold">
          {translate(texts.associateAccountsTitle)}
        </Text>
        <Text as="p" mb={3}>
          {translate(texts.associateAccountsSubtitle)}
        </Text>
        <GoalAccountList keepsOthers={keepsOthers} />
        <SubmitButton block className="mt-4">
          {translate(texts.submitBtn)}
        </SubmitButton>
      </Form>
    </FormContainer>
  );
}

export function GoalForm(props: GoalFormProps) {
  // For a new goal the second entry is undefined, which Promise.all passes through, so that
  // loaded[1] is undefined too. If either request fails, the whole reading counts as failed.
  const { goal } = props;
  // Another device may have changed the goal since the page was opened.
  const [loaded, { error, isLoading }, reload] = useAsync(
    () => Promise.all([getAccountsForGoals(), goal && getGoal(goal.id)]),
    { watchers: [goal], onError: (failure) => isMissing(failure) && props.onChanged?.() },
  );
  // The goal must stand after the spread, or the older one from the props would win.
  if (loaded) return <LoadedGoalForm {...props} accounts={loaded[0]} goal={loaded[1]} />;
  // While a retry is running the old error may still be there; the loader shows then, not the
  // failure.
  if (error !== undefined && !isLoading) {
    return <LoadFailure text={wellnessText(goal ? 'goalFailed' : 'goalAccountsFailed')} onRetry={reload} />;
  }
  return <GoalFormLoader />;
}
