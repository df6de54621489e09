/*
 * Shows a checkbox and a percentage for each account in the goal form. The accounts come from the
 * form's own values, and each row writes back through field names built from its position, so no
 * handlers are passed along. An error about the list as a whole appears above the rows.
 */
import { translate } from '@/core/l10n';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { FieldError } from '@/ui-kit/forms/FieldError';
import { useFormField, useFormState } from '@/ui-kit/forms/formState';
import { PercentField } from '@/ui-kit/forms/PercentField';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { wellnessText } from '../financialWellnessTexts';
import type { GoalFormValues } from './goalForm';

const { createGoal: texts } = financialWellnessL10n;

const useStyles = makeStyles((theme) => ({
  row: { marginBottom: theme.spacing(3), borderBottom: `1px solid ${theme.palette.grey.light}` },
  percentage: { maxWidth: '14rem', marginLeft: theme.pxToRem(26) },
}));

/**
 * `position` must be the index in the form's `accounts`: the second row edits
 * `accounts[1].include` and `accounts[1].percentage`. Sorting or filtering the rows before
 * numbering them would make them edit another account.
 */
function GoalAccountRow({ position, name }: { position: number; name: string }) {
  const classes = useStyles();
  return (
    <div className={classes.row}>
      <CheckboxField name={`accounts[${position}].include`} label={name} />
      <PercentField
        className={classes.percentage}
        name={`accounts[${position}].percentage`}
        label={translate(texts.associatedAccountPercentLabel)}
        placeholder={translate(texts.associatedAccountPercentPlaceholder)}
        aria-label={`${translate(texts.associatedAccountPercentLabel)}, ${name}`}
      />
    </div>
  );
}

/** The accounts that can count toward the goal. One that `keepsOthers` needs none of them. */
export function GoalAccountList({ keepsOthers }: { keepsOthers: boolean }) {
  const { accounts } = useFormState<GoalFormValues>().values;
  const { error, valid, nodeRef } = useFormField('accounts');
  // An error on `accounts` can be a message about the whole list or hold those of single rows.
  // Only a string is shown here, and only then does the list take the field's `nodeRef`.
  const isNoneChosen = typeof error === 'string';
  // With no accounts, a goal that `keepsOthers` gets an empty list instead of the alert.
  if (accounts.length === 0 && !keepsOthers) {
    return (
      <Text as="p" role="alert">
        {wellnessText('goalAccountsNone')}
      </Text>
    );
  }
  return (
    <div ref={isNoneChosen ? nodeRef : undefined}>
      {isNoneChosen && !valid && <FieldError role="alert">{error}</FieldError>}
      {accounts.map(({ id, name }, position) => (
        <GoalAccountRow key={id} position={position} name={name} />
      ))}
    </div>
  );
}
