/*
 * Offers a link that opens a modal, in which the customer chooses a group for one recipient or
 * names a new one. The submitted choice is first resolved to a group with the help of the groups
 * in the store, and the recipient is then added to it. The button owns the open state; the form
 * only asks to be closed through onClose.
 */
import { useState } from 'react';
import type { Recipient } from '@/api/money-movement';
import { getState } from '@/core/global';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifySuccess } from '@/ui-kit/notifications';
import { ModalFormActions } from '@/ui-kit/overlays/ModalFormActions';
import { cx, styleClass } from '@/ui-kit/style';
import { schema } from '@/ui-kit/validation';
import { Modal } from '@/ui-kit/widgets/Modal';
import type { AddRecipientType } from '../../model/enumerations';
import { resolveRecipientGroup, type GroupChoice } from '../../services/recipientGroups';
import { RecipientsSelectors } from '../../state/recipientsSlice';
import { recipientGroupsL10n } from '../../texts/recipientGroupTexts';
import { recipientL10n } from '../../texts/recipientTexts';
import { FieldGrid } from '../forms/FieldGrid';
import { RecipientGroupField } from '../forms/RecipientGroupField';
import { addToGroup } from '../list/groupChanges';
import { newGroupNameSchema } from '../list/groupNameSchema';
import { notifySaveFailure } from '../notifySaveFailure';

interface AddToGroupButtonProps {
  recipient: Recipient;
  recipientContentType: AddRecipientType;
}

/**
 * The name rule is shared with the recipient list, so a group is named under the same terms in
 * both places.
 */
const rules = schema.object({
  groupId: schema.mixed().required(recipientGroupsL10n.chooseGroup),
  newGroupName: newGroupNameSchema,
});

function AddToGroupForm({ recipient, recipientContentType, onClose }: AddToGroupButtonProps & { onClose(): void }) {
  const isShown = useIsShown();
  const save = async (choice: GroupChoice) => {
    try {
      // Read at the moment of saving rather than at render, so groups that reached the store while
      // the modal was open are taken into account.
      const groups = RecipientsSelectors.getRecipientGroups(getState());
      const { group } = await resolveRecipientGroup({ ...choice, groups });
      // Has to wait for the line above: the group of the answer, not the raw choice, is what the
      // recipient is added to.
      if (group) await addToGroup(recipient.id, group);
    } catch (error) {
      // Returning here keeps the modal open with the choice in it, and skips the success message.
      notifySaveFailure(error, recipientContentType);
      return;
    }
    // The modal may have been closed while the requests ran, so a form that is gone must not call
    // onClose. The message is still due, because the change was made.
    if (isShown()) onClose();
    notifySuccess({ message: recipientL10n.editSuccess(recipientContentType) });
  };
  return (
    <FormContainer<GroupChoice> initialValues={{ groupId: '', newGroupName: '' }} validationSchema={rules} onSubmit={save}>
      <Form>
        <FieldGrid>
          <RecipientGroupField required />
        </FieldGrid>
        <ModalFormActions confirmText={recipientL10n.saveButton} cancelText={recipientL10n.cancelButton} onCancel={onClose} />
      </Form>
    </FormContainer>
  );
}

// As high as a thumb, in a line as high as the others.
const inLine = styleClass({ margin: '-0.625rem 0' });

export function AddToGroupButton(props: AddToGroupButtonProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <TextButton color="callToAction" className={cx('add-to-group-btn px-0', inLine)} onClick={() => setOpen(true)}>
        {recipientL10n.addToGroup}
      </TextButton>
      <Modal isOpen={isOpen} title={recipientL10n.addToGroup} onClose={close}>
        <AddToGroupForm {...props} onClose={close} />
      </Modal>
    </>
  );
}
