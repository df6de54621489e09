/*
 * Drives whole forms through the keyboard and the pointer and checks what a user or a caller can
 * observe: focus, shown errors, sent values and the form's state. Most cases go through
 * `renderForm`, which adds a submit button and returns the `onSubmit` in use. Cases that render
 * again with new initial values, or read the state through a ref, build their own `FormContainer`.
 * Promises that a test settles by hand hold a request open while the form is examined.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef } from 'react';
import { describe, expect, it, vi } from 'vitest';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { schema } from '@/ui-kit/validation';
import { Checkbox } from './Checkbox';
import { CheckboxField } from './CheckboxField';
import { Form } from './Form';
import { FormContainer } from './FormContainer';
import type { FormContainerProps } from './FormContainer';
import { useFormState } from './formState';
import type { FormState } from './formState';
import * as inputLook from './inputLook';
import { MoneyField } from './MoneyField';
import { Select } from './Select';
import { TextField } from './TextField';

type Values = Record<string, any>;

/**
 * `onSubmit` comes after the spread props, so the form gets the same function that is returned.
 * Initial values in `props` replace the two empty texts as a whole; they are not merged with them.
 */
function renderForm(props: Partial<FormContainerProps<Values>>, children: React.ReactNode) {
  const onSubmit = props.onSubmit ?? vi.fn();
  const view = render(
    <FormContainer initialValues={{ first: '', second: '' }} {...props} onSubmit={onSubmit}>
      <Form>
        {children}
        <SubmitButton>Send</SubmitButton>
      </Form>
    </FormContainer>,
  );
  return { onSubmit, ...view };
}

const fields = (
  <>
    <TextField name="first" label="First" />
    <TextField name="second" label="Second" />
  </>
);

const required = schema.object({ first: schema.string().required('Fill first'), second: schema.string().required('Fill second') });

const box = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name });
const send = () => userEvent.click(screen.getByRole('button', { name: 'Send' }));

describe('a form that is being saved', () => {
  it('takes nothing that would be lost with the answer, and gives the focus back to where it was', async () => {
    // Set once the submit starts; until it is called the promise stays open and the form counts as
    // being saved.
    let answer!: () => void;
    renderForm({ onSubmit: () => new Promise<void>((resolve) => (answer = resolve)), initialValues: { first: 'a', second: 'b' } }, [
      <TextField key="f" name="first" label="First" />,
      <CheckboxField key="s" name="second" label="Second" />,
      <Checkbox key="b" label="Without a frame" />,
      <Select key="l" label="List without a frame" />,
    ]);
    const controls = [box('First'), ...screen.getAllByRole('checkbox'), screen.getByRole('button', { name: /List/ })];
    // Reduces all controls to their distinct answers: [false] means every one lies within an inert
    // element, [true] none, and a mixture would give two entries.
    const areOpen = () => [...new Set(controls.map((control) => !control.closest('[inert]')))];
    await userEvent.type(box('First'), 'b{Enter}');
    await waitFor(() => expect(areOpen()).toEqual([false]));
    // An inert element can't hold the focus, so meanwhile it rests on the form itself.
    expect(document.activeElement).toBe(controls[0]!.closest('form'));
    await act(async () => answer());
    await waitFor(() => expect(areOpen()).toEqual([true]));
    expect(document.activeElement).toBe(controls[0]);
  });
});

describe('a refused submit', () => {
  it('shows each error and leads to the first bad field of the page, whatever the order of the rules', async () => {
    // The rules name `second` before `first`, while the page shows them the other way round. Focus
    // on First therefore proves that the position on the page decides.
    const { onSubmit } = renderForm({ validationSchema: schema.object({ second: required.fields.second, first: required.fields.first }) }, fields);
    expect(screen.queryByText('Fill first')).toBeNull();
    await send();
    expect(await screen.findByText('Fill first')).toBeTruthy();
    await waitFor(() => expect(document.activeElement).toBe(box('First')));
    expect(box('First').getAttribute('aria-invalid')).toBe('true');
    // Follows the id in `aria-describedby` to its element, so the message is proved to be tied to
    // the input and not merely present on the page.
    expect(document.getElementById(box('First').getAttribute('aria-describedby')!)?.textContent).toBe('Fill first');
    expect(onSubmit).not.toHaveBeenCalled();
  });

  it.each([
    ['emptied', { amount: 5 }],
    ['never filled, without an initial value', {}],
  ])('names a required amount that was %s, and lets an optional one be', async (_case, initialValues) => {
    // An emptied tip must count as absent: read as 0 it would break the minimum of 1 and block the
    // form, although nothing requires a tip.
    const amounts = schema.object({ amount: schema.number().required('Enter an amount'), tip: schema.number().min(1, 'At least $1') });
    const { onSubmit } = renderForm(
      { initialValues: { tip: 2, ...initialValues }, validationSchema: amounts },
      [<MoneyField key="a" name="amount" label="Amount" />, <MoneyField key="t" name="tip" label="Tip" />],
    );
    await userEvent.clear(box('Amount'));
    await userEvent.clear(box('Tip'));
    await send();
    expect(await screen.findByText('Enter an amount')).toBeTruthy();
    expect(box('Tip').getAttribute('aria-invalid')).not.toBe('true');
    await userEvent.type(box('Amount'), '7');
    await send();
    // One call in all: the first submit was refused without reaching the callback, the second went
    // through with the amount 7.
    expect(onSubmit).toHaveBeenCalledTimes(1);
  });

  it('moves the focus once: errors that typing brings up later leave it alone', async () => {
    const onSubmit = vi.fn(async () => {});
    renderForm({ validationSchema: required, onSubmit, initialValues: { first: 'a', second: 'b' } }, fields);
    // This submit passes the rules, so no refusal is waiting to move the focus when First is
    // emptied and left afterwards.
    await send();
    await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(1));
    await userEvent.clear(box('First'));
    await userEvent.click(box('Second'));
    await userEvent.keyboard('c');
    expect(await screen.findByText('Fill first')).toBeTruthy();
    expect(document.activeElement).toBe(box('Second'));
  });
});

