/*
 * Opens what appears in front of the page: toasts, a dialog, two stacked drawers and tooltips, and
 * shows foreign markup in a frame. Toasts are fired by plain function calls and need no state
 * here. The dialog and the drawers are controlled: a button sets a flag, the flag opens the
 * overlay, and the overlay's onClose takes the flag back.
 */
import { useRef, useState } from 'react';
import { Button } from '@/ui-kit/buttons/Button';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { notifyError, notifyInfo, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { IFrame } from '@/ui-kit/overlays/IFrame';
import { InfoTooltip } from '@/ui-kit/overlays/InfoTooltip';
import { Tooltip } from '@/ui-kit/overlays/Tooltip';
import { Modal } from '@/ui-kit/widgets/Modal';
import { Exhibit } from './Exhibit';
import { cities, partnerPage } from './galleryData';

/**
 * The four functions share a call shape, an object with a message, which lets one loop draw all
 * the buttons. The title is both button text and React key.
 */
const toasts = [
  { title: 'Success', show: notifySuccess, message: 'Your payment is on its way.' },
  { title: 'Error', show: notifyError, message: 'Declined: limit reached' },
  { title: 'Warning', show: notifyWarning, message: 'This account closes at the end of the month.' },
  { title: 'Information', show: notifyInfo, message: 'The bank is closed on Monday.' },
];

export function OverlayExhibits() {
  // Each overlay has its own flag, because the two drawers can be open together. Opening the
  // second from within the first gives lower and upper both true; closing the second sets upper to
  // false, and lower is still true, so the first drawer is there again.
  const [open, setOpen] = useState({ modal: false, lower: false, upper: false });
  const frame = useRef<HTMLIFrameElement>(null);
  // Builds on the last state instead of the one from this render, so two changes in a row do not
  // undo each other, and the spread keeps the other flags. A name that is not among the flags
  // fails to compile.
  const set = (name: keyof typeof open, isOpen: boolean) => setOpen((last) => ({ ...last, [name]: isOpen }));

  // The overlays stand beside the exhibits, and the second drawer beside the first instead of
  // inside it, so what the first one draws does not decide whether the second exists. The form in
  // the dialog sends nothing: submitting it just closes the dialog, and the chosen town goes
  // nowhere.
  return (
    <>
      <Exhibit title="Toasts" row>
        {toasts.map(({ title, show, message }) => (
          <Button key={title} outlined onClick={() => show({ message })}>
            {title}
          </Button>
        ))}
      </Exhibit>
      <Exhibit title="Dialogs and drawers" row>
        <Button color="primary" onClick={() => set('modal', true)}>
          Open a dialog
        </Button>
        <Button color="primary" onClick={() => set('lower', true)}>
          Open a drawer
        </Button>
      </Exhibit>
      <Exhibit title="Tooltips" row>
        <Tooltip content="Opens on hover and on focus">
          <Button outlined>Point at me</Button>
        </Tooltip>
        <span>
          Available balance <InfoTooltip title="Available" text="What you can spend now, without pending payments." />
        </span>
      </Exhibit>
      <Exhibit title="A page of somebody else">
        <IFrame ref={frame} html={partnerPage} title="A partner’s page" height={96} />
      </Exhibit>

      <Modal isOpen={open.modal} onClose={() => set('modal', false)} title="A plain dialog">
        <FormContainer initialValues={{ town: '' }} onSubmit={() => set('modal', false)}>
          <Form>
            <SelectField name="town" label="Town" placeholder="Lists open inside dialogs too" options={cities} />
          </Form>
        </FormContainer>
      </Modal>
      <Drawer isOpen={open.lower} onClose={() => set('lower', false)}>
        <DrawerHeader title="The first drawer" />
        <DrawerContent>
          <p>The focus stays in here until the drawer closes.</p>
          <Button color="callToAction" onClick={() => set('upper', true)}>
            Open another on top
          </Button>
        </DrawerContent>
      </Drawer>
      <Drawer isOpen={open.upper} onClose={() => set('upper', false)} placement="right" size="md">
        <DrawerHeader title="The second drawer" />
        <DrawerContent noGutters>
          <div className="p-3">Closing this one leads back to the first.</div>
        </DrawerContent>
      </Drawer>
    </>
  );
}
