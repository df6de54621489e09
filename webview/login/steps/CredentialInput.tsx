/*
 * Puts a label, a required input and its error message together, linked by ids made from the
 * field's name. The value stays in the input, which callers can reach through the ref.
 */
import type { ComponentProps, Ref } from 'react';
import { FieldError } from '@/ui-kit/forms/FieldError';
import { Input } from '@/ui-kit/forms/Input';
import { RequiredMark } from '@/ui-kit/forms/RequiredMark';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

/**
 * The ref is declared anew because it is handed to Input as innerRef.
 */
interface CredentialInputProps extends Omit<ComponentProps<typeof Input>, 'ref'> {
  name: string;
  label: string;
  /**
   * Any text here marks the input invalid and appears below it.
   */
  error?: string;
  ref?: Ref<HTMLInputElement>;
}

const groupClass = styleClass({ marginBottom: '1rem' });
const labelClass = styleClass({ display: 'inline-block', marginBottom: '0.25rem' });

/** Looks like the kit's text field and holds its own value. */
export function CredentialInput({ name, label, error, ref, ...props }: CredentialInputProps) {
  // For the name "password" this is "password-field-message", which aria-describedby points to
  // while there is an error. The name itself is the input's id, so it must be unique on the page.
  const messageId = `${name}-field-message`;
  return (
    <div className={`form-input-group ${groupClass}`}>
      <Text as="label" htmlFor={name} size="sm" className={labelClass}>
        {label}
        <RequiredMark />
      </Text>
      <Input
        {...props}
        innerRef={ref}
        id={name}
        name={name}
        block
        required
        maxLength={256}
        valid={!error}
        aria-invalid={Boolean(error)}
        aria-describedby={error && messageId}
      />
      {error && <FieldError id={messageId}>{error}</FieldError>}
    </div>
  );
}
