/*
 * Lays out the card in which a credential is changed: the current password first, then the
 * caller's fields, a warning and the buttons. Initial values, validation and saving belong to the
 * caller and pass straight through to `FormContainer`. The password field is bound to the name
 * `password`, so the caller's values must have it under that name; the type parameter does not
 * demand it.
 */
import type { ReactNode } from 'react';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer, type FormContainerProps } from '@/ui-kit/forms/FormContainer';
import type { FormValues } from '@/ui-kit/forms/formState';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { FormButtons } from '../FormButtons';
import { securityTexts } from './securityTexts';

const useStyles = makeStyles({ above: { marginBottom: '1.5rem' } });

interface Props<Values extends FormValues>
  extends Pick<FormContainerProps<Values>, 'initialValues' | 'validationSchema' | 'onSubmit'> {
  title: string;
  /**
   * Stands between the title and the form. Without it the wrapper is left out too, and so is its
   * margin.
   */
  above?: ReactNode;
  passwordPlaceholder: string;
  warning: string;
  /** The fields of the new credential. */
  children: ReactNode;
}

/** Changes a credential; the current password proves that it is the customer who does. */
export function CredentialForm<Values extends FormValues>(props: Props<Values>) {
  // `form` is what remains: `initialValues`, `validationSchema` and `onSubmit`. A prop added to
  // `Props` must be taken out here, or it goes to `FormContainer`.
  const { title, above, passwordPlaceholder, warning, children, ...form } = props;
  const classes = useStyles();
  return (
    <Card>
      <Text tag="h2" size="h3" weight="bold" mb={3}>
        {title}
      </Text>
      {above && <div className={classes.above}>{above}</div>}
      <FormContainer {...form}>
        <Form>
          <TypedGuard />
          <div className="row">
            <div className="col-12 col-md-6">
              <TextField
                name="password"
                type="password"
                label={securityTexts.passwordLabel()}
                placeholder={passwordPlaceholder}
                required
                autoComplete="current-password"
              />
              {children}
            </div>
          </div>
          <Divider my={4} />
          <Text tag="p" mb={3}>
            {warning}
          </Text>
          <FormButtons submitText={securityTexts.saveBtn()} />
        </Form>
      </FormContainer>
    </Card>
  );
}
