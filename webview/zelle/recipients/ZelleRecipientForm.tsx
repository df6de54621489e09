/*
 * Defines the two fields of a recipient and the rules they must pass; the form around them holds
 * the values and applies the schema.
 */
import { TextField } from '@/ui-kit/forms/TextField';
import { schema } from '@/ui-kit/validation';
import { matches } from '@/ui-kit/validation/compilePattern';
import { getZelleTokenType } from '../model/tokens';
import { createRecipientTexts as texts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';

/**
 * The keys double as the name props of the text fields, so renaming one means changing the schema
 * and the field too.
 */
export interface ZelleRecipientFormValues {
  recipientName: string;
  recipientToken: string;
}

/**
 * The name is trimmed only for the test: a name with a blank at either end passes if the part
 * between matches, but the form value keeps its blanks. A token is valid when getZelleTokenType
 * finds a type for it.
 */
export const createRecipientSchema = (namePattern: RegExp) =>
  schema.object({
    recipientName: schema
      .string()
      .required(say(texts.invalidName))
      .test('name', say(texts.namePattern), (name) => matches((name ?? '').trim(), namePattern)),
    recipientToken: schema
      .string()
      .required(say(texts.invalidToken))
      .test('token', say(texts.invalidToken), (token) => Boolean(getZelleTokenType(token ?? ''))),
  });

/** Name and token; whoever is saved already keeps the token. */
export function ZelleRecipientForm({ isEditMode = false }: { isEditMode?: boolean }) {
  return (
    <>
      <TextField name="recipientName" label={say(texts.name)} placeholder={say(texts.name)} autoFocus autoComplete="off" />
      <TextField
        name="recipientToken"
        label={say(texts.token)}
        placeholder={say(texts.tokenPlaceholder)}
        disabled={isEditMode}
        autoComplete="off"
      />
    </>
  );
}
