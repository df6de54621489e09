/*
 * Gives a group of card settings its button, its drawer and its form, while the caller supplies
 * the fields, the texts and the functions that load and save. The record is read from the bank and
 * kept as the form's starting point, against which edits are recognised. Saving reads the record
 * once more, merges the edits into it, sends it and then reads what the bank now holds. Ways out
 * of the form go through leave, which asks before edits are lost.
 */
import { useRef, useState, type ComponentType, type ReactNode } from 'react';
import { writeFailureMessage } from '@/core/rest';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer, type FormContainerProps } from '@/ui-kit/forms/FormContainer';
import type { FormActionHelpers, FormState } from '@/ui-kit/forms/formState';
import { keepOthersChanges } from '@/ui-kit/forms/keepOthersChanges';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { Card } from '@/ui-kit/layout/Card';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { cardControlsTexts } from './cardControlsTexts';
import { isEdited } from './isEdited';
import { UnsavedEdits } from './UnsavedEdits';
import { useDiscardPrompt, type DiscardTexts } from './useDiscardPrompt';

/** Asks first where there are edits to lose, which the function then hears. */
export type Leave = (then: (hadEdits: boolean) => void) => void;

interface CardSettingsProps<Values extends object> extends Pick<FormContainerProps<Values>, 'validationSchema'> {
  /** "card-alert" begins the names of its classes. */
  name: string;
  title: string;
  icon: ComponentType;
  disabled?: boolean;
  /**
   * Runs for the first display, for a retry, and before and after each save, so it has to bring
   * the current record each time and not a remembered one.
   */
  load(): Promise<Values>;
  /**
   * Receives the merged record, which may differ from what the form shows.
   */
  save(values: Values): Promise<unknown>;
  texts: { cancel: string; submit: string; success: string; discard: DiscardTexts };
  children(leave: Leave): ReactNode;
}

/** What tells the entries of the lists apart: a region by its reference, a kind of payment or of business by its label. */
const nameOf = ({ referenceId, transactionTypeLabel, merchantTypeLabel }: Partial<Record<string, string>>) =>
  referenceId ?? transactionTypeLabel ?? merchantTypeLabel;

/** A button of a card and the drawer behind it, which changes one record of the card's settings. */
export function CardSettings<Values extends object>(props: CardSettingsProps<Values>) {
  const { name, title, icon, disabled, load, save, validationSchema, texts, children } = props;
  const [isOpen, setOpen] = useState(false);
  // What the bank holds; nothing while that is unknown.
  const [settings, setSettings] = useState<Values>();
  // A failure clears the settings and is thrown on: the first takes the form away, the second lets
  // useAsync report the error that content then shows.
  const read = async () => {
    try {
      const current = await load();
      setSettings(current);
      return current;
    } catch (error) {
      setSettings(undefined);
      throw error;
    }
  };
  const [, { error }, readAgain] = useAsync(read);
  const form = useRef<FormState<Values>>(null);
  const { ask, prompt } = useDiscardPrompt(texts.discard);
  const [, run] = useSingleRun();

  // Calls then(false) at once when there is nothing to lose, and then(true) after the prompt is
  // confirmed and the form reset. If the user stays, then is not called at all. During a save it
  // does nothing, so the drawer cannot be closed this way before the answer is there.
  const leave: Leave = (then) => {
    if (form.current?.isSubmitting) return undefined;
    if (!settings || !form.current || !isEdited(form.current.values, settings)) return then(false);
    ask(() => {
      form.current?.resetForm();
      then(true);
    });
  };
  const close = () => leave(() => setOpen(false));

  const submit = async (values: Values, { resetForm }: FormActionHelpers<Values>) => {
    try {
      // The fresh load comes first and inside the try: if it fails, nothing is sent and the user
      // gets the same message as for a failed save, with the edits still in the form.
      await save(keepOthersChanges(settings!, values, await load(), nameOf));
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, cardControlsTexts.place) });
      return;
    }
    notifySuccess({ message: texts.success });
    // What the bank holds after the save becomes the form's new starting point, so the saved
    // values no longer count as edits. When the reading brings nothing, there is no record to
    // reset to.
    const saved = (await readAgain()) as Values | undefined;
    if (saved) resetForm({ values: saved });
  };

  const content = () => {
    if (settings) {
      return (
        <FormContainer innerRef={form} initialValues={settings} validationSchema={validationSchema} onSubmit={submit}>
          {() => (
            <Form className={`${name}-form`}>
              <UnsavedEdits start={settings} texts={texts.discard} />
              <div data-field="">{children(leave)}</div>
              <FormActions showDivider className="mt-3" cancelLabel={texts.cancel} onCancel={close} submitLabel={texts.submit} />
            </Form>
          )}
        </FormContainer>
      );
    }
    // Neither settings nor an error means that the first reading is still under way.
    if (!error) return <ListPlaceholder />;
    return <LoadFailure text={cardControlsTexts.loadingFailed} error={error} onRetry={readAgain} />;
  };

  return (
    <>
      <TextButton
        color="callToAction"
        className="card-block-button"
        disabled={disabled}
        onClick={() => {
          // Opening the drawer after a failed reading tries again, so that the user does not have
          // to press retry first.
          if (error) run(readAgain);
          setOpen(true);
        }}
      >
        {title}
      </TextButton>
      <Drawer isOpen={isOpen} onClose={close} className={`${name}-drawer asks-itself`}>
        <DrawerHeader className={`${name}-drawer-header`} title={title} icon={icon} />
        <DrawerContent className={`${name}-drawer-content`}>
          <Card>{content()}</Card>
        </DrawerContent>
      </Drawer>
      {prompt}
    </>
  );
}
