/*
 * Shows up to three goals, a way to the full list and a button for a new one: as a collapsible
 * card on wide screens, as a row that scrolls sideways on mobile. MyGoalsWidget takes the goals
 * from the shared record, builds the cards and the failure once, and hands the same props to
 * either layout. The drawer and its flag belong to MyGoalsWidget and not to the layouts, so a
 * drawer that is open outlasts a switch between them.
 */
import { Plus, Target } from 'lucide-react';
import { useState, type ReactNode } from 'react';
import { translate } from '@/core/l10n';
import { useHistory } from '@/core/router';
import { sideRoom } from '@/core/theme';
import { Button } from '@/ui-kit/buttons/Button';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { sameId } from '@/ui-kit/forms/sameId';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Divider } from '@/ui-kit/layout/Divider';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { CollapsibleWidget } from '@/ui-kit/widgets/CollapsibleWidget';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { wellnessText } from '../financialWellnessTexts';
import { goalPath, goalsBasePath } from '../goalsBasePath';
import { GoalCard } from './GoalCard';
import { GoalDrawer } from './GoalDrawer';
import { sortGoals } from './goalProgress';
import { useGoals } from './GoalsProvider';

const { myGoalsWidget: texts } = financialWellnessL10n;
const SHOWN_GOALS = 3;

/**
 * What both layouts are given. They hold no goals themselves and tell their state from these props
 * alone.
 */
interface WidgetContentProps {
  /**
   * Empty while the first reading runs, after it failed and when there are no goals; isLoading and
   * failure tell these apart.
   */
  goalCards: ReactNode[];
  onCreate: () => void;
  /** In place of the cards when they couldn't be loaded. */
  failure: ReactNode;
  /**
   * Also true while goals that are already shown are read again, so the layouts ask for cards
   * before they show a loading state.
   */
  isLoading: boolean;
}

/**
 * The row's height depends on the width of the mobile container, not of the screen, which is why
 * that one has a containerType. As the limit is in rem, large text reaches it sooner: 17rem is
 * 272px at a root size of 16px, but 408px at 24px.
 */
