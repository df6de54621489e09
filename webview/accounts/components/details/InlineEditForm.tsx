import { useRef, type ReactNode } from 'react';
import type { Account } from '@/api/accounts';
import { Button } from '@/ui-kit/buttons/Button';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer, type FormContainerProps } from '@/ui-kit/forms/FormContainer';
import type { FormState, FormValues } from '@/ui-kit/forms/formState';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { destroyNotifications, notifySuccess, ToastType } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { cx, makeStyles } from '@/ui-kit/style';
import { accountCommonTexts, accountFormTexts } from '../../accountTexts';
import { changeAccount } from '../../state/changeAccount';

interface InlineEditFormProps<Values extends FormValues> extends Pick<FormContainerProps<Values>, 'validationSchema'> {
  account: Account;
  initialValues: Values;
  /** The fields that differ from the account's; nothing when there is nothing to save. */
  toChanges(values: Values): Partial<Account> | undefined;
  updateAccount(account: Account): void;
  onClose(): void;
  /** Classes of the form and its two buttons. */
  names: { form: string; cancel: string; save: string };
  children: ReactNode;
}

const useStyles = makeStyles((theme) => ({
  // Reads like the text that it stands in for.
  form: {
    '& input': {
      'minHeight': theme.pxToRem(44),
      'padding': theme.spacing(1, 0),
      'border': 0,
      'borderBottom': `1px solid ${theme.palette.grey.dark}`,
      'borderRadius': 0,
      'backgroundColor': 'transparent',
      'fontSize': 'inherit',
      'fontWeight': 'inherit',
      'textAlign': 'left',
      // The line carries the focus in place of the outline.
      '&:focus': { outline: 'none', borderBottomWidth: 2 },
    },
  },
  buttons: { display: 'flex', justifyContent: 'flex-end', gap: theme.spacing(2) },
}));

/** Changes one field of an account in the place where it is shown. */
export function InlineEditForm<Values extends FormValues>({
  account,
  toChanges,
  updateAccount,
  onClose,
  names,
  children,
  ...container
}: InlineEditFormProps<Values>) {
  const classes = useStyles();
  const form = useRef<FormState<Values>>(null);

  const save = async (values: Values) => {
    const changes = toChanges(values);
    if (!changes) return onClose();
    // The refusal of an earlier try would stand beside the success.
    destroyNotifications(ToastType.Error);
    try {
      await changeAccount(account, changes, updateAccount);
      notifySuccess({ message: accountCommonTexts.updateSuccess() });
      // Whoever has typed on meanwhile, or has cancelled and begun anew, is not done yet.
      if (form.current?.values === values) onClose();
    } catch (failure) {
      // What was typed stays for another try.
      notifyFailedWrite(failure, { place: accountFormTexts.offline.place(), defaultText: accountCommonTexts.saveError() });
    }
  };

  return (
    <FormContainer<Values> {...container} innerRef={form} onSubmit={save}>
      <Form className={cx(names.form, classes.form)} keepsTyping>
        <TypedGuard />
        {children}
        <div className={classes.buttons}>
          <Button outlined className={names.cancel} onClick={onClose}>
            {accountCommonTexts.cancelBtn()}
          </Button>
          <SubmitButton color="callToAction" className={names.save}>
            {accountCommonTexts.saveBtn()}
          </SubmitButton>
        </div>
      </Form>
    </FormContainer>
  );
}
