/*
 * Draws a grid of fields against states and submits them all as one form. Values, errors, touched
 * marks and the schema are built from the same list of exhibits, so a new entry there gets all
 * four. The outcome of sending is shown as a notification.
 */
import { useState } from 'react';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { makeStyles } from '@/ui-kit/style';
import { schema } from '@/ui-kit/validation';
import { Exhibit } from './Exhibit';
import { fieldExhibits, states } from './fieldStates';
import { sendToBank } from './galleryData';

const MISSING = 'This one is missing.';

const useStyles = makeStyles((theme) => ({
  states: {
    display: 'grid',
    gridTemplateColumns: `repeat(auto-fill, minmax(min(100%, ${theme.pxToRem(200)}), 1fr))`,
    gap: theme.spacing(3),
    alignItems: 'start',
  },
}));

/**
 * Builds an object with one entry per exhibit, each made from its sample value.
 */
const byField = <T,>(make: (value: unknown) => T) =>
  Object.fromEntries(fieldExhibits.map(({ key, value }) => [key, make(value)]));

/**
 * These inner keys must match the keys in `states`, since a field is named by both: `city.filled`
 * would read `filled` inside `city`.
 */
const initialValues = byField((value) => ({ empty: '', filled: value, primary: value, disabled: value, invalid: '' }));
/**
 * Set together with the touched marks, so the invalid fields count as visited and wrong before
 * anybody submits.
 */
const initialErrors = byField(() => ({ invalid: MISSING }));
const initialTouched = byField(() => ({ invalid: true }));

/**
 * Only `invalid` is checked. The test asks for a truthy value, so an empty string, `0` and `false`
 * all count as missing.
 */
const createSchema = () =>
  schema.object(
    byField(() => schema.object({ invalid: schema.mixed().test('filled', MISSING, (value) => Boolean(value)) })),
  );

/** Every field in every state, in one form that the stand-in bank takes once nothing is missing. */
export function FieldStatesForm() {
  const classes = useStyles();
  // Passed as a function, so the schema is built once and stays the same object between renders.
  const [validationSchema] = useState(createSchema);
  const send = (values: object) =>
    sendToBank(values, 'accept').then(
      () => notifySuccess({ message: 'The bank has all of it.' }),
      (error: Error) => notifyError(error),
    );

  return (
    <FormContainer
      initialValues={initialValues}
      initialErrors={initialErrors}
      initialTouched={initialTouched}
      validationSchema={validationSchema}
      onSubmit={(values) => send(values)}
    >
      <Form aria-label="Every field in every state">
        {fieldExhibits.map(({ key, title, draw }) => (
          <Exhibit key={key} title={title}>
            <div className={classes.states}>
              {states.map((state) => (
                <div key={state.key}>{draw({ name: `${key}.${state.key}`, label: state.label, ...state.props })}</div>
              ))}
            </div>
          </Exhibit>
        ))}
        <SubmitButton>Check these fields</SubmitButton>
      </Form>
    </FormContainer>
  );
}