const useStyles = makeStyles((theme) => ({
  cards: { display: 'grid', gap: theme.spacing(2) },
  actions: { display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', gap: theme.spacing(2), marginTop: theme.spacing(3) },
  mobile: { containerType: 'inline-size', marginBottom: theme.spacing(3) },
  header: { display: 'flex', alignItems: 'center', justifyContent: 'space-between', marginBottom: theme.spacing(2) },
  row: {
    'display': 'flex',
    'alignItems': 'center',
    'gap': theme.spacing(3),
    'marginBottom': theme.spacing(3),
    // As high as its cards from the start, which in large text have the words below the ring.
    'minHeight': theme.pxToRem(121),
    '@container (max-width: 17rem)': { minHeight: theme.pxToRem(219) },
  },
  scroller: {
    'display': 'flex',
    'gap': theme.spacing(2),
    'overflowX': 'auto',
    // As far as the edge of the screen.
    'marginRight': `calc(-1 * ${sideRoom})`,
    'padding': theme.spacing(1),
    'scrollbarWidth': 'none',
    '&::-webkit-scrollbar': { display: 'none' },
  },
}));

function MyGoalsWidgetCard({ goalCards, onCreate, failure, isLoading }: WidgetContentProps) {
  const [isOpen, setOpen] = useState(true);
  // The card keeps its open look until it has closed.
  const [looksOpen, setLooksOpen] = useState(true);
  const classes = useStyles();
  // Without goals the link to the list is left out, and the create button takes the full width.
  const hasGoals = goalCards.length > 0;
  return (
    <CollapsibleWidget
      className="my-goals-widget"
      icon={<Target size="1em" aria-hidden />}
      title={texts.title}
      color={looksOpen ? undefined : 'callToAction'}
      expanded={isOpen}
      onExpand={() => {
        // On closing, isOpen turns false at once, while looksOpen waits for onTransitionComplete,
        // and then the title takes on its colour. On opening, both turn true with the click, so
        // the colour is gone before the card unfolds.
        setOpen(!isOpen);
        // isOpen still has the value from before the click, so this is the opening case.
        if (!isOpen) setLooksOpen(true);
      }}
      onTransitionComplete={() => setLooksOpen(isOpen)}
    >
      {failure}
      {isLoading && !hasGoals ? <ListPlaceholder alone /> : <div className={classes.cards}>{goalCards}</div>}
      <div className={classes.actions}>
        {hasGoals && (
          <LinkButton to={goalsBasePath} text color="callToAction">
            {translate(texts.viewAllGoalsButton)}
          </LinkButton>
        )}
        <Button color="callToAction" block={!hasGoals} onClick={onCreate}>
          {translate(texts.createGoalButton)}
        </Button>
      </div>
    </CollapsibleWidget>
  );
}

function MyGoalsWidgetMobile({ goalCards, onCreate, failure, isLoading }: WidgetContentProps) {
  const classes = useStyles();
  // Cards come first here too: with goals the row shows them, whatever the last reading did.
  // Without any, the failure or else the description stands beside the button, and nothing does
  // while loading.
  const hasGoals = goalCards.length > 0;
  // The button has just an icon, so this text is both its name for screen readers and its tooltip.
  const createLabel = translate(texts.createGoalButton);
  // The link to the list is there during loading as well, so that it doesn't appear late for
  // customers with goals.
  return (
    <div className={classes.mobile}>
      <div className={classes.header}>
        <Heading tag="h2" size="h2">
          {translate(texts.title)}
        </Heading>
        {(hasGoals || isLoading) && (
          <LinkButton to={goalsBasePath} raised>
            {translate(texts.viewAllGoalsButton)}
          </LinkButton>
        )}
      </div>
      <div className={classes.row}>
        <IconButton
          color="callToAction"
          aria-label={createLabel}
          title={createLabel}
          aria-describedby={hasGoals ? undefined : 'mobile-goal-description'}
          onClick={onCreate}
        >
          <Plus size="1.75rem" aria-hidden />
        </IconButton>
        {hasGoals && <div className={classes.scroller}>{goalCards}</div>}
        {!hasGoals && !isLoading && (failure || <Text id="mobile-goal-description">{translate(texts.createGoalDescription)}</Text>)}
      </div>
      <Divider />
    </div>
  );
}

/** Some of the customer's goals, and the ways to all of them and to a new one. */
export function MyGoalsWidget({ selectedGoalId }: { selectedGoalId?: number }) {
  const history = useHistory();
  const isMobile = useIsMobile();
  const { goals, hasFailed, error, isLoading, fetchGoals } = useGoals();
  const [isCreating, setCreating] = useState(false);

  // Opens the page of a goal; how depends on where the customer is now.
  const open = (id: number) => {
    // From one goal to the next is one step, not two.
    const isAtGoals = history.location.pathname.includes(goalsBasePath);
    // Going from goal 1 to 2 to 3 leaves a single history entry, so that one step back leads to
    // where goal 1 was opened from. From a page outside the goals it is a push, and back returns
    // there.
    history[isAtGoals ? 'replace' : 'push'](goalPath(id));
  };
  // The first three are taken in the server's order and sorted afterwards, so sorting changes
  // their places but not the choice. A selected goal that isn't among them has no card to mark.
  const goalCards = sortGoals(goals.slice(0, SHOWN_GOALS)).map((goal) => (
    <GoalCard
      key={goal.id}
      data={goal}
      selected={sameId(goal.id, selectedGoalId)}
      mobileWidgetView={isMobile}
      onClickHandler={() => open(goal.id)}
    />
  ));
  // The layouts are different components, so a switch mounts the other one anew, and the card
  // starts open again.
  const Content = isMobile ? MyGoalsWidgetMobile : MyGoalsWidgetCard;
  // A failure is passed on when there is nothing else to show: neither goals from an earlier
  // reading nor a reading under way. Otherwise the prop is false, which React renders as nothing
  // and which lets the mobile row fall through to its description.
  return (
    <>
      <Content
        goalCards={goalCards}
        onCreate={() => setCreating(true)}
        isLoading={isLoading}
        failure={
          hasFailed && !isLoading && goals.length === 0 && (
            <LoadFailure text={wellnessText('goalsFailed')} error={error} onRetry={fetchGoals} />
          )
        }
      />
      <GoalDrawer isOpen={isCreating} done={() => setCreating(false)} />
    </>
  );
}
