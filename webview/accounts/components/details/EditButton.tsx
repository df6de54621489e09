import { Pencil } from 'lucide-react';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { accountCommonTexts } from '../../accountTexts';

interface EditButtonProps {
  className: string;
  /** For the return from the form that the button has opened. */
  autoFocus: boolean;
  onClick(): void;
}

export const EditButton = (props: EditButtonProps) => (
  <IconButton text color="callToAction" aria-label={accountCommonTexts.editBtn()} {...props}>
    <Icon icon={Pencil} />
  </IconButton>
);
