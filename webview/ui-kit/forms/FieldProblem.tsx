import { useEffect, useRef } from 'react';
import { useFormState } from './formState';

interface FieldProblemProps {
  name: string;
  /** Why the control shows what can't be the field's value; nothing when all is well. */
  problem: string | undefined;
  /** The form has begun anew, and what can't be used goes with the rest. */
  onReset(): void;
}

/** Keeps a form from being sent while one of its controls shows something else than the form holds. */
export function FieldProblem({ name, problem, onReset }: FieldProblemProps) {
  const { registerField, unregisterField, validateForm, resets } = useFormState();
  const latest = useRef(problem);
  useEffect(() => {
    registerField(name, { validate: () => latest.current });
    return () => unregisterField(name);
  }, [name, registerField, unregisterField]);

  useEffect(() => {
    if (latest.current === problem) return;
    latest.current = problem;
    void validateForm();
  }, [problem, validateForm]);

  const seenResets = useRef(resets);
  useEffect(() => {
    if (seenResets.current === resets) return;
    seenResets.current = resets;
    onReset();
  }, [resets, onReset]);
  return null;
}
