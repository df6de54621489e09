import { useRef } from 'react';
import { edgeWhitespacePattern } from '@/core/browser';
import type { BoundField } from './formState';

interface SecretTraits {
  type?: string;
  autoComplete?: string;
}

/**
 * Leaving a text field takes the blanks off both ends. A blank may belong to a
 * password, also while the password is shown as plain text.
 */
export function useTrimOnLeave(field: BoundField<string>, { type, autoComplete }: SecretTraits = {}): () => void {
  const isSecret = useRef(false);
  return () => {
    isSecret.current ||= type === 'password' || /password/.test(autoComplete ?? '');
    const { value } = field;
    if (!isSecret.current && typeof value === 'string' && edgeWhitespacePattern.test(value)) {
      field.setValue(value.trim());
    }
    field.leave();
  };
}
