/*
 * Shows a dialog with a select and passes the picked option to `onChoose`, which may take its
 * time. The dialog closes itself only when that gives true and nobody has closed it meanwhile.
 * Every closing goes through `close`, which forgets the choice and counts up, so that a late
 * answer can be told from a current one.
 */
import { useRef, useState } from 'react';
import { Select } from '@/ui-kit/forms/Select';
import type { SelectProps } from '@/ui-kit/forms/selectProps';
import { Text } from '@/ui-kit/text/Text';
import { Modal } from './Modal';

interface ChoiceModalProps<Option> {
  isOpen: boolean;
  onClose(): void;
  title: string;
  text: string;
  /** Stands below the choice. */
  note?: string;
  label: string;
  placeholder?: string;
  options: Option[];
  optionLabel: SelectProps<Option>['optionLabel'];
  cancelText: string;
  confirmText: string;
  /** The dialog stays until this says true. Once it was closed, the choice is no longer wanted. */
  onChoose(option: Option, isWanted: () => boolean): Promise<boolean>;
  className?: string;
  selectClassName?: string;
  cancelClassName?: string;
  confirmClassName?: string;
}

/** Asks which of several it shall be, before going on. */
export function ChoiceModal<Option>(props: ChoiceModalProps<Option>) {
  const { isOpen, onClose, note, label, placeholder = label, options, optionLabel, selectClassName, onChoose, ...dialog } = props;
  const [chosen, setChosen] = useState<Option | null>();
  // A ref and not state: a running `onConfirm` has to see the current count, not the one from its
  // own render.
  const closings = useRef(0);
  const close = () => {
    closings.current++;
    setChosen(undefined);
    onClose();
  };
  return (
    <Modal
      {...dialog}
      isOpen={isOpen}
      onClose={close}
      confirmDisabled={!chosen}
      onConfirm={async () => {
        const before = closings.current;
        // If the count was 0 at the press and the dialog is closed while waiting, it becomes 1 and
        // this gives false. A late success then can't close a dialog opened again since.
        const isWanted = () => closings.current === before;
        if (chosen && (await onChoose(chosen, isWanted)) && isWanted()) close();
      }}
    >
      <Select<Option> {...{ label, placeholder, options, optionLabel }} className={selectClassName} value={chosen} onChange={setChosen} />
      {note && (
        <Text as="p" mt={3}>
          {note}
        </Text>
      )}
    </Modal>
  );
}
