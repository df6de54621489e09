/*
 * Covers the time without a budget: a card that invites the customer to create one, and a reel of
 * screens shown while it is made. The card only reports the click. The reel knows nothing of the
 * request: it runs on a timer and calls onFinish after its last screen, and its parent decides how
 * long it stays.
 */
import { CalendarCheck, ChartPie, ReceiptText, Tags } from 'lucide-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { translate } from '@/core/l10n';
import { hasPermission } from '@/core/settings';
import { Button } from '@/ui-kit/buttons/Button';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { cx, makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { wellnessText } from '../financialWellnessTexts';

/**
 * Card and reel screens share this layout, so the page keeps its shape when one replaces the
 * other.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    display: 'grid',
    justifyItems: 'center',
    gap: theme.spacing(3),
    maxWidth: '30rem',
    minHeight: '22rem',
    alignContent: 'center',
    margin: '0 auto',
    padding: theme.spacing(5, 0),
    textAlign: 'center',
  },
  icon: { color: theme.palette.callToAction.main },
}));

/** Invites to a budget, as long as there is none. */
export function CreateBudgetCard({ onCreate }: { onCreate: () => void }) {
  const classes = useStyles();
  if (!hasPermission('financial.wellness.budget.update')) {
    return (
      <Text as="p" textAlign="center" py={6} className="create-budget">
        {wellnessText('budgetViewOnly')}
      </Text>
    );
  }
  return (
    <div className={cx('create-budget', classes.card)}>
      <Heading tag="h2" size="h3">
        {wellnessText('createBudgetTitle')}
      </Heading>
      <Text as="p">{wellnessText('createBudgetDescription')}</Text>
      <ChartPie size="7rem" strokeWidth={1} className={classes.icon} aria-hidden />
      <Button block color="callToAction" className="create-budget-button" onClick={onCreate}>
        {wellnessText('createBudgetButton')}
      </Button>
    </div>
  );
}

const { createBudget: texts } = financialWellnessL10n;

/**
 * Shown in this order; the length of the list decides when the reel ends.
 */
const screens = [
  { title: texts.reelFirstTitle, description: texts.reelFirstDescription, Icon: ReceiptText },
  { title: texts.reelSecondTitle, description: texts.reelSecondDescription, Icon: Tags },
  { title: texts.reelThirdTitle, description: texts.reelThirdDescription, Icon: CalendarCheck },
];
/**
 * In milliseconds for each screen: three screens make 6 seconds.
 */
const SCREEN_TIME = 2000;

function CreateBudgetReelScreen({ title, description, Icon }: (typeof screens)[number]) {
  const classes = useStyles();
  return (
    <div className={cx('reel-screen', classes.card)} role="status">
      <Heading tag="h2" size="h3">
        {translate(title)}
      </Heading>
      <Text as="p">{translate(description)}</Text>
      <Icon size="7rem" strokeWidth={1} className={classes.icon} aria-hidden />
      <CircularProgress size={44} />
    </div>
  );
}

/** Tells what the bank does while it makes the budget. */
export function CreateBudgetReel({ onFinish }: { onFinish: () => void }) {
  const [position, setPosition] = useState(0);
  // An effect event sees the latest position and onFinish without being a dependency. The parent
  // passes a new onFinish with each render, which would otherwise restart the timer.
  const goOn = useEffectEvent(() => (position < screens.length - 1 ? setPosition(position + 1) : onFinish()));
  // Position goes to 1 after 2 seconds and to 2 after 4; after 6, onFinish is called. Position
  // then stays at 2, so no further timer starts and the last screen remains until the parent
  // removes it.
  useEffect(() => {
    const timer = setTimeout(() => goOn(), SCREEN_TIME);
    // If the reel is removed early, as after a failed request, onFinish is no longer called.
    return () => clearTimeout(timer);
  }, [position]);
  return <CreateBudgetReelScreen {...screens[position]!} />;
}