it('keeps an error back while a button is pressed, which it would move from under the pointer', async () => {
  renderForm({ validationSchema: required }, [fields, <button key="help" type="button">Help</button>]);
  const user = userEvent.setup();
  await user.click(box('First'));
  // Presses without releasing. First loses the focus here, which would normally bring up its error
  // at once.
  await user.pointer({ keys: '[MouseLeft>]', target: screen.getByRole('button', { name: 'Help' }) });
  // Lets pending promises and state updates finish, so that an error shown too early would already
  // be on the page at the next check.
  await act(async () => {});
  expect(screen.queryByText('Fill first')).toBeNull();
  await user.pointer('[/MouseLeft]');
  expect(await screen.findByText('Fill first')).toBeTruthy();
});

describe('sending', () => {
  it('happens once while a request runs, and after its failure everything is as typed and free again', async () => {
    const log = vi.spyOn(console, 'error').mockImplementation(() => {});
    let refuse!: (reason: Error) => void;
    const onSubmit = vi.fn(() => new Promise<void>((_resolve, reject) => (refuse = reject)));
    renderForm({ onSubmit }, fields);
    // Two presses of Enter and the click below make three attempts during one request; a single
    // call may result.
    await userEvent.type(box('First'), 'Joe{Enter}{Enter}');
    await send();
    expect(onSubmit).toHaveBeenCalledTimes(1);
    expect(screen.getByRole<HTMLButtonElement>('button').disabled).toBe(true);
    await act(async () => refuse(new Error('Daily limit exceeded')));
    expect(screen.getByRole<HTMLButtonElement>('button').disabled).toBe(false);
    expect(box('First').value).toBe('Joe');
    // What was typed travels with a failed request and must not reach the log.
    expect(log).toHaveBeenCalledWith(expect.any(String), 'Daily limit exceeded');
    await send();
    expect(onSubmit).toHaveBeenCalledTimes(2);
  });

  it('is over when a callback without a promise returns, unless it takes the form’s actions', async () => {
    const search = vi.fn();
    // This callback declares no parameters and returns undefined, so the form is free again for
    // the second submit.
    const { unmount } = renderForm({ onSubmit: () => search() }, fields);
    await send();
    await send();
    expect(search).toHaveBeenCalledTimes(2);
    unmount();

    // It differs from the callback above only in its two declared parameters. The form then waits
    // to be released through the actions, which never happens here, so the second submit is
    // ignored and the total goes from 2 to 3, not 4.
    renderForm({ onSubmit: (_values, _actions) => search() }, fields);
    await send();
    await send();
    expect(search).toHaveBeenCalledTimes(3);
  });
});

