import { useRef } from 'react';
import { edgeWhitespacePattern } from '@/core/browser';
import type { BoundField } from './formState';

interface SecretTraits {
  type?: string;
  autoComplete?: string;
}

/**
 * Takes the blanks off both ends of a text, such as the one that a phone's keyboard
 * adds after a word. A blank may belong to a password, also while the password is
 * shown as plain text.
 */
export function useTrimming(field: BoundField<string>, { type, autoComplete }: SecretTraits = {}): () => void {
  const isSecret = useRef(false);
  return () => {
    isSecret.current ||= type === 'password' || /password/.test(autoComplete ?? '');
    const { value } = field;
    if (!isSecret.current && typeof value === 'string' && edgeWhitespacePattern.test(value)) {
      field.setValue(value.trim());
    }
  };
}
