import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Divider } from '@/ui-kit/layout/Divider';

export const SubmitRow = ({ text }: { text: string }) => (
  <>
    <Divider my={4} />
    <div className="text-right">
      <SubmitButton className="btn-submit">{text}</SubmitButton>
    </div>
  </>
);
