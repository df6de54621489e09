/*
 * Words the heading above a recipient form from both the type and the method, so either one
 * changes the title and subtitle.
 */
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import type { ChosenValues } from './addRecipientValues';
import { StepHeading } from './StepHeading';

export const AddRecipientFormHeading = ({ type, transferMethod }: ChosenValues) => (
  <StepHeading
    className="add-recipient-heading"
    title={addRecipientL10n.formTitle(type, transferMethod)}
    subtitle={addRecipientL10n.formSubtitle(type, transferMethod)}
  />
);