describe('the state of a form', () => {
  it('never calls a field required that was just filled, in whatever order it is touched and set', async () => {
    const seen: unknown[] = [];
    function FillButtons() {
      const { setFieldValue, setFieldTouched, errors } = useFormState<Values>();
      // Records the error at each drawing, so even a message that appears for a moment and
      // vanishes again makes the test fail.
      seen.push(errors.first);
      // Runs both steps within one click, before the form is drawn again. A check started by the
      // touch could thus still see the old empty value and report it after the new one is set.
      const fill = (...steps: (() => unknown)[]) => steps.forEach((step) => step());
      const set = () => setFieldValue('first', 'x');
      const touch = () => setFieldTouched('first');
      return (
        <>
          <button type="button" onClick={() => fill(touch, set)}>touch first</button>
          <button type="button" onClick={() => fill(set, touch)}>set first</button>
        </>
      );
    }
    for (const name of ['touch first', 'set first']) {
      const { unmount } = renderForm({ validationSchema: required }, <FillButtons />);
      await userEvent.click(screen.getByRole('button', { name }));
      unmount();
    }
    expect(seen.filter(Boolean)).toEqual([]);
  });

  it('nests dotted keys, and takes new initial values only while nothing was typed', async () => {
    const form = (initialValues: Values) => (
      <FormContainer initialValues={initialValues} onSubmit={vi.fn()}>
        <TextField name="address.city" label="City" />
      </FormContainer>
    );
    // The initial values use the flat key 'address.city', but a field looks its name up as a path.
    // Without nesting, the box would find no value.
    const { rerender } = render(form({ 'address.city': '' }));
    rerender(form({ 'address.city': 'Boston' }));
    expect(box('City').value).toBe('Boston');
    await userEvent.type(box('City'), 's');
    // The typed 's' has made the form differ from its initial values, so Chicago must not
    // overwrite 'Bostons'.
    rerender(form({ 'address.city': 'Chicago' }));
    expect(box('City').value).toBe('Bostons');
  });

  it('takes back what was saved: the form is unchanged, and Cancel keeps the new value', async () => {
    const state = createRef<FormState<Values>>();
    const form = (name: string) => (
      <FormContainer innerRef={state} initialValues={{ name }} onSubmit={vi.fn()}>
        <TextField name="name" label="Name" />
      </FormContainer>
    );
    const { rerender } = render(form('Joe'));
    await userEvent.type(box('Name'), 's');
    expect(state.current?.dirty).toBe(true);
    // New initial values equal to what was typed are what a parent passes after saving. They
    // become the new base, which is why the reset afterwards stays at 'Joes' and doesn't return to
    // 'Joe'.
    rerender(form('Joes'));
    expect(state.current?.dirty).toBe(false);
    act(() => state.current?.resetForm());
    expect(box('Name').value).toBe('Joes');
  });

  it('keeps both of two changes made at once', () => {
    const state = createRef<FormState<Values>>();
    render(<FormContainer innerRef={state} initialValues={{ count: 0 }} onSubmit={vi.fn()} />);
    // The new count must come from the values handed to the function: 0 becomes 1, then 2. If both
    // calls started from the last drawn state, the result would be 1.
    const add = () => void state.current?.setValues((values) => ({ count: Number(values.count) + 1 }));
    act(() => {
      add();
      add();
    });
    expect(state.current?.values.count).toBe(2);
  });

  it('draws only the field in which the user types', async () => {
    const names = Array.from({ length: 20 }, (_, index) => `field${index}`);
    // Calls of this hook stand for drawings of a text field, so counting them shows how many
    // fields were drawn.
    const draw = vi.spyOn(inputLook, 'useInputLook');
    render(
      <FormContainer
        initialValues={{}}
        onSubmit={vi.fn()}
        render={() =>
          // Labels and handlers are new at each drawing, as screens write them.
          names.map((name) => <TextField key={name} name={name} label={<b>{name}</b>} onChange={() => {}} />)
        }
      />,
    );
    // Forgets the first drawing of all 20 fields. Three letters may then cost two drawings each,
    // hence the limit of 6; drawing the whole form for each letter would take at least 60.
    draw.mockClear();
    await userEvent.type(box('field7'), 'abc');
    expect(box('field7').value).toBe('abc');
    expect(draw.mock.calls.length).toBeLessThanOrEqual(6);
  });
});

describe('leaving a text field', () => {
  it.each([
    ['text', {}, 'Joe'],
    ['a password', { type: 'password' }, ' Joe '],
    ['a password shown as text', { autoComplete: 'current-password' }, ' Joe '],
    ['text that Enter sends', {}, 'Joe', '{Enter}'],
  ])('trims %s or keeps it', async (_case, props, expected, key = '') => {
    // Found by its placeholder because a password input doesn't have the role of a textbox.
    const { onSubmit } = renderForm({}, <TextField name="first" placeholder="Name" {...props} />);
    await userEvent.type(screen.getByPlaceholderText('Name'), ` Joe ${key}`);
    // Clicking Send takes the focus out of the field, which is when the text is trimmed. Enter
    // submits with the focus still inside, so that case proves the trimming doesn't depend on
    // leaving.
    if (!key) await send();
    expect(onSubmit).toHaveBeenCalledWith({ first: expected, second: '' }, expect.anything());
  });
});

it('a checkbox holds a flag, or its value within a list', async () => {
  const onSubmit = vi.fn();
  renderForm(
    { onSubmit, initialValues: { agreed: false, days: ['b'] } },
    <>
      <CheckboxField name="agreed" label="I agree" />
      <CheckboxField name="days" id="days-a" value="a" label="Monday" />
    </>,
  );
  await userEvent.click(screen.getByText('I agree'));
  await userEvent.click(screen.getByText('Monday'));
  await send();
  // The first box turns its flag to true; the second adds its `value` to the end of the list and
  // leaves 'b' in place.
  expect(onSubmit).toHaveBeenCalledWith({ agreed: true, days: ['b', 'a'] }, expect.anything());
});

