import { useId, useState } from 'react';
import { PreferenceGroup, updatePreferenceGroup } from '@/core/session';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { cx, makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { wellnessText } from '../financialWellnessTexts';

interface BudgetCategoriesHeaderProps {
  showUnused: boolean;
  refetchPreferences: () => Promise<unknown>;
}

const useStyles = makeStyles((theme) => ({
  header: {
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: theme.spacing(3),
  },
  toggle: { display: 'flex', alignItems: 'center', gap: theme.spacing(2) },
}));

export function BudgetCategoriesHeader({ showUnused, refetchPreferences }: BudgetCategoriesHeaderProps) {
  const classes = useStyles();
  const labelId = useId();
  // What the customer has just chosen, until the bank has stored it.
  const [chosen, setChosen] = useState<boolean>();

  const choose = async (showUnusedCategories: boolean) => {
    setChosen(showUnusedCategories);
    const stored = await updatePreferenceGroup(PreferenceGroup.FinancialWellness, { showUnusedCategories });
    if (stored.showUnusedCategories === showUnusedCategories) {
      const message = showUnusedCategories ? 'budgetCategoriesShowUnusedOn' : 'budgetCategoriesShowUnusedOff';
      notifySuccess({ message: wellnessText(message) });
      await refetchPreferences();
    } else {
      notifyError({ message: wellnessText('budgetCategoriesShowUnusedFailed') });
    }
    setChosen(undefined);
  };

  return (
    <div className={cx('budget-categories-header', classes.header)}>
      <Heading tag="h3" size="lg">
        {wellnessText('budgetCategoriesTitle')}
      </Heading>
      <div className={classes.toggle}>
        <Text id={labelId}>{wellnessText('budgetCategoriesShowUnused')}</Text>
        <Toggle
          className="toggle-show-unused-categories"
          aria-labelledby={labelId}
          checked={chosen ?? showUnused}
          disabled={chosen !== undefined}
          onChange={(event) => void choose(event.target.checked)}
        />
      </div>
    </div>
  );
}
