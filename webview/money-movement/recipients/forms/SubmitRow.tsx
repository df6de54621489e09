/*
 * Draws a divider and below it a button row with a submit button, whose text and disabled state
 * the caller gives.
 */
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Divider } from '@/ui-kit/layout/Divider';

export const SubmitRow = ({ text, disabled }: { text: string; disabled?: boolean }) => (
  <>
    <Divider my={4} />
    <ButtonRow>
      <SubmitButton className="btn-submit" disabled={disabled}>
        {text}
      </SubmitButton>
    </ButtonRow>
  </>
);
