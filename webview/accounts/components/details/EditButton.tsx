import { Pencil } from 'lucide-react';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { accountCommonTexts } from '../../accountTexts';

export const EditButton = ({ className, onClick }: { className: string; onClick(): void }) => (
  <IconButton text color="callToAction" className={className} aria-label={accountCommonTexts.editBtn()} onClick={onClick}>
    <Icon icon={Pencil} />
  </IconButton>
);
